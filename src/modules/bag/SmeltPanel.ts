/*
 * Shows up to 20 pieces that may be smelted, asks the server to smelt them and plays the
 * explosions row by row. A tap sends the unique ids in the slots; SMELT_SUCCEED starts the rows,
 * and the end of the last one refills the slots. If there was more than one page, the next request
 * then goes out by itself, otherwise the yields are shown. Two flags guard the round: isAsking
 * from request to answer, and _effectStop, which is false while explosions run. The furnace's
 * level, attributes and progress bar are refreshed separately on SMELT_UPDATE.
 */
import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import { CustomClip } from "../common/CustomClip";
import { creatEff } from "../common/creatEff";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { ItemSmeltCfg } from "../config/ItemSmeltCfg";
import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { zhizunFacts } from "../shangyehua/facts";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { BagCtrl } from "./BagCtrl";
import { BagModel } from "./BagModel";
import { showYields } from "./showYields";
import { SmeltPanelUI } from "./ui/SmeltPanelUI";

const EQUIPMENT_BAG = 1;
const ROW = 5;
const ROW_MS = 200;
const BAR_WIDTH = 549;
const BAR_MS = 500;
/**
 * If no success arrives within this time, the button works again.
 */
const LOCK_MS = 3000;
const ATTRIBUTES = 510;
const SUPREME_PRIVILEGE = 351;
const ATTACK = 1;
const LIFE = 2;
const LAST_LIGHT = 15;
const SUCCESS = "resources/icon/title/font_huishouchenggong.png";

/** The furnace: smelts what the player doesn't need, a page at a time. */
export class SmeltPanel extends SmeltPanelUI {
  private readonly _showNum = 20;
  private readonly _showItem: BaseItem[] = [];
  private readonly _smeltClip: CustomClip[] = [];
  /** The unique ids of what lies in the slots. */
  private _smeltId: number[] = [];
  /**
   * Whether all candidates fit into the slots; if not, a tap starts the run that goes on by
   * itself.
   */
  private _onePage = true;
  /**
   * The row now exploding, counted from 0; it moves ahead of _effectNum, as a row starts before
   * the last has ended.
   */
  private _effectPlayNum = 0;
  /**
   * How many rows have finished exploding.
   */
  private _effectNum = 0;
  private _effectStop = true;
  /** Goes on until nothing is left. */
  private _hasClick = false;
  /**
   * The level last shown; -1 means none yet, so the bar is set at once instead of running.
   */
  private _smeltLevel = -1;
  /**
   * How many pixels of the bar were filled at the last update, needed to time the rest of the way
   * when the level rises.
   */
  private _forwardWid = -1;
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  private isAsking = false;
  private bar!: ProgressBarCtrl;
  private filling: Tween<ProgressBarCtrl> | null = null;

