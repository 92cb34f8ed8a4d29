import './RoleSkinData';
