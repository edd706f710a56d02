/*
 * Drives the window of a day-by-day event, with one class serving both editions: the id of the
 * opened panel decides which one. Opening it builds the milestones and days from the tables, picks
 * a day and draws what the model already knows, then asks the server for the current state. The
 * reply comes back through the model's event and ends in refresh. A chosen day sets the type tabs,
 * and the chosen tab filters the list of tasks.
 */
import { GlobalData } from "../../base/GlobalData";
import { msToDayHourMin } from "../common/timeFormats";
import { WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { PlayerModel } from "../player/PlayerModel";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { CustomList } from "../widgets/CustomList";
import { BoxCenboTresPoint } from "./BoxCenboTresPoint";
import { CenboTresCtrl } from "./CenboTresCtrl";
import { CenbotresDateItem } from "./CenbotresDateItem";
import { CenbotresModel, type DayTask, REACHED } from "./CenbotresModel";
import { CenboTresViewUI } from "./ui/CenboTresViewUI";

const TITLES: Readonly<Record<number, string>> = { 410: "七日寻宝", 474: "半月寻宝" };
const TYPES: Readonly<Record<number, string>> = { 1: "寻宝", 2: "历练", 3: "养成" };
const BAR_WIDTH = 614;
const BOX_WIDTH = 110;
const MINUTE = 60_000;

/** The days of an event: each opens with tasks of its own, and the points of all of them bring more. */
export class CenboTresPanel extends CenboTresViewUI {
  private readonly days = CustomList.create("h", 0, 0, 660, 96, CenbotresDateItem, 6) as CustomList<number>;
  private readonly boxes: BoxCenboTresPoint[] = [];
  private func = 0;

  private get model(): CenbotresModel {
    return CenbotresModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.days.selectEnable = true;
    this.days.fadeInTween = false;
    // Days after the server's current open day can't be chosen; an index without a day counts as 0
    // and passes.
    this.days.canSelectHandler = (index) => (this.days.datas[index] ?? 0) <= PlayerModel.instance.openDay;
    this.daysBox.addChild(this.days);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.days, "select", this, this.showDay);
    // A change of tab redraws only the list, while a change of day rebuilds the tabs as well.
    this.addAutoListener(this.typeTabs, "change", this, this.showTasks);
    this.addAutoListener(GlobalData.dispatcher, "CENBOTRES_EVENT_AWARDUPDATE", this, this.refresh);
    this.timerLoop(MINUTE, this, this.showEnd);
  }

  override onOpened(): void {
    super.onOpened();
    // Everything below reads func, so it has to be set first.
    this.func = WindowConfig.instance.getFuncIDByPanelId(this.panelId);
    this.titleTxt.text = TITLES[this.func] ?? "";
    this.makeBoxes();
    const days = this.model.daysOf(this.func);
    this.days.datas = days;
    for (const row of this.days.items) {
      const item = row as CenbotresDateItem;
      // The rows are made without knowing their event. Each gets it here and is given its own data
      // again, so that its counts and dot are worked out for the right event.
      item.func = this.func;
      item.setData(item.data);
    }
    // The last day already open, or -1 if there is none.
    const today = days.findLastIndex((day) => day <= PlayerModel.instance.openDay);
    const due = days.findIndex((day) => this.model.hasDue(this.func, day));
    // A day with something to claim goes before today. With days 1 to 7 on open day 3, a reward
    // due on day 2 selects index 1; with nothing due it is index 2. The 0 guards against -1 from
    // both searches.
    this.days.selectedIndex = Math.max(0, due >= 0 ? due : today);
    // Called directly, so the tabs are filled whether or not setting the index raises "select".
    this.showDay();
    this.refresh();
    CenboTresCtrl.instance.getActivitySevenDayReq(this.func);
  }

  /** Each milestone stands where the bar reaches it. */
  private makeBoxes(): void {
    // splice empties the array and hands over the old boxes, so reopening the window doesn't pile
    // up milestones.
    for (const box of this.boxes.splice(0)) box.destroy();
    const rows = this.model.rowsOf(this.func, 0);
    // The distance between left edges. With a width of 680 and four rows it is (680 - 110) / 3 =
    // 190, which puts the boxes at 0, 190, 380 and 570. The lower bound of 1 avoids a division by
    // zero for a single row, which is centred below instead.
    const room = (this.pointsBox.width - BOX_WIDTH) / Math.max(1, rows.length - 1);
    for (const [i, row] of rows.entries()) {
      const box = BoxCenboTresPoint.create();
      // Only the first award of a row is shown; a row without awards gives item 0.
      const [[itemId, count] = [0, 0]] = row.award;
      box.setAwardData([itemId, count, 0, null]);
      box.setTxt(needOf(row));
      box.setBigbgShow(i === rows.length - 1);
      box.updateTopAwardState(this.func, i);
      box.pos(rows.length > 1 ? i * room : (this.pointsBox.width - BOX_WIDTH) / 2, 0);
      this.boxes.push(this.pointsBox.addChild(box));
    }
  }

  private refresh(): void {
    const needs = this.model.rowsOf(this.func, 0).map(needOf);
    const points = this.model.activeOf(this.func);
    this.activeTxt.text = `活跃积分：${points}`;
    this.barImg.width = BAR_WIDTH * shareOf(points, needs);
    this.barImg.visible = this.barImg.width > 0;
    this.showEnd();
    // Calls showTasks and not showDay, so an update from the server keeps the tab that the player
    // has chosen.
    this.showTasks();
  }

  private showEnd(): void {
    // Both times are in milliseconds. Once the end has passed the text is emptied.
    const left = FuncOpenModel.instance.getCloseType1CloseLevel3Time(this.func) - GlobalData.serverTime;
    this.endTxt.text = left > 0 ? `活动剩余：${msToDayHourMin(left)}` : "";
  }

  private showDay(): void {
    // The distinct types of the day. sort() compares them as text, which suits the single digits
    // listed in TYPES.
    const types = [
      ...new Set(this.model.rowsOf(this.func, this.days.selectedData ?? 0).map(({ type }) => type)),
    ].sort();
    // The types travel along as group ids; showTasks reads the chosen one back with
    // getSelectGroupId, so the labels play no part in filtering.
    this.typeTabs.setValue(
      types.map((type) => TYPES[type] ?? ""),
      [],
      types,
    );
    this.typeTabs.selectedIndex = 0;
    this.showTasks();
  }

  private showTasks(): void {
    const type = this.typeTabs.getSelectGroupId();
    this.list.rows = this.model
      .rowsOf(this.func, this.days.selectedData ?? 0)
      .filter((row) => row.type === type)
      .map((row) => this.claimableOf(row));
  }

  private claimableOf(row: DayTask): Claimable {
    const { id, name, award, jump } = row;
    // A task that the server hasn't mentioned counts as not reached, with progress 0.
    const [, state = 0, progress = 0] = this.model.getTask(id) ?? [];
    const [target] = jump;
    return {
      id,
      text: name,
      rewards: award,
      progress: [progress, needOf(row)],
      state: this.model.isTaken(id) ? ClaimState.claimed : state === REACHED ? ClaimState.ready : ClaimState.notYet,
      // The claimed state is tested first, because a task can be both claimed and REACHED. The
      // first number of jump, if it isn't 0, gives the row a button that leads there.
      claim: () => CenboTresCtrl.instance.ActivitySevenDayRewardReq(this.func, id),
      go: target ? ["前往", () => WindowManager.instance.openByActionId(target)] : null,
    };
  }
}

/**
 * The points or the count that a row asks for: the first number in the second part of its first
 * node, or 0 if there is none.
 */
const needOf = ({ nodes }: DayTask): number => nodes[0]?.[1][0] ?? 0;

/** How much of a bar is full whose milestones stand at equal distances. */
function shareOf(points: number, needs: readonly number[]): number {
  // Expects needs in ascending order. The next need is then above points, so the divisor further
  // down is never 0.
  const passed = needs.filter((need) => need <= points).length;
  // Nothing shows below the first milestone, and a single milestone is all or nothing.
  if (passed === 0 || needs.length < 2) return passed > 0 ? 1 : 0;
  const [from = 0, to] = [needs[passed - 1], needs[passed]];
  const partly = to === undefined ? 0 : (points - from) / (to - from);
  // With needs 10, 20 and 40 and 30 points, two are passed and half of the next step is done: (2 -
  // 1 + 0.5) / 2 = 0.75, a bar of 460.5. Past the last need the result is 1.
  return Math.min(1, (passed - 1 + partly) / (needs.length - 1));
}
