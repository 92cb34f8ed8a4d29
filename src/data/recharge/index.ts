// Gifts and offers for recharges.
import './FirstRechargeData';
import './FirstTopUpMgr';
import './GrandLoginData';
import './MakeWeekData';
import './RechargeMgr';
import './SpecialMallMgr';
import './VipMgr';
import './WelfareMgr';
