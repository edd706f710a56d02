/*
 * Lays the rewards out as a grid of cards, fits the window around that grid and runs a clock of
 * one tick a second. A tap on a card and the button both end in `turn`, which passes over cards
 * that are turned already. The button turns whatever is still face down, and closes the window
 * once nothing is. The clock takes the same path as the button, so an idle player waits one round
 * for the cards and another for the closing.
 */
import { SceneUtil } from "../../game/scene/SceneUtil";
import { formatItemData } from "../common/items";
import type { Ending } from "../dungeon/messages";
import { resultMs } from "./resultMs";
import type { SkyEyeCard } from "./SkyEyeCard";
import { SkyEyeCardsUI } from "./ui/SkyEyeCardsUI";

const MOST_PER_ROW = 4;
const [WIDTH, HEIGHT] = [150, 204];
const STEP_MS = 90;
const ABOVE_BUTTON = 24;
const BELOW_BUTTON = 130;
const SECOND = 1000;

/** What the sky eye has seen to: the player turns the cards one by one, or all at once. */
export class SkyEyeCards extends SkyEyeCardsUI {
  private waitSeconds = 0;
  private seconds = 0;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    this.list.selectEnable = true;
    // The slice holds one card, or none for an index outside the list, so `turn` needs no check of
    // its own.
    this.list.selectHandler = (index) => this.turn(this.cards.slice(index, index + 1));
    this.turnBtn.on("click", this, this.goOn);
  }

  protected override setOpenParam(param: readonly [Ending[1]] | null): void {
    const rewards = formatItemData(param?.[0] ?? []);
    const rows = Math.ceil(rewards.length / MOST_PER_ROW);
    // Spreads the cards evenly: 5 rewards need ceil(5 / 4) = 2 rows and then ceil(5 / 2) = 3
    // columns, not a row of 4 and a single card.
    const columns = Math.ceil(rewards.length / rows);
    const { list } = this;
    list.repeatX = columns;
    // No gap follows the last column or row, so one spacing is taken off each way.
    list.size(columns * (WIDTH + list.spaceX) - list.spaceX, rows * (HEIGHT + list.spaceY) - list.spaceY);
    list.x = Math.round((this.width - list.width) / 2);
    list.array = rewards;
    this.turnBtn.y = list.y + list.height + ABOVE_BUTTON;
    this.height = this.groundImg.height = this.turnBtn.y + BELOW_BUTTON;
    this.seconds = this.waitSeconds = Math.round(resultMs(SceneUtil.currScene) / SECOND);
    this.showWay();
    this.timerLoop(SECOND, this, this.count);
  }

  override onClosed(type?: string): void {
    this.clearTimer(this, this.count);
    super.onClosed(type);
  }

  private get cards(): SkyEyeCard[] {
    return this.list.array.map((_, i) => this.list.getCell(i) as SkyEyeCard);
  }

  private get faceDown(): SkyEyeCard[] {
    return this.cards.filter(({ isTurned }) => !isTurned);
  }

  private turn(cards: readonly SkyEyeCard[]): void {
    for (const [i, card] of cards.entries()) if (!card.isTurned) card.turn(i * STEP_MS);
    this.showWay();
  }

  /** First all cards, then the way out; the same happens by itself to who doesn't tap. */
  private goOn(): void {
    if (this.faceDown.length > 0) this.turn(this.faceDown);
    else this.close();
  }

  private count(): void {
    if (--this.seconds <= 0) {
      // Refilled before acting, so the round after the turning has its full time.
      this.seconds = this.waitSeconds;
      this.goOn();
    }
    this.showWay();
  }

  private showWay(): void {
    this.turnBtn.label = `${this.faceDown.length > 0 ? "全部翻开" : "确定"}(${this.seconds})`;
  }
}
