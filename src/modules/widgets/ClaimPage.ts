import type { GameEvent } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { BottomTabConfig } from "../bottomTab/BottomTabConfig";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { updateCdTxt } from "../common/timeFormats";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import type { BaseView } from "../core/BaseView";
import { WindowConfig } from "../core/WindowConfig";
import type { Claimable } from "./Claimable";
import { ClaimPageUI } from "./ui/ClaimPageUI";

const SECOND = 1000;
const GAP = 12;
const BANNER_BOTTOM = 300;
const [ABOUT_SIZE, LEAST_SIZE] = [26, 18];
/** The bar of tabs begins below, with a second one above it for functions of the third level. */
const [BOTTOM, BOTTOM_OF_THIRD] = [1136, 1060];

/** What stands below the rewards: how far the player is in all, and a way to get further. */
export interface ClaimFoot {
  readonly text?: string;
  readonly button?: readonly [label: string, tapped: () => void];
  /** A red dot on the button. */
  readonly isDue?: boolean;
  /** Stands there instead of both. */
  readonly bar?: BaseView;
}

/**
 * A full page of rewards to claim: its banner with the time left, the other pages of its tab, and the rewards. A page
 * says what it shows; when one of `changes` is raised it is asked again.
 */
export abstract class ClaimPage extends ClaimPageUI {
  protected abstract readonly title: string;
  /** Says on the banner what the player has to do. */
  protected abstract readonly about: string;
  protected readonly banner: string = "claims/bg_claims.jpg";
  protected abstract readonly changes: readonly GameEvent[];

  protected abstract get rows(): readonly Claimable[];

  /** When it ends, on the server's clock; 0 for never. */
  protected get end(): number {
    return 0;
  }

  protected get foot(): ClaimFoot | null {
    return null;
  }

  /** Asks the server for the present state, where it doesn't tell by itself. */
  protected ask(): void {}

  /** The function of the window that shows the page: pages of several windows tell by it which one they are. */
  protected get funcId(): number {
    return WindowConfig.instance.getFuncIDByPanelId(this.panelId);
  }

  protected override initialize(): void {
    super.initialize();
    this.footBtn.on("click", this, () => this.foot?.button?.[1]());
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of this.changes) this.addAutoListener(GlobalData.dispatcher, event, this, () => this.refresh());
    this.timerLoop(SECOND, this, this.showEnd);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showEnd);
    super.removeListeners();
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = this.title;
    this.closeBtn.visible = !BottomTabConfig.instance.getTabInfoByPanelId(this.panelId);
    this.showAbout();
    this.bannerImg.skin = this.banner;
    // An edition may bring other words and pictures.
    super.onOpened();
    this.strip.show(this.panelId);
    this.ask();
    this.showAnew();
  }

  /** Long words are written smaller, so that they keep clear of the time below them. */
  private showAbout(): void {
    const { aboutTxt } = this;
    aboutTxt.text = this.about;
    aboutTxt.fontSize = ABOUT_SIZE;
    while (aboutTxt.textHeight > aboutTxt.height && aboutTxt.fontSize > LEAST_SIZE) aboutTxt.fontSize--;
  }

  /** Other rewards than before, from the first one on. */
  showAnew(): void {
    this.refresh();
    this.list.scrollToTop();
  }

  protected refresh(): void {
    this.list.rows = this.rows;
    this.showEnd();
    this.showFoot();
    this.arrange();
  }

  private showEnd(): void {
    const { end } = this;
    this.endTxt.visible = end > 0;
    if (end <= 0) return;
    updateCdTxt(this.endTxt, end);
    const isOver = end <= GlobalData.serverTime;
    this.endTxt.text = isOver ? "活动已结束" : `活动倒计时：${this.endTxt.text}`;
    this.endTxt.color = isOver ? COLOR_RED : COLOR_GREEN;
  }

  private showFoot(): void {
    const { foot } = this;
    this.footBox.visible = foot !== null;
    this.footTxt.text = foot?.text ?? "";
    this.footBtn.visible = !!foot?.button;
    this.footBtn.label = foot?.button?.[0] ?? "";
    this.footDot.visible = foot?.isDue === true;
    if (!foot?.bar || foot.bar.parent) return;
    this.footBox.addChild(foot.bar);
    this.footBox.height = foot.bar.height;
  }

  private arrange(): void {
    const main = ActionOpenCfg.instance.getMainFunc(this.funcId);
    const isThird = main !== this.funcId && ActionOpenCfg.instance.getParentFuncID(main) > 0;
    // The second bar shows the same pages.
    if (isThird) this.strip.visible = false;
    this.strip.y = BANNER_BOTTOM + GAP;
    this.list.y = this.strip.visible ? this.strip.y + this.strip.height + GAP : BANNER_BOTTOM + GAP;
    this.footBox.y = (isThird ? BOTTOM_OF_THIRD : BOTTOM) - this.footBox.height;
    this.list.height =
      (this.footBox.visible ? this.footBox.y - GAP : this.footBox.y + this.footBox.height) - this.list.y;
  }
}
