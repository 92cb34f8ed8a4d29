import './MailMgr';
