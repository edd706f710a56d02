/*
 * Shows the rune tower on top of the common ChallengePanel. The getters tell the base class which
 * tower, floor and controls to use, while update fills in what is special here: two big reward
 * slots, the dial and the daily award. All of it is read from RuneCopyModel and redrawn on
 * RUNE_COPY_UPDATE; clicks go out through the controllers or open other windows, so the panel
 * keeps no state of the tower itself.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";
import { openBagItemTip } from "../bag/BagUtil";
import type { ShownFloor, Tower } from "../bigTower/ChallengePanel";
import { RUNE_TOWER } from "../bigTower/ladderMaps";
import { ruleHelp } from "../common/alerts";
import { isRuneClass } from "../common/itemIds";
import { getColorById } from "../common/items";
import { ItemRuneCfg } from "../config/ItemRuneCfg";
import { type RuneFloor, SceneCopyRuneCfg } from "../config/SceneCopyRuneCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { BaseItem } from "../item/BaseItem";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { RuneCopyCtrl } from "./RuneCopyCtrl";
import { RuneCopyModel } from "./RuneCopyModel";
import { RuneCopyViewUI } from "./ui/RuneCopyViewUI";

/**
 * The first two are window ids, the third the id of the help text.
 */
const [DIAL, RUNES, RULE] = [140, 135, 20082];
/** The overview of runes and their exchange lie over this panel. */
const RUNE_DIALOGS = [136, 137];
const BIG = 1;

/** The rune tower: each floor breaks into more enemies, and some open a new class of runes. */
export class RuneCopyPanel extends RuneCopyViewUI {
  private readonly bigSlots = [BaseItem.create(), BaseItem.create()] as const;

  /**
   * The same kind number selects this tower's floor in UpEffectDialog.
   */
  protected override get tower(): Tower {
    return { kind: 1, name: "灵宝塔", ground: "big_tower/bg_rune.jpg", rankType: 3145728, halo: 43 };
  }

  /**
   * Capped so that the top floor stays on show after it is beaten: with maxLv 100 and finishLv
   * 100, currLv is 101 but floor 100 is drawn. Without a row for the floor the result is null.
   */
  protected override get floor(): ShownFloor | null {
    const { instance: table } = SceneCopyRuneCfg;
    const row = table.getCfgByLv(Math.min(RuneCopyModel.instance.currLv, table.maxLv));
    return row && { ...row, mapId: RUNE_TOWER };
  }

  protected override get isFinished(): boolean {
    return RuneCopyModel.instance.finishLv >= SceneCopyRuneCfg.instance.maxLv;
  }

  protected override get fightBtn(): Button {
    return this.goBtn;
  }

  protected override get climberTxt(): Text {
    return this.nameText;
  }

  protected override initialize(): void {
    super.initialize();
    for (const [i, slot] of this.bigSlots.entries()) {
      // Centres the slot on its light: 100 * 0.8 = 80 wide, so 42 + 40 = 82 and 56 + 40 = 96, the
      // middle of a light of 160 at 2, 16.
      slot.scale(0.8, 0.8).pos(42, 56);
      // The slot's own tip is off because getBigAwardBtnHandler decides whether a click claims or
      // shows a tip.
      slot.needTip = slot.nameVisible = false;
      // Index 1 is right above the light, the only child of the box in the layout.
      [this.awardBox_0, this.awardBox_1][i]?.addChildAt(slot, 1);
    }
    RedPointCtrl.instance.registeRedPoint(this.dotImg_3, ["runeRP"]);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RUNE_COPY_UPDATE", this, this.update);
    this.addAutoListener(this.dialBtn, "click", this, () => WindowManager.instance.openDialog(DIAL));
    this.addAutoListener(this.dailyAwardBtn, "click", this, () => RuneCopyCtrl.instance.getRuneEveryDayAward());
    this.addAutoListener(this.aboutBtn, "click", this, () => ruleHelp(RULE));
    this.addAutoListener(this.runeEnterBtn, "click", this, () => WindowManager.instance.open(RUNES));
    for (const slot of this.bigSlots) {
      this.addAutoListener(slot, "click", this, () => this.getBigAwardBtnHandler(slot));
    }
  }

  /**
   * The rune dialogs are closed before the panel opens, so they don't stay over it. The way to the
   * runes is checked anew at each opening.
   */
  override onOpened(): void {
    for (const id of RUNE_DIALOGS) WindowManager.instance.close(id);
    super.onOpened();
    this.runeEnterBtn.visible = WindowManager.instance.canOpen(RUNES);
  }

