import './GiftOffers';
import './NewShopData';
import './ShopMgr';
import './SuperShopData';
import './SuperShopMgr';
import './TriggerGiftData';
