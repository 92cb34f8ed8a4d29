import './TaskPlotData';
