/*
 * Floats gained items upwards, one line at a time. Opening moves the gains that wait in the
 * manager into a local queue, and a timer takes one from it every 300 ms. A line rises, then
 * fades, and returns to a pool for reuse. The panel closes once the queue is empty and no line is
 * moving.
 */
import { layout } from "../../engine/layout/layout";
import { Tween, TweenGroup } from "../../engine/time/Tween";
import { BaseView } from "../core/BaseView";
import type { ItemRecord } from "../player/messages";
import { DropNoticeManager } from "./DropNoticeManager";
import { DropNoticePanel } from "./DropNoticePanel";

const HEIGHT = 42;
/**
 * At a steady pace a line climbs about 47 in this time, just more than its height of 42, so the
 * next one has room.
 */
const NEXT_MS = 300;
const RISE = 110;
const RISE_MS = 700;
const FADE = 70;
const FADE_MS = 300;
const FADED = 0.6;
const NOTICE_LAYER = 5;

/** Gains that the player need not look at: one line after the other floats up above the bottom of the screen. */
export class BottomGainPanel extends layout(
  BaseView,
  { width: 400, height: HEIGHT, centerX: 0, bottom: 360, mouseEnabled: false },
  [],
) {
  private readonly waiting: ItemRecord[] = [];
  private readonly spare: DropNoticePanel[] = [];
  private readonly floating = new TweenGroup();
  private newest: DropNoticePanel | null = null;

  protected override initialize(): void {
    super.initialize();
    this.layer = NOTICE_LAYER;
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
  }

  protected override setOpenParam(): void {
    this.waiting.push(...DropNoticeManager.instance.getDropRewardsBottom());
  }

  protected override addListeners(): void {
    super.addListeners();
    this.timerLoop(NEXT_MS, this, this.showNext);
    this.showNext();
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showNext);
    // Stopped tweens no longer return their lines, so the loop below does it; removing a child
    // shifts the others, which is why it takes index 0 each time.
    this.floating.removeAll();
    for (let line = this.getChildAt(0); line; line = this.getChildAt(0)) {
      line.removeSelf();
      if (line instanceof DropNoticePanel) this.spare.push(line);
    }
    super.removeListeners();
  }

  private showNext(): void {
    // On slow devices the last line may still be in the way.
    if (this.newest?.parent && this.newest.y > -HEIGHT) return;
    const item = this.waiting.shift();
    if (item) this.float(item);
    else if (!this.floating.isPlaying) this.close();
  }

  private float(item: ItemRecord): void {
    const line = this.spare.pop() ?? new DropNoticePanel();
    line.setItem(item);
    // A pooled line comes back faded and moved up, so both are reset.
    line.pos(0, 0).alpha = 1;
    this.newest = this.addChild(line);
    // Targets are absolute: the rise ends at -110 and the fade at -180. The chain starts the fade,
    // so just the rise is started by hand.
    const fade = new Tween(line, this.floating).to({ y: -RISE - FADE, alpha: FADED }, FADE_MS).onComplete(() => {
      line.removeSelf();
      this.spare.push(line);
    });
    new Tween(line, this.floating).to({ y: -RISE }, RISE_MS).chain(fade).start();
  }

  protected override onDestroy(): void {
    // Pooled lines have no parent, so destroying the panel's children wouldn't reach them.
    for (const line of this.spare) line.destroy();
    super.onDestroy();
  }
}
