/*
 * Runs the soap game of the party: shows the catches left, the part of the bar that counts double
 * and two countdowns, and sends a tap to the server as a place on the bar. KunLunCtrl writes each
 * server message into KunLunModel and fires events; one sends a soap along the SoapBar, one shows
 * the judged result, and the others redraw from the model. A tap changes nothing here by itself:
 * praise and the new count appear when the answer has come.
 */
import { GlobalData } from "../../base/GlobalData";
import { GameCenter } from "../../game/GameCenter";
import { SwimsuitAvatarComponent } from "../../game/roles/SwimsuitAvatarComponent";
import { showTimes } from "./countdowns";
import { KunLunCtrl } from "./KunLunCtrl";
import { KunLunModel } from "./KunLunModel";
import { EXCELLENT } from "./messages";
import { SoapBar } from "./SoapBar";
import { JiuMenPaiDuiWidgetUI } from "./ui/JiuMenPaiDuiWidgetUI";

const OVER_THE_WORLD = 3;
const BOTTOM = 250;
const SECOND = 1000;
const RESULT_MS = 1500;
const [SOME, NONE] = ["#55ff28", "#ff3e3e"];
const BESIDE = -140;
/**
 * SoapBar subtracts from[0] from the soap's x and adds it to that of the range, so a soap at x 30
 * stands at place 0. With drift 0 a missed soap fades on the spot, at x 500.
 */
const WAY = {
  skin: "jiazupaidui/icon_jzpd_yuan1.png",
  size: 54,
  anchor: [0.655, 0.5] as const,
  from: [30, 17] as const,
  to: 500,
  drift: 0,
};

/** Catches soaps as they pass: whoever taps while one is in the yellow gets twice as much. */
export class JiuMenPaiDuiWidget extends JiuMenPaiDuiWidgetUI {
  private static live: JiuMenPaiDuiWidget | null = null;
  private soaps!: SoapBar;

  /** The one that stands in the party now. */
  static GetVaildWidget(): JiuMenPaiDuiWidget | null {
    return JiuMenPaiDuiWidget.live;
  }

  protected override initialize(): void {
    super.initialize();
    JiuMenPaiDuiWidget.live = this;
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.centerX = 0;
    this.bottom = BOTTOM;
    // Must be built before the first refresh or soap event, as those use it unchecked. A soap that
    // reaches its end uncaught calls showCatches, which redraws from the model; the miss itself
    // doesn't change the count there.
    this.soaps = new SoapBar(this.baba, this.effectiveRangeImg, WAY, () => this.showCatches());
    this.BTN_QIAO.on("click", this, this.catchSoap);
    this.MY_REWARD.on("click", this, () => KunLunCtrl.instance.GetInCopyAward());
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "KUNLUN_UPDATE", this, this.refresh);
    this.addAutoListener(dispatcher, "KUNLUN_STATE_UPDATE", this, this.refresh);
    this.addAutoListener(dispatcher, "DUNGEON_SCENE_STATE_UPDATE", this, this.refresh);
    this.addAutoListener(dispatcher, "KUNLUN_SHOWSOAP", this, () => this.soaps.send());
    this.addAutoListener(dispatcher, "KUNLUN_ZHUAN", this, this.showResult);
  }

  /**
   * Stops both the loop of the countdowns and the single timer that hides the praise, so that
   * neither touches the widget after its listeners are gone.
   */
  protected override removeListeners(): void {
    this.clearTimer(this, this.showTimes);
    this.clearTimer(this, this.endResult);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.refresh();
  }

  protected override onDestroy(): void {
    // A newer widget may have taken the place already; the check keeps the old one from wiping it
    // out.
    if (JiuMenPaiDuiWidget.live === this) JiuMenPaiDuiWidget.live = null;
    this.soaps.destroy();
    super.onDestroy();
  }

  private refresh(): void {
    this.showCatches();
    this.soaps.showRange();
    this.timerLoop(SECOND, this, this.showTimes);
    // Called directly as well, so that the texts are right at once and not a second later.
    this.showTimes();
  }

  private showCatches(): void {
    const { catchesLeft, gameMaxNum } = KunLunModel.instance;
    this.drawNum.text = `${catchesLeft}/${gameMaxNum}`;
    this.drawNum.color = catchesLeft > 0 ? SOME : NONE;
    // catchesLeft is never below 0, so the comparison also covers a count above the limit: 6 tries
    // of 5 give "0/5" in red and a disabled button.
    this.BTN_QIAO.disabled = catchesLeft === 0;
  }

  private showTimes(): void {
    const times = [this.HUODONG_CD, this.PAIDUI_CD] as const;
    showTimes(times, [this.doubleTimeIMG, this.doubleTimeText], ["活动倒计时：", "派对倒计时："]);
  }

  private catchSoap(): void {
    const { place } = this.soaps;
    // The place is -1 while no soap can be caught, and then nothing is sent; 0, the very start, is
    // valid. If a unit is 5 wide, a soap at x 130 gives (130 - 30) / 5 = 20.
    if (place >= 0) KunLunCtrl.instance.catchSoap(place);
  }

  /** The player's role dances for it. */
  private showResult(): void {
    const isExcellent = KunLunModel.instance.result === EXCELLENT;
    this.WANMEI.visible = false;
    this.YOUXIU.visible = isExcellent;
    this.PUTONG.visible = !isExcellent;
    const [praise, effect] = isExcellent ? [this.YOUXIU, "quailityYouxiu"] : [this.PUTONG, "normal"];
    this.addEffect("result", effect, praise, true, false, true).pos(BESIDE, BESIDE);
    // The role may be absent or lack this component; the praise is shown all the same, just
    // without the dance.
    const body = GameCenter.instance.getMyRole()?.getComponent(SwimsuitAvatarComponent);
    if (body) body.action = isExcellent ? 1 : 2;
    this.timerOnce(RESULT_MS, this, this.endResult);
    // Takes the soap off the bar after any judged catch, excellent or not, and marks it caught so
    // that it doesn't count as missed.
    this.soaps.caught();
  }

  private endResult(): void {
    this.WANMEI.visible = this.YOUXIU.visible = this.PUTONG.visible = false;
  }
}
