// The tutorial is there from the start: everybody asks it what a player may do.
import './GuideManage';
import './GuideWnd';
