/*
 * Runs the wheel of welfare: it shows prizes, prices and the blessing, sends draws and plays their
 * outcome. What it shows comes from FactionModel, the config and the bag, and the events bound in
 * addListeners redraw it. A single draw spins the light to the won cell, and delayedPutInBag waits
 * until that spin ends or the panel closes. Several draws at once, or a single one without the
 * spin, call it right away.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { Easing, Tween } from "../../engine/time/Tween";
import { BagModel } from "../bag/BagModel";
import { delayedPutInBag, openBagItemTip, openLackPropAlert } from "../bag/BagUtil";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { getPropCountById } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getIconById, getNameById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import { BLESSING, WHEEL_CELLS, WHEEL_COST } from "./rules";
import { WHEEL } from "./ServiceTabs";
import { angleOf, FactionWealViewUI, MIDDLE_X, MIDDLE_Y } from "./ui/FactionWealViewUI";

const REWARDS = 444;
const CLAN_WHEEL = 1;
const TEN = 10;
const CELLS = 10;
const SPIN_MS = 4000;
/**
 * Six full rounds of ten cells before the target. It has to stay a multiple of CELLS, or the light
 * would stop at another cell than the one won.
 */
const SPIN_CELLS = 60;
const FULL = 100;
/** Only a claimable blessing closes the circle. */
const MOST_FILLED = 0.99;
const [RING_MIDDLE, RING_RADIUS] = [96, 96];
const LAST_LIGHT = 15;
const LAST_GLOW = 18;
const GLOW_SIZE = 180;

/** The wheel of welfare: what it gives, how blessed the player is, and who has won. */
export class FactionWealPanel extends FactionWealViewUI {
  private readonly buttonLight = creatEff(null, "btnLight", LAST_LIGHT);
  private readonly glow = creatEff(null, "activeCircle2", LAST_GLOW);
  /**
   * Set by turnTo and cleared by endSpin; draw and onCloseed take a value here to mean that the
   * wheel is still turning.
   */
  private spin: Tween<{ turnToIndex: number }> | null = null;
  private step = 0;

  private get slots() {
    const { item1, item2, item3, item4, item5, item6, item7, item8, item9, item10 } = this;
    return [item1, item2, item3, item4, item5, item6, item7, item8, item9, item10];
  }

