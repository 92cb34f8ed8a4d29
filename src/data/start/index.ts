import './GameStart';
