/*
 * Presents the meeting before it is entered: its boss, the countdown, the rewards and the ways to
 * the field, the overview and the ranking rewards. Opening shows what the models hold and then
 * requests new data. From there two paths keep the page current: the update event redraws the
 * rewards, while the scene event and a timer redraw the countdown and the go button.
 */
import { GlobalData } from "../../base/GlobalData";
import { layout } from "../../engine/layout/layout";
import { ruleHelp } from "../common/alerts";
import { msToHHMMSS } from "../common/timeFormats";
import { goldButton, jadeButton } from "../common/ui/dialogParts";
import { BaseView } from "../core/BaseView";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { showBoss } from "../lilian/showBoss";
import { showRewards } from "../lilian/showRewards";
import { actionFrame, namePlate, pageTitle, plateText } from "../ride/ui/pageParts";
import { AvatarClip } from "../widgets/AvatarClip";
import { FIELD_MAP, FIELD_SCENE } from "./governors";
import { JiuMenTiduCtrl } from "./JiuMenTiduCtrl";
import { JiuMenTiduModel } from "./JiuMenTiduModel";
import { OVERVIEW, REWARDS } from "./tiduWindows";
import { line } from "./ui/tiduParts";

const [RULE, RUNNING, SECOND, MOST_REWARDS] = [20070, 2, 1000, 5];

/** The meeting of all who subdue demons: when it is, and what its best win. */
export class NineDoorFinalBasePanel extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { type: "Image", skin: "xiangmodahui/bg_xmdh.jpg", width: 720, height: 1280, mouseEnabled: true },
  { ...pageTitle, text: "降魔大会" },
  { type: "Button", var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 24, y: 40, width: 56, height: 56 },
  { type: "Box", var: "winnerBox", x: 360, y: 680, mouseEnabled: false },
  { ...namePlate, x: 195, y: 700 },
  { ...plateText, var: "txtBoss", x: 195, y: 700, width: 330 },
  { ...actionFrame, y: 770, height: 360 },
  { ...line, var: "txtTime", x: 60, y: 788, width: 600, align: "center", color: "#2be45e" },
  { ...line, text: "九龙总督奖励", x: 60, y: 828, width: 600, align: "center", color: "#ffd592" },
  { type: "Box", var: "listReward", x: 40, y: 870, width: 640, height: 99 },
  { ...line, text: "挑战魔君、抢夺对手，皆可获得积分", x: 60, y: 982, width: 600, align: "center", fontSize: 22 },
  { ...jadeButton, var: "recordBtn", label: "战况", x: 40, y: 1034 },
  { ...goldButton, var: "goBtn", label: "前往", x: 260, y: 1034 },
  { ...jadeButton, var: "rankBtn", label: "排行奖励", x: 480, y: 1034 },
]) {
  private readonly boss = AvatarClip.create(1024, 1024, 1024);

  protected override initialize(): void {
    super.initialize();
    this.winnerBox.addChild(this.boss);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { instance: windows } = WindowManager;
    // A change of the scene's state switches text and button at once, without waiting for the
    // timer.
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_SCENE_STATE_UPDATE", this, this.tick);
    // Brings in the prize once the data requested in `onOpened` has arrived. The boss and its name
    // are not redrawn with it; they are set on opening only.
    this.addAutoListener(GlobalData.dispatcher, "JIUMEN_TIDU_PNL_UPDATE", this, this.showPrize);
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULE));
    this.addAutoListener(this.goBtn, "click", this, () => void DungeonCtrl.instance.reqEnterScene(FIELD_MAP));
    this.addAutoListener(this.recordBtn, "click", this, () => windows.openDialog(OVERVIEW));
    this.addAutoListener(this.rankBtn, "click", this, () => windows.openDialog(REWARDS));
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    // The timer is found by the pair of object and method, so both must be the same as in
    // `timerLoop`. Without this the page would go on ticking after it has closed.
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const { instance: model } = JiuMenTiduModel;
    showBoss(this.boss, model.meetingBossId);
    this.txtBoss.text = model.bossName;
    this.showPrize();
    JiuMenTiduCtrl.instance.reqNineDoorINfo();
    // The timer first fires after a second; this call fills the time and sets the button until
    // then.
    this.tick();
  }

  private showPrize(): void {
    // At most five rewards are shown: of seven the first five remain, and fewer are shown as they
    // are. `slice` makes a new array, so the model's own stays whole.
    showRewards(this.listReward, JiuMenTiduModel.instance.nextPrize.slice(0, MOST_REWARDS));
  }

  private tick(): void {
    // `next` is the moment of the next change: the end while the meeting runs, otherwise its
    // beginning. An unknown state counts as not open, with `next` at 0.
    const [, , state, next = 0] = DungeonModel.instance.getCopySceneStateByType(FIELD_SCENE) ?? [];
    const isOpen = state === RUNNING;
    // Kept from going below zero when the moment has passed or is unknown. With a server time of
    // 5000, a `next` of 65000 leaves 60000, and a `next` of 0 leaves 0 rather than -5000.
    const time = msToHHMMSS(Math.max(0, next - GlobalData.serverTime));
    this.txtTime.text = `${isOpen ? "降魔大会进行中，剩余" : "距离下次降魔大会"} ${time}`;
    this.goBtn.gray = !isOpen;
  }
}