  protected override update(): void {
    const { finishLv, currLv, bigAwardLv, dialCount, isGetDailyAward } = RuneCopyModel.instance;
    const { instance: table } = SceneCopyRuneCfg;
    // Set before super.update() because updateBtnLayout reads it to decide on the light.
    this.maxLvHintTxt.visible = this.isFinished;
    super.update();
    this.floorTxt.text = `第${this.floor?.level ?? 0}层`;
    // The callback gives the prize to draw at a floor: its first big reward, or null if there is
    // none.
    this.climb.show(finishLv, table.maxLv, this.tower.rankType, (floor) => {
      const [id, count = 1] = table.getCfgByLv(floor)?.bigReward[0] ?? [];
      return id ? [shownRune(id), count, 0, null] : null;
    });
    // The first slot shows a reward that waits to be claimed, otherwise the next one ahead; the
    // second shows the one after that. With rewards on floors 10, 15 and 20 and currLv 12, the
    // slots show 15 and 20, but 10 and 15 while 10 is unclaimed. Asking from next.level + 1 keeps
    // the same row from coming twice.
    const [ready] = bigAwardLv;
    const next = table.getAwardCfgByCurrLv(currLv);
    const first = ready ? table.getCfgByLv(ready) : next;
    const second = ready ? next : next && table.getAwardCfgByCurrLv(next.level + 1);
    this.showBigAwards([first, second]);
    this.bigAwardTxt.text = ready ? "点击领取" : first ? `${first.level}层大奖` : "";
    this.bigAwardTxt.color = ready ? "#2be45e" : "#ffffff";
    this.dialTxt.text = `可转${dialCount}次`;
    this.dialDot.visible = dialCount > 0;
    const canClaim = isGetDailyAward !== 0 && finishLv > 0;
    this.dailyDot.visible = canClaim;
    this.dailyAwardBtn.gray = !canClaim;
    // Before the first floor the button is grey but keeps its plain label, since nothing has been
    // claimed today.
    this.dailyTxt.text = canClaim || finishLv === 0 ? "每日奖励" : "今日已领";
  }

  /**
   * Ends in a full update, so update must not call this method, or the two would call each other
   * without end.
   */
  protected override updateRank(): void {
    super.updateRank();
    this.update();
  }

  protected override updateBtnLayout(): void {
    super.updateBtnLayout();
    // Can only switch the light off, never on, so the choice of the base class stands until the
    // top is reached.
    this.light.visible &&= !this.maxLvHintTxt.visible;
  }

  /**
   * Fills the slots from up to two rows and hides a slot whose row is null or has no reward left
   * to show.
   */
  private showBigAwards(rows: readonly (RuneFloor | null)[]): void {
    // Emptied first, because the label of the second slot is written only into an empty text and a
    // name of a rune class must not be overwritten.
    this.nameTex.text = "";
    const isReady = RuneCopyModel.instance.bigAwardLv.length > 0;
    for (const [i, slot] of this.bigSlots.entries()) {
      const row = rows[i];
      // A class of runes has opened by itself: what waits to be claimed is the rest.
      const award = row?.bigReward.find(([id]) => !(isReady && i === 0 && isRuneClass(id)));
      slot.visible = award !== undefined;
      if (!row || !award) continue;
      this.awardItemShow(award, slot);
      if (i === 1) this.nameTex.text ||= `${row.level}层大奖`;
    }
    this.rpImg.visible = isReady;
    this.lightImg1.visible = this.bigSlots[0].visible;
    this.lightImg2.visible = this.bigSlots[1].visible;
  }

  /** A whole class of runes is shown by its first one; it opens by itself. */
  private awardItemShow([id, count]: readonly [itemId: number, count: number], slot: BaseItem): void {
    // A class can't be clicked. In the claim slot this does no harm, as showBigAwards skips
    // classes there while a reward is ready.
    const shown = shownRune(id);
    slot.mouseEnabled = !isRuneClass(id);
    if (isRuneClass(id)) {
      this.nameTex.text = ItemRuneCfg.instance.getCfgById(id)?.name ?? "";
      this.nameTex.color = getColorById(shown);
    }
    slot.dataSource = [shown, count, 0, null];
  }

  /**
   * Only the first slot claims, and only while a floor waits; in other cases a click shows the
   * item's tip.
   */
  private getBigAwardBtnHandler(slot: BaseItem): void {
    const [floor] = RuneCopyModel.instance.bigAwardLv;
    if (floor && slot === this.bigSlots[0]) DungeonCtrl.instance.getCopyAward(RUNE_TOWER, floor, BIG);
    else if (slot.itemData) openBagItemTip(slot.itemData);
  }
}

/**
 * Adds 1 to the id of a class and 0 to any other: a class 5000 is drawn as 5001, while an item
 * 5000 stays 5000.
 */
const shownRune = (id: number): number => id + Number(isRuneClass(id));
