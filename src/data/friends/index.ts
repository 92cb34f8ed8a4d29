import './FriendsMgr';
