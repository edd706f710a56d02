/*
 * Shows three bags that fill up as the player makes wishes. Wishing goes through the buttons of
 * the base page and uses the first bag's row, while a tap on a bag opens a choice among that bag's
 * best prizes. Fillings come from the model by bag id, and its events bring the page up to date
 * through refresh().
 */
import { GlobalData } from "../../base/GlobalData";
import type { ItemRewardChoosePanelVO } from "../activity_cizhou/rewardDialogs";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ActivityCizhouWishGameCtrl } from "./ActivityCizhouWishGameCtrl";
import { ActivityCizhouWishGameModel } from "./ActivityCizhouWishGameModel";
import { FestivalDrawPage } from "./FestivalDrawPage";
import { ModelShow } from "./ModelShow";
import { KindCellUI } from "./ui/KindCellUI";

const ALL_REWARDS = 902245;
/**
 * CHOICE is the window in which the prize is picked. BAR is the width of a full bar, reached at a
 * filling of FULL.
 */
const [CHOICE, BAGS, STEP, FULL, BAR, TEN] = [2671, 3, 222, 100, 114, 10];

/** Wishes fill the bags; a full one gives what the player chooses. */
export class ActivityCizhouWishGamePanel extends FestivalDrawPage {
  protected readonly title = "盛典许愿";
  protected readonly rule = 902242;
  protected readonly background = "cizhou/bg_xuyuan.jpg";
  private readonly cells: KindCellUI[] = [];
  private looks!: ModelShow;

  private get model(): ActivityCizhouWishGameModel {
    return ActivityCizhouWishGameModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.looks = new ModelShow(this);
    // Wishes have no luck of their own, so the bar of the shared page is hidden and its label
    // holds a fixed hint.
    for (const part of [this.luckBg, this.imgProgress]) part.visible = false;
    this.labLuck.text = "福袋满后，轻点即可自选珍品";
    for (let i = 0; i < BAGS; i++) {
      const cell = KindCellUI.create();
      cell.icon.skin = `cizhouwufu/icon_xuyuan_fudai0${i + 1}.png`;
      cell.labCount.visible = false;
      // The index is bound for good, but the bag behind it is looked up at each tap.
      cell.on("click", this, () => this.open(i));
      this.cells.push(this.kindBox.addChild(cell.pos(i * STEP, 2)));
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ActivityCizhouWishGameInfoUpdata", this, this.refresh);
    this.addAutoListener(GlobalData.dispatcher, "ActivityCizhouWishGameLogsInfoUpdata", this, this.showWins);
  }

  /** Wishes are drawn from the first bag's pool alone. */
  protected get row() {
    // A new object each time, but with the row's own pool inside: the base page compares the pool
    // by identity to see whether the running prizes must change. Without a bag it is null and the
    // page isn't refreshed.
    const [first] = this.model.bottles;
    return first ? { cost: first.cost, bigaward: [], pool: first.pool } : null;
  }

  protected override showChances(): void {
    WindowManager.instance.openDialog(ALL_REWARDS);
  }

  /** Ten, however many it draws: as players know it. */
  protected override askedFor(): number {
    // With 120 tickets the button draws 50, and its cost still reads 120/10.
    return TEN;
  }

  protected get end(): number {
    return this.model.endTime;
  }

  protected get wins() {
    return this.model.wins;
  }

  protected ask(): void {
    ActivityCizhouWishGameCtrl.instance.sendInfo();
  }

  protected draw(count: number): void {
    ActivityCizhouWishGameCtrl.instance.reqActivityGameBottleLottery(count);
  }

  protected show(): void {
    const { bottles } = this.model;
    for (const [i, cell] of this.cells.entries()) {
      // A cell without a bag, or a bag without an entry in the state, counts as empty.
      const filled = this.model.getProgressById(bottles[i]?.id ?? 0)?.[1] ?? 0;
      // A filling of 250 gives 2 and the text says that two can be opened; at 60 it gives 0 and
      // the text is 60%.
      const ready = Math.floor(filled / FULL);
      cell.nameTxt.text = ready > 0 ? `可开启×${ready}` : `${filled}%`;
      // At 60 the bar is 68.4 wide; from 100 on it stays at 114, however many bags are full.
      cell.imgProgress.width = Math.min(BAR, (BAR * filled) / FULL);
      cell.imgProgress.visible = filled > 0;
      cell.dot.visible = ready > 0;
    }
    if (this.row) this.showRewards(this.row);
    // The looks come from the last bag, whichever bags are full.
    this.looks.show(bottles.at(-1)?.bigaward ?? []);
  }

  private open(index: number): void {
    const bottle = this.model.bottles[index];
    if (!bottle) return;
    // A bag that isn't full ends here with a notice, and nothing is sent.
    if ((this.model.getProgressById(bottle.id)?.[1] ?? 0) < FULL) {
      SystemNoticeManager.instance.addNotice("福袋未满，多许几次愿吧", true);
      return;
    }
    // The bag is fixed when the window opens, so a later state doesn't change which one the choice
    // is for.
    const vo: ItemRewardChoosePanelVO = {
      chooseArr: bottle.bigaward.map(([id, count]) => [[id, count], 0, 1, null]),
      title: "福袋开启",
      descTop: "请选择一件心仪的珍品",
      // A choice has the shape of the entries above, so its first part is the pair of item id and
      // count; only the id is sent.
      chooseFunc: ([[itemId]]) => ActivityCizhouWishGameCtrl.instance.reqActivityGameBottleReward(bottle.id, itemId),
    };
    WindowManager.instance.openDialog(CHOICE, [vo]);
  }
}
