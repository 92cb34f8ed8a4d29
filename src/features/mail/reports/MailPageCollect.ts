// What an army has brought home from a field, ruins, a fortress or a hunt.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CArrow } from '#core/movie/CArrow';
import { csvMgr } from '#core/tables/csvMgr';
import type { MailInfoData } from '#data/mail/MailInfoData';
import { type MailCollect, MailCollectType, MapObjType } from '#protocol/index';
import type { UI_MailCollectCom } from '#ui/bindings/MailRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { Beast } from './Beast';
import { MailFightAwardInfo } from './MailFightAwardInfo';
import { tileLink } from './tileLink';

/**
 * Shows where an army has been, when the mail was sent and what it brought home. `showSource`
 * looks up the kind of place in SOURCES, where a function for each MailCollectType turns an id
 * into name, page, map type and scale. A hunt is shown by Beast, the other kinds by a picture in
 * the loader. The rewards are left to MailFightAwardInfo, which gets the whole mail and finds its
 * own title from it.
 */
const GATHERED = 23422;
const HUNTED = 21861;
const FIELD = 20835;
const BEAST = 7;

/**
 * `type` goes with the id into the search for a picture, and `scale` sizes the loader; a hunt
 * takes no picture from there.
 */
interface Source {
  name: string;
  /** Page of `ResType`. */
  page: number;
  type: MapObjType;
  scale: number;
}

/** What there is to see of each kind of place. */
const SOURCES: Readonly<Record<MailCollectType, (id: number) => Source>> = {
  [MailCollectType._0](id) {
    const row = csvMgr.getDataById('WorldMapResource', id);
    const name = row ? LMgr.Targs(FIELD, row.Level, LMgr.TC(row.Name)) : '';
    // Fields have the pages 0 to 4, so a higher Type is cut: 6 becomes 4 and doesn't land on the
    // page of the fortress. An id without a row gives page 0 and an empty name.
    return { name, page: Math.min(4, row?.Type ?? 0), type: MapObjType.Resource, scale: 1 };
  },
  [MailCollectType._1]: (id) => ({
    name: LMgr.TC(csvMgr.getDataById('WorldMapRuins', id)?.Name ?? ''),
    page: 5,
    type: MapObjType.Ruins,
    scale: 1,
  }),
  [MailCollectType._2]: (id) => ({
    name: LMgr.TC(csvMgr.getDataById('GangBuild', id)?.Name ?? ''),
    page: 6,
    type: MapObjType.GangIron,
    scale: 0.6,
  }),
  // Shares page 6 with the kind above; the table for the name, the map type and the scale set them
  // apart.
  [MailCollectType._3]: (id) => ({
    name: LMgr.TC(csvMgr.getDataById('WorldMapDarkFortress', id)?.Name ?? ''),
    page: 6,
    type: MapObjType.DarkFortress,
    scale: 1,
  }),
  [MailCollectType._4]: (id) => ({
    name: LMgr.TC(csvMgr.getDataById('WorldMapMonster', id)?.Name ?? ''),
    page: BEAST,
    type: MapObjType.Monster,
    scale: 1,
  }),
};

const PREY_SIZE = 1.6;

export class MailPageCollect extends UIComponent<UI_MailCollectCom> {
  private awards!: MailFightAwardInfo;
  private beast!: Beast;
  private showTile!: ReturnType<typeof tileLink>;

  override onInit(): void {
    const { view } = this;
    this.awards = this.own(MailFightAwardInfo.on(view.comAwardInfo));
    this.beast = this.own(new Beast(view.comSpace));
    this.showTile = tileLink(view.defPos, this);
    this.captions({ txtPosTitle: 23423 });
    view.imgBg.url = 'mailBanner_2_png';
  }

  /**
   * A mail without `collect` leaves the page as it was.
   */
  setData(mail: MailInfoData): void {
    const { collect } = mail;
    if (!collect) return;
    this.showSource(collect);
    this.showTile(collect.Pos);
    this.view.txtTime.text = CGame.time.formatDataString(mail.sendTime);
    // Without a second argument the left side counts as the attacker, which rules out the title
    // for the plundered.
    this.awards.setData(mail);
  }

  /**
   * A missing Type counts as _0, a field, so the lookup in SOURCES has a key to go by.
   */
  private showSource({ Type = MailCollectType._0, CId }: MailCollect): void {
    const { view } = this;
    const { name, page, type, scale } = SOURCES[Type](CId);
    const isHunt = Type === MailCollectType._4;
    view.txtInfo_1.text = LMgr.TN(isHunt ? HUNTED : GATHERED);
    view.ResType.selectedIndex = page;
    view.txtName.text = name;
    view.imgLoader.setScale(scale, scale);
    // Emptied for a hunt, so that the picture of an earlier mail doesn't stay beside the beast.
    // It's also empty while App.M isn't there or has no icon for this type and id.
    view.imgLoader.url = isHunt ? '' : (App.M?.getCfgTypeAnimationOrIconData(type, CId)?.loadIconStr ?? '');
    if (isHunt) this.beast.show(CId, CArrow.BOTTOM, PREY_SIZE);
  }
}