  protected override initialize(): void {
    super.initialize();
    const cells = BlendCfg.instance.getIntParam(WHEEL_CELLS) ?? [];
    for (const [i, slot] of this.slots.entries()) {
      // Three numbers belong to a cell, so cell 2 starts at index 6; the third is not read here.
      // An id of 0 leaves the slot empty.
      const [id = 0, count = 0] = cells.slice(3 * i);
      slot.data = id > 0 ? [id, count, 0, null] : null;
    }
    this.buttonLight.pos(-25, -17).scale(1.16, 1.1);
    this.glow.pos(MIDDLE_X - GLOW_SIZE / 2, MIDDLE_Y - GLOW_SIZE / 2);
    this.glow.mouseEnabled = this.buttonLight.mouseEnabled = false;
    this.rewardIcon.mouseEnabled = true;
    this.rewardIcon.needTip = false;
    this.oneBtn.on("click", this, this.draw, [1]);
    this.tenBtn.on("click", this, this.draw, [TEN]);
    this.onePropBox.on("click", this, this.showCost, [1]);
    this.tenPropBox.on("click", this, this.showCost, [TEN]);
    this.rewardIcon.on("click", this, this.claimBlessing);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "FACTION_WEAL_UPDATE", this, this.showState);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.showState);
    this.addAutoListener(dispatcher, "FACTION_TURN_LIST", this, this.showWins);
    this.addAutoListener(dispatcher, "FACTION_TURN_RESULT", this, this.drawn);
    this.tabs.show(WHEEL);
    this.showState();
  }

  override onOpened(): void {
    super.onOpened();
    // The light stays hidden until turnTo has a cell to run to.
    this.frameImg.visible = false;
    FactionCtrl.instance.getFactionTurn();
    FactionCtrl.instance.getFactionTurnRecordNew();
    this.showState();
    this.showWins();
  }

  /** Nobody waits for the wheel any more: what it has given is told. */
  protected override onCloseed(): void {
    // An early close skips the tween's onComplete, so endSpin is called here to run
    // delayedPutInBag.
    if (this.spin) this.endSpin();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    this.spin?.stop();
    this.buttonLight.destroy();
    this.glow.destroy();
    super.onDestroy();
  }

  // ---- what it costs

  private get cost(): readonly [itemId: number, count: number] {
    const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(WHEEL_COST) ?? [];
    return [itemId, count];
  }

  private showCost(times: number): void {
    const [itemId, count] = this.cost;
    if (FactionModel.instance.dialInfo) openBagItemTip([itemId, times * count, 0, null]);
  }

  private draw(times: number): void {
    const { dialInfo } = FactionModel.instance;
    const [itemId, count] = this.cost;
    const held = getPropCountById(itemId);
    const isFree = times === 1 && (dialInfo?.[3] ?? 0) > 0;
    // The need is 0 for a free draw, for ten draws that can be paid, and while dialInfo is null;
    // otherwise it is the full price. With a cost of 2 and 13 held, ten draws need 20, so the
    // alert is told that 7 are lacking.
    const need = !dialInfo || isFree || (times === TEN && held >= TEN * count) ? 0 : times * count;
    if (need === 0 && this.spin) SystemNoticeManager.instance.addNotice("操作过于频繁", true);
    else if (held >= need) FactionCtrl.instance.factionTurn(times);
    else openLackPropAlert(itemId, need - held);
  }

  private claimBlessing(): void {
    const { dialInfo } = FactionModel.instance;
    if (!dialInfo) return;
    if (dialInfo[2] > 0) FactionCtrl.instance.getBlessAward();
    else openBagItemTip(this.blessing);
  }

  private get blessing(): ItemRecord {
    const [id = 0, count = 0] = BlendCfg.instance.getIntParam(BLESSING) ?? [];
    return [id, count, 0, null];
  }

  // ---- the spin

  /** Where the light stands, as the spin moves it on; read back it is a cell. */
  get turnToIndex(): number {
    // The raw step runs far past the ten cells: 63.7 is floored to 63, which leaves 3, and the
    // setter turns the light to the angle of that cell.
    return Math.floor(this.step) % CELLS;
  }

  set turnToIndex(step: number) {
    this.step = step;
    this.frameImg.rotation = angleOf(this.turnToIndex);
  }

  /**
   * Chooses how a result is told: several draws open the rewards dialog, a single one with
   * selectjump ticked only calls delayedPutInBag, and any other spins the light. Results count
   * from 1, so 4 becomes cell 3, and an empty list falls back to cell 0.
   */
  private drawn(): void {
    const { turnResult } = FactionModel.instance;
    if (turnResult.length > 1) {
      // The records are taken from the delayed items before delayedPutInBag runs, so that the
      // dialog has them to show.
      const gains = BagModel.instance.clearDelayedItems().map(([, , record]) => record);
      delayedPutInBag();
      WindowManager.instance.openDialog(REWARDS, [gains, CLAN_WHEEL]);
    } else if (this.selectjump.selected) delayedPutInBag();
    else this.turnTo((turnResult.at(-1) ?? 1) - 1);
  }

  private turnTo(cell: number): void {
    // A spin still running would go on setting turnToIndex against the new one.
    this.spin?.stop();
    this.frameImg.visible = true;
    this.spin = new Tween<{ turnToIndex: number }>(this)
      .to({ turnToIndex: SPIN_CELLS + cell }, SPIN_MS)
      .easing(Easing.Quadratic.InOut)
      .onComplete(() => this.endSpin())
      .start();
  }

  private endSpin(): void {
    this.spin?.stop();
    this.spin = null;
    delayedPutInBag();
  }

  // ---- what is shown

  private showState(): void {
    const { dialInfo } = FactionModel.instance;
    if (!dialInfo) return;
    const [blessing, , awards, freeDraws] = dialInfo;
    const isDue = awards > 0;
    // With no award due, a blessing of 50 fills half, so the pie runs from 90 to 270 degrees,
    // while 100 is capped at 0.99 and leaves a gap.
    const filled = isDue ? 1 : Math.min(blessing / FULL, MOST_FILLED);
    const { graphics } = this.maskSp;
    // Without this each redraw would lay its pie over the last one, and a share that has shrunk
    // would not show.
    graphics.clear();
    graphics.drawPie(RING_MIDDLE, RING_MIDDLE, RING_RADIUS, 90, 90 + 360 * filled, "#ffffff");
    this.barTxt.text = `祝福值${blessing}/${FULL}`;
    this.rewardIcon.data = this.blessing;
    if (isDue) {
      this.addChildAt(this.glow, this.getChildIndex(this.rewardIcon));
      this.glow.play();
    } else {
      this.glow.stop();
      this.glow.removeSelf();
    }
    this.showPrices(freeDraws > 0);
  }

  /**
   * A free draw touches only the single button, which then loses its price and gets the light; ten
   * draws show their price either way.
   */
  private showPrices(isFree: boolean): void {
    const [itemId, count] = this.cost;
    const held = getPropCountById(itemId);
    this.oneBtn.label = isFree ? "免 费" : "转一次";
    this.onePropBox.visible = !isFree;
    if (isFree) {
      this.oneBtn.addChild(this.buttonLight);
      this.buttonLight.play();
    } else {
      this.buttonLight.stop();
      this.buttonLight.removeSelf();
    }
    this.onePropImg.skin = this.tenPropImg.skin = getIconById(itemId, true);
    for (const [text, times] of [
      [this.onePropTxt, 1],
      [this.tenPropTxt, TEN],
    ] as const) {
      text.text = `${held}/${times * count}`;
      text.color = held >= times * count ? COLOR_GREEN : COLOR_RED;
    }
  }

  private showWins(): void {
    // Reversed in a copy, since reverse works in place and would turn the model's own list round
    // at every call.
    const wins = [...FactionModel.instance.turnList].reverse();
    if (wins.length === 0) return;
    this.severPanel.texts = wins.map(([name, itemId, count]) => {
      const item = formatHtmlStrByColor(getColorById(itemId), `[${getNameById(itemId)}*${count}]`);
      // The text is HTML, so the player's name is escaped; otherwise an angle bracket in it would
      // be read as markup.
      return `天赐鸿福,${formatHtmlStrByColor("#ffd592", escapeHtml(name))}获得了${item}`;
    });
  }
}
