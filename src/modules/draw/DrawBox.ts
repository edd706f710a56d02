/*
 * Shows the rewards of a draw as cards that lie on their face and turn one by one by a timer.
 * setOpenParam lays out the cards and starts the timer, turnNext calls itself until the last card,
 * and ended reveals the buttons and releases the gains to the bag. A tap on the background or
 * closing early cuts this short. The visibility of drawNext doubles as the mark that the draw has
 * ended, and showAll and onClosed rely on it.
 */
import { GlobalData } from "../../base/GlobalData";
import { delayedPutInBag, showWon } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { DrawCard } from "./DrawCard";
import { DrawModel } from "./DrawModel";
import type { Reward } from "./messages";
import { DrawCardBoxUI } from "./ui/DrawCardBoxUI";

const A_LINE = 5;
const [STEP_X, STEP_Y] = [140, 200];
const FIRST_MS = 250;
const NEXT_MS = 130;
const GOOD_LUCK = 3;
const [ENOUGH, SHORT] = ["#2be45e", "#ef432c"];

/** Only draws for partners have luck that counts. */
export type DrawBoxParam = readonly [rewards: readonly Reward[], again: () => void, hasLuck: boolean];

/** The cards of a draw, which turn one after the other; a tap turns them all. */
export class DrawBox extends DrawCardBoxUI {
  /**
   * Owned by this box, which destroys them when new rewards arrive.
   */
  private readonly cards: DrawCard[] = [];
  private again: (() => void) | null = null;
  private hasLuck = false;
  private rewards: readonly Reward[] = [];
  /**
   * Index of the card that turns next.
   */
  private turned = 0;

  protected override initialize(): void {
    super.initialize();
    this.againBtn.on("click", this, () => this.again?.());
    this.desBtn.on("click", this, this.close);
    this.bgImg.on("click", this, this.showAll);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.showCost);
  }

  /**
   * Also starts a further draw, so it must undo what the last one left: cards, counter, buttons
   * and a timer that may still run.
   */
  protected override setOpenParam(param: DrawBoxParam | null): void {
    if (!param) return;
    const [rewards, again, hasLuck] = param;
    this.again = again;
    this.hasLuck = hasLuck;
    this.rewards = rewards;
    // splice(0) empties the array while handing out the old cards, so no destroyed card stays in
    // it.
    for (const card of this.cards.splice(0)) card.destroy();
    const lines = Math.ceil(rewards.length / A_LINE);
    for (const [i, reward] of rewards.entries()) {
      const card = DrawCard.create();
      // The block is centred by its first line. Ten rewards give 5 in a line and 2 lines, so 700
      // by 400; a single one gives 140 by 200. A shorter last line starts at the left like the
      // first.
      const inLine = Math.min(A_LINE, rewards.length);
      const left = (this.cardsBox.width - inLine * STEP_X) / 2;
      const top = (this.cardsBox.height - lines * STEP_Y) / 2;
      card.pos(left + (i % A_LINE) * STEP_X, top + Math.floor(i / A_LINE) * STEP_Y);
      card.data = reward;
      card.hide();
      this.cards.push(this.cardsBox.addChild(card));
    }
    this.turned = 0;
    this.drawNext.visible = false;
    // Without this a pending turn of the previous draw would run beside the new one.
    this.clearTimer(this, this.turnNext);
    this.timerOnce(FIRST_MS, this, this.turnNext);
  }

  /**
   * Closing before the end has to do what ended would have done, or the gains would stay held
   * back. The player has not seen the cards then, so they are shown to him another way.
   */
  override onClosed(type?: string): void {
    this.clearTimer(this, this.turnNext);
    if (!this.drawNext.visible) {
      delayedPutInBag();
      showWon(this.rewards);
    }
    super.onClosed(type);
  }

  /**
   * Ten cards turn at 250 ms, 380 ms and so on up to 250 + 9 * 130 = 1420 ms. With no rewards the
   * optional call does nothing and the draw ends at once.
   */
  private turnNext(): void {
    this.cards[this.turned++]?.show(true);
    if (this.turned >= this.cards.length) this.ended();
    else this.timerOnce(NEXT_MS, this, this.turnNext);
  }

  private showAll(): void {
    // A tap after the end must not run ended a second time.
    if (this.drawNext.visible) return;
    this.clearTimer(this, this.turnNext);
    // Cards that are already open ignore this, and one that is half turned is opened at once.
    for (const card of this.cards) card.show(false);
    this.ended();
  }

  /** Only now the gains are in the bag for the player, too. */
  private ended(): void {
    const luck = DrawModel.instance.getNum(GOOD_LUCK);
    // More than one card counts as a draw of ten.
    const isTen = this.cards.length > 1;
    this.drawNext.visible = true;
    this.luckNum.text = this.hasLuck && isTen && luck >= 0 ? `欧气值${luck}` : "";
    this.againBtn.label = isTen ? "再抽十次" : "再抽一次";
    this.showCost();
    delayedPutInBag();
  }

  /**
   * The price depends on the number of cards shown, as the button repeats the same draw. It also
   * runs on each bag change, so the colour follows what the player holds.
   */
  private showCost(): void {
    const [itemId, need] = DrawModel.instance.costOf(this.cards.length);
    const held = getPropCountById(itemId);
    this.itemIcon.skin = getIconById(itemId, true);
    this.itemNum.text = `${held}/${need}`;
    this.itemNum.color = held >= need ? ENOUGH : SHORT;
  }
}
