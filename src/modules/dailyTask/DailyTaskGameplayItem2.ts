/*
 * Draws one activity and keeps its state line current. setData fills the fixed parts once, while
 * showState runs then and each second after, because the countdown and the state change without
 * new data. A tap goes to the activity if its function is open and otherwise shows the opening
 * tip.
 */
import type { RowOf } from "../../../content/table";
import { ActivityAllModel, Near } from "../activity_all/ActivityAllModel";
import { goToActivity } from "../activity_all/goToActivity";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { DailyTaskGameplayItem2UI } from "./ui/DailyTaskGameplayItem2UI";

export type Activity = RowOf<"activity_all">;
const SECOND = 1000;

/** An activity: when it is held, how near it is, and what it brings. */
export class DailyTaskGameplayItem2 extends DailyTaskGameplayItem2UI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.goBtn, "click", this, this.go);
    // Runs even while the row has no data; showState then returns at once.
    this.timerLoop(SECOND, this, this.showState);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showState);
    super.removeListeners();
  }

  override setData(activity: Activity | null): void {
    super.setData(activity);
    if (!activity) return;
    this.picture.skin = `resources/icon/activity/${activity.picture}.png`;
    this.nameTxt.text = activity.name;
    this.timeTxt.text = activity.time;
    for (const [i, slot] of [this.item1, this.item2, this.item3].entries()) {
      // An activity may list fewer than three awards. The missing ones become id 0, which hides
      // the slot; this also clears what a reused row showed before.
      const [id, count] = activity.awards[i] ?? [0, 0];
      slot.visible = id > 0;
      if (id > 0) slot.dataSource = [id, count, 0, null];
    }
    this.showState();
  }

  private showState(): void {
    const activity = this.data;
    if (!activity) return;
    const near = ActivityAllModel.instance.getState(activity);
    // The fourth entry is the time that the countdown shows; with no scene state it is 0.
    const [, , , time = 0] = DungeonModel.instance.getCopySceneStateByType(activity.sceneType) ?? [];
    // In the order of `Near`.
    const words = [
      FuncOpenModel.instance.getFuncOpenTipById(activity.id),
      `${timeStampToHHMMSS(time)}后开启`,
      `即将开始 ${timeStampToHHMMSS(time)}`,
      "全天开放",
      `进行中 ${timeStampToHHMMSS(time)}后结束`,
    ];
    // The state itself is the index, so a new value in Near needs its text at the same place in
    // the list.
    this.state.text = words[near] ?? "";
    // Relies on the numeric order of Near: always and what comes after it are green, soon is
    // yellow, and anything else is grey.
    this.state.color = near >= Near.always ? "#2be45c" : near === Near.soon ? "#ffd592" : "#b8bfc9";
  }

  private go(): void {
    const activity = this.data;
    if (!activity) return;
    // Looked up at the tap rather than taken from the text shown, which may be up to a second old.
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(activity.id);
    if (isOpen) goToActivity(activity.action, activity.funcId, activity.sceneType);
    else SystemNoticeManager.instance.addNotice(FuncOpenModel.instance.getFuncOpenTipById(activity.id), true);
  }
}
