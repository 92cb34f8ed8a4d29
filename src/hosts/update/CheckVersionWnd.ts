// The update screen: what loads, how much of it, and the city at dusk.
import { callShell } from '#core/channel/shell';
import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { CheckVersion, DownType, type UpdatePage } from '#core/update/CheckVersion';
import { PanningPicture } from '#login/PanningPicture';
import { e } from '#types/events';
import { UI_CheckVersionWnd } from '#ui/bindings/CheckVersionRes';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Numbers of texts that GameConfig.getError() looks up.
 */
const FIRST_STATUS = 20001;
const LOADING = 20009;
const COUNT = 20022;
const NEEDED_COUNT = 20023;

const size = (bytes: number): string => CMath.numToString(bytes, 2, true);

export class CheckVersionWnd extends UIWindow<UI_CheckVersionWnd> {
  static {
    this.register(UI_CheckVersionWnd, { layer: 'UIMinGameBtn' });
  }

  /**
   * Made in onInit(), so it is there before the frame handler steps it and before the window's end
   * reads its position.
   */
  private background!: PanningPicture;

  override onInit(): void {
    const { view } = this;
    view.desStr_2.text = GameConfig.getError(FIRST_STATUS);
    // The page is asked for once here, since a change announced before the window opened would be
    // missed. Later changes come with e73003.
    this.setUIType(CheckVersion.it().getCheckVersionUIType());
    this.background = new PanningPicture(view.comBg.bgLoader, () => {});
  }

  /** The launch screens of the page and of the app can go. */
  protected override onShowDone(): void {
    super.onShowDone();
    document.getElementById('loadingUi')?.remove();
    callShell('C2N_qiDongYe', { type: 1, exData: null });
  }

  protected override regEvent(): void {
    // The picture moves only while this handler runs; it has no timer of its own here.
    this.view.on('frame', () => this.background.step(), this);
    this.listen(e.e73001, this.setProgress);
    this.listen(e.e73002, this.setStatus);
    this.listen(e.e73003, this.setUIType);
  }

  /** The next screen, and the next start of the app, go on where the picture stopped. */
  protected override onDestroyChildren(): void {
    // The position is read before the picture is removed. It goes to CGame for the next screen and
    // to the app as text.
    CGame.LoginImgPosX = this.background.position;
    callShell('c2n_loginImgPosX', String(CGame.LoginImgPosX));
    this.background.remove();
  }

  setUIType(page: UpdatePage): void {
    this.view.type.selectedIndex = page;
  }

  private setStatus(text: string): void {
    this.view.desStr_2.text = text;
  }

  /**
   * With 50 of 200 loaded the bar stands at 50 of 200 and the label says 25%.
   */
  private setProgress(done: number, total: number, file?: string, index?: number, count?: number): void {
    const { desStr, desStr_3, progressBar } = this.view;
    // More than the total can be reported; the cap keeps the bar and the label from passing 100%.
    const loaded = Math.min(done, total);
    const amounts = `${size(loaded)}/${size(total)}`;
    desStr.text = `${GameConfig.getError(LOADING)}${file ? ` [${file}] ` : ''}${amounts}`;
    const text = CGame.downData.downType === DownType.Senior ? NEEDED_COUNT : COUNT;
    // Files count from 1. With an index of 0, or without a count, the line stays empty.
    desStr_3.text = index && count ? LMgr.TargsStr(GameConfig.getError(text), index, count) : '';
    progressBar.max = total;
    progressBar.value = loaded;
    // A total of 0 would make the division NaN, so it shows 0%. Rounding down keeps 100% for the
    // real end.
    const percent = total > 0 ? Math.floor((loaded / total) * 100) : 0;
    progressBar.label.text = `${percent}%`;
  }
}
