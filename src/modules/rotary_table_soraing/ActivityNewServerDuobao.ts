/*
 * Shows ten prizes in bubbles that rise and sink for as long as the panel is open. The bubbles are
 * created once and filled by showPrizes; their tweens are started on each opening and stopped on
 * closing. There is no show for a draw, so the base panel tells the gains at once.
 */
import { Tween } from "../../engine/time/Tween";
import { getItemQualityById } from "../common/items";
import type { WheelPrize } from "../config/DuobaoWeightCfg";
import { RotaryPanel } from "./RotaryPanel";
import { BubbleUI } from "./ui/BubbleUI";
import { soaringWheel } from "./wheels";

/**
 * Turns an item's quality into the ending of a bubble's skin: 5 gives img_qipao_sssr, and a
 * quality not listed gives img_qipao_r.
 */
const GRADES: Readonly<Record<number, string>> = { 3: "sr", 4: "ssr", 5: "sssr", 6: "ur", 7: "sp" };
const RISE = 5;
const RISE_MS = 1000;
const PLACES = [
  [60, 20],
  [210, 0],
  [370, 0],
  [520, 20],
  [20, 200],
  [190, 220],
  [390, 220],
  [560, 200],
  [130, 410],
  [450, 410],
] as const;

/** Ten prizes that float in bubbles. */
export class ActivityNewServerDuobao extends RotaryPanel {
  private readonly bubbles: BubbleUI[] = [];
  private readonly floats: Tween[] = [];

  protected get wheel() {
    return soaringWheel();
  }

  protected readonly title = "新服夺宝";

  protected override initialize(): void {
    super.initialize();
    this.bgImg.skin = "rotary/bg_liaoyangyuan.png";
    for (const [x, y] of PLACES) {
      const bubble = BubbleUI.create();
      bubble.pos(x, y);
      this.bubbles.push(this.prizesBox.addChild(bubble));
    }
  }

  override onOpened(): void {
    super.onOpened();
    for (const [i, bubble] of this.bubbles.entries()) {
      const y = PLACES[i]?.[1] ?? 0;
      // A tween stopped halfway leaves the bubble off its place, so each opening begins from the
      // listed height; one at 200 then floats between 200 and 195.
      bubble.y = y;
      // The random delay of up to a second keeps the bubbles from moving in step.
      const float = new Tween(bubble)
        .to({ y: y - RISE }, RISE_MS)
        .delay(Math.random() * RISE_MS)
        .yoyo(true)
        .repeat(Number.POSITIVE_INFINITY)
        .start();
      this.floats.push(float);
    }
  }

  protected override onCloseed(): void {
    // These tweens repeat without end, so they have to be stopped here. The splice also empties
    // the list for the next opening.
    for (const float of this.floats.splice(0)) float.stop();
    super.onCloseed();
  }

  protected showPrizes(prizes: readonly WheelPrize[]): void {
    for (const [i, bubble] of this.bubbles.entries()) {
      const prize = prizes[i];
      bubble.visible = prize !== undefined;
      if (!prize) continue;
      bubble.bubbleImg.skin = `liaoyangyuan/img_qipao_${GRADES[getItemQualityById(prize.itemId)] ?? "r"}.png`;
      bubble.item.dataSource = [prize.itemId, prize.count, 0, null];
    }
  }

  protected play(ended: () => void): void {
    // Nothing to wait for, but the callback is still due: without it the draw would stay open.
    ended();
  }
}