  private get bag(): BagModel {
    return BagModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.bar = new ProgressBarCtrl(this.progressBar, BAR_WIDTH, this.progressTxt);
    this.compPower.setAttCallBack(() => this.onViewClick());
    this.light.pos(-2, -9).mouseEnabled = false;
    this.light.play();
    this.smeltBtn.addChild(this.light);
    this.addSmeltGridBgs();
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this.smeltBtn, "click", this, this.smeltHandler);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updateHandler);
    this.addAutoListener(dispatcher, "SMELT_UPDATE", this, this.updateSmeltShow);
    this.addAutoListener(dispatcher, "PLAYER_EQUIPS_INITED", this, this.selectSmeltEquips);
    this.addAutoListener(dispatcher, "SMELT_SUCCEED", this, this.starEffect);
    this.addAutoListener(dispatcher, "ZHIZUN_UPDATE", this, this.updateAuto);
    this.addAutoListener(this.autoTxt, "click", this, this.autoTxtHandler);
    this.addAutoRegisteRedPoint(this.smeltRpImg, ["smeltRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    this.selectSmeltEquips();
    this.updateSmeltShow();
    this.updateAuto();
  }

  /** What was smelted while nobody looks to the end is shown now. */
  protected override onCloseed(): void {
    this.clearTimer(this, this.starEffect);
    this.unlock();
    // Hiding also takes off the listener, so a late end of an explosion can't start another
    // request after closing.
    for (const clip of this._smeltClip) this.hide(clip);
    this.endEffects();
    this._hasClick = false;
    showYields();
    super.onCloseed();
  }

  private addSmeltGridBgs(): void {
    for (let i = 0; i < this._showNum; i++) {
      const slot = BaseItem.create();
      slot.needTip = false;
      // Slot 7 is in column 2 of row 1, which puts it at 305, 307.
      slot.pos((i % ROW) * 112 + 81, Math.floor(i / ROW) * 110 + 197);
      this._showItem.push(slot);
    }
    this.slotBox.addChildren(...this._showItem);
    // The clips come after all slots, so that an explosion also covers the neighbouring slots.
    for (const slot of this._showItem) {
      const clip = CustomClip.createClip("equipBoom", this.slotBox, false, false);
      clip.pos(slot.x - 130, slot.y - 143);
      clip.visible = false;
      clip.mouseEnabled = false;
      this._smeltClip.push(clip);
    }
  }

  private selectSmeltEquips(): void {
    // The rows still to explode are looked up in _smeltId, so the selection must not change before
    // they are done.
    if (!this._effectStop) return;
    const candidates = this.bag.getSmeltRank();
    this._onePage = candidates.length <= this._showNum;
    if (!this._onePage) this.bag.oneKeySmelt = true;
    const shown = candidates.slice(0, this._showNum);
    // Slots, clips and ids share one index; starEffect relies on that.
    this._smeltId = shown.map(([, , uid]) => uid);
    for (const [i, slot] of this._showItem.entries()) slot.dataSource = shown[i] ?? null;
    this.smeltBtn.disabled = shown.length === 0;
    this.hintTxt.visible = shown.length === 0;
    this.light.visible = shown.length > 0;
    GlobalData.dispatcher.event("SELECT_SMELT_UPDATE");
  }

  private smeltHandler(): void {
    // Drops a tap during the explosions, before the answer, or with nothing to smelt.
    if (!this._effectStop || this.isAsking || this._smeltId.length === 0) return;
    this._hasClick = !this._onePage;
    this.isAsking = true;
    this.timerOnce(LOCK_MS, this, this.unlock);
    BagCtrl.instance.smelt(this._smeltId);
  }

  private unlock(): void {
    this.clearTimer(this, this.unlock);
    this.isAsking = false;
  }

  /** While equipment is being smelted, its slots are emptied by the explosions. */
  private updateHandler(bagId: number): void {
    // The update for the smelted pieces may come before SMELT_SUCCEED; selecting anew then would
    // replace the ids that the explosions need.
    if (bagId === EQUIPMENT_BAG && !this.isAsking) this.selectSmeltEquips();
  }

  /** Explodes one row and then the next. */
  private starEffect(): void {
    // The answer is here, but _effectStop takes over at once, so the button stays blocked.
    this.unlock();
    this._effectStop = false;
    const first = this._effectPlayNum * ROW;
    for (let i = first; i < first + ROW; i++) {
      const [slot, clip] = [this._showItem[i], this._smeltClip[i]];
      // Ends a row that isn't full. With 7 pieces the second row explodes slots 5 and 6 and stops
      // at 7, and no further row is scheduled.
      if (!slot || !clip || !this._smeltId[i]) {
        return;
      }
      clip.visible = true;
      clip.play(0);
      slot.dataSource = null;
      // One listener and one falling piece are enough for a row; the first clip stands for all
      // five.
      if (i > first) continue;
      clip.once("complete", this, this.effectHandler, [first]);
      const drop = CustomClip.createClip("equipDrop", this.slotBox, true, false);
      drop.autoRemove = true;
      drop.pos(slot.x - 70, slot.y - 300);
    }
    // A full last row ends here: after 5 pieces there is no id at index 5.
    if (!this._smeltId[first + ROW]) return;
    this._effectPlayNum++;
    this.timerOnce(ROW_MS, this, this.starEffect);
  }

  /** The explosions of a row have ended. */
  private effectHandler(first: number): void {
    for (const clip of this._smeltClip.slice(first, first + ROW)) this.hide(clip);
    this._effectNum++;
    // With 7 pieces, index 5 is filled after the first row, so the round goes on; index 10 is
    // empty after the second, so it ends.
    if (this._smeltId[this._effectNum * ROW]) return;
    SuccessEffectCtrl.instance.play(SUCCESS);
    // Must come before the next two steps, since both selecting and smelting return early while
    // effects run.
    this.endEffects();
    this.selectSmeltEquips();
    // The selection has just been renewed, so this sends the next page, or shows the yields once
    // the bag has no more.
    if (this._hasClick && this._smeltId.length > 0) this.smeltHandler();
    else showYields();
  }

  private endEffects(): void {
    this._effectStop = true;
    this._effectPlayNum = this._effectNum = 0;
  }

  private hide(clip: CustomClip): void {
    clip.off("complete", this, this.effectHandler);
    clip.stop();
    clip.visible = false;
  }

  private onViewClick(): void {
    const row = ItemSmeltCfg.instance.getItemCfgByLevel(this.bag.smeltLevel);
    if (!row) return;
    const attrs = [
      [LIFE, row.life],
      [ATTACK, row.attack],
    ];
    WindowManager.instance.openDialog(ATTRIBUTES, ["熔炉属性", attrs]);
  }

  /** With the supreme privilege the furnace takes surplus equipment by itself. */
  private updateAuto(): void {
    const isOn = zhizunFacts.isActive();
    this.autoTxt.text = isOn ? "已开启自动回收" : "开启自动回收";
    this.autoTxt.underline = this.autoTxt.mouseEnabled = !isOn;
  }

  private autoTxtHandler(): void {
    WindowManager.instance.openDialog(SUPREME_PRIVILEGE);
  }

  private updateSmeltShow(): void {
    const { smeltLevel: level, smeltExp: exp } = this.bag;
    const row = ItemSmeltCfg.instance.getItemCfgByLevel(level);
    if (!row) return;
    const next = ItemSmeltCfg.instance.getItemCfgByLevel(level + 1);
    this.levelTxt.text = `${level}级`;
    this.compPower.setValue(row.power);
    this.attrTxt1.text = `${row.life}`;
    this.attrTxt2.text = `${row.attack}`;
    this.attrIncreaseTxt1.text = next ? `+${next.life - row.life}` : "";
    this.attrIncreaseTxt2.text = next ? `+${next.attack - row.attack}` : "";
    // At the highest level there is no next row, and exp stands for both values, which shows a
    // full bar. The call comes before the two fields below are renewed, because fill still needs
    // the old level and width.
    this.fill(exp, next ? row.exp : exp, level > this._smeltLevel);
    this._smeltLevel = level;
    this._forwardWid = Math.floor((exp / row.exp) * BAR_WIDTH);
  }

  /** The bar runs on; when the furnace has risen, first to its end and then anew. */
  private fill(exp: number, full: number, hasRisen: boolean): void {
    // Two runs at once would both write the bar's value.
    this.filling?.stop();
    const { bar } = this;
    if (this._smeltLevel < 0 || full === exp) {
      bar.setProgress(exp, full);
      return;
    }
    const run = (to: number, ms: number): Tween<ProgressBarCtrl> => new Tween(bar).to({ value: to }, ms).start();
    const runOn = (): void => {
      // The time follows the filled share: 300 of 900 takes 166 ms of the 500.
      this.filling = run(exp, Math.floor((exp / full) * BAR_MS));
    };
    if (!hasRisen) {
      runOn();
      return;
    }
    // From 183 of 549 pixels the remaining two thirds take about 333 ms.
    const rest = ((BAR_WIDTH - this._forwardWid) / BAR_WIDTH) * BAR_MS;
    // The bar still has the old level's maximum here; the new one is set when it has reached its
    // end.
    this.filling = run(bar.maxValue, rest).onComplete(() => {
      bar.setProgress(0, full);
      if (exp > 0) runOn();
    });
  }

  protected override onDestroy(): void {
    // A run still going would write to a bar that is already destroyed.
    this.filling?.stop();
    this.bar.destroy();
    super.onDestroy();
  }
}
