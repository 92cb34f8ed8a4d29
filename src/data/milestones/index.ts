// The server's milestones.
import './MilestoneData';
import './MilestoneMgr';
