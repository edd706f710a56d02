/*
 * Shows the state of the treasure event and leads into its scene. A tick each second and each new
 * count both end in refresh, which reads the count from the treasure model and the phase from the
 * dungeon model. The button checks the phase again before it asks to enter.
 */
import { GlobalData } from "../../base/GlobalData";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { SceneCfg } from "../config/SceneCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { DayDropTreasureCtrl } from "./DayDropTreasureCtrl";
import { DayDropTreasureModel } from "./DayDropTreasureModel";
import { DayDropTreasureEntranceUI } from "./ui/DayDropTreasureEntranceUI";

/**
 * Scene type of the event, the same number under which the feature lists the scene's windows.
 */
const TREASURE_DROP = 17;
const OPEN = 2;
const PREVIEW = 901213;
const [JADE, GOLD] = [1, 2];
const SECOND = 1000;

/** When treasures fall next, what they are, and the way there. */
export class DayDropTreasureEntrance extends DayDropTreasureEntranceUI {
  protected override addListeners(): void {
    super.addListeners();
    const open = (type: number) => (): void => WindowManager.instance.open(PREVIEW, type);
    this.addAutoListener(GlobalData.dispatcher, "DAY_DROP_TREASURE_GATHERCOUNT_UPDATE", this, this.refresh);
    this.addAutoListener(this.goldTxt, "click", this, open(GOLD));
    this.addAutoListener(this.jadeTxt, "click", this, open(JADE));
    this.addAutoListener(this.goBtn, "click", this, this.go);
  }

  override onOpened(): void {
    super.onOpened();
    // The reply updates the model and raises the count event, which redraws the text. Until then
    // the known count is shown.
    DayDropTreasureCtrl.instance.getPayRewardInfo();
    this.timerLoop(SECOND, this, this.refresh);
    // Draws at once, since the loop runs for the first time only after a full second.
    this.refresh();
  }

  override onClosed(type?: string): void {
    // Stopped with the same owner and method that started it, or the loop would go on for a closed
    // window.
    this.clearTimer(this, this.refresh);
    super.onClosed(type);
  }

  private get state(): readonly [isOpen: boolean, next: number] {
    // Skips the first two places of the record. Without a record both values fall back to 0, which
    // reads as not open.
    const [, , state = 0, next = 0] = DungeonModel.instance.getCopySceneStateByType(TREASURE_DROP) ?? [];
    return [state === OPEN, next];
  }

  private refresh(): void {
    const { gatherCount, maxNum } = DayDropTreasureModel.instance;
    const [isOpen, next] = this.state;
    // The count is capped for display: 12 gathered with a limit of 10 shows as 10/10.
    this.countTxt.text = `今日已采集 ${Math.min(gatherCount, maxNum)}/${maxNum}`;
    // The same time stamp serves both phases: while the event is open it is worded as its end,
    // otherwise as its start.
    this.timeTxt.text = `${timeStampToHHMMSS(next)}后${isOpen ? "结束" : "开启"}`;
    this.timeTxt.color = isOpen ? "#2be45c" : "#ef432c";
  }

  private go(): void {
    if (!this.state[0]) {
      SystemNoticeManager.instance.addNotice("当前活动暂未开启。", true);
      return;
    }
    this.close();
    // The window closes first and does not wait for the answer; void marks the promise as dropped
    // on purpose.
    void DungeonCtrl.instance.reqEnterScene(SceneCfg.instance.getSceneIdByType(TREASURE_DROP));
  }
}
