/*
 * Queues items and plays them in strips of up to four across the lower part of the screen, one
 * strip at a time. Adding starts play only when nothing is running; otherwise the end of the
 * running strip calls play again, which takes the next four or stops on an empty queue. The strip
 * and its slots are shared by all rounds, so they are emptied after each.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { Sprite } from "../../engine/display/Sprite";
import { Tween } from "../../engine/time/Tween";
import { Image } from "../../engine/ui/Image";
import { BaseItem } from "../item/BaseItem";
import { LayerManager } from "../layer/LayerManager";
import type { ItemRecord } from "../player/messages";

const MOST = 4;
const WIDTH = 600;
const HEIGHT = 140;
const STEP = 110;
const FLY_MS = 200;
const HOLD_MS = 400;

/** A strip with up to four items that flies in on the left and out on the right. */
export class ItemNoticeManager {
  private readonly strip = new Sprite();
  private readonly queue: ItemRecord[] = [];
  private readonly slots: BaseItem[] = [];
  private isPlaying = false;

  constructor() {
    this.strip.mouseEnabled = false;
    const ground = new Image();
    ground.skin = "common/dt_tishi_2.png";
    ground.sizeGrid = "28,22,26,24";
    ground.size(WIDTH, HEIGHT);
    this.strip.addChild(ground);
  }

  addItem(item: ItemRecord): void {
    this.addItems([item]);
  }

  addItems(items: readonly ItemRecord[]): void {
    this.queue.push(...items);
    if (!this.isPlaying) this.play();
  }

  private play(): void {
    const items = this.queue.splice(0, MOST);
    this.isPlaying = items.length > 0;
    if (!this.isPlaying) return;
    // Centres the row of slots on the strip: four items start at (610 - 440) / 2 = 85, a single
    // one at 250.
    const left = (WIDTH + 10 - items.length * STEP) >> 1;
    for (const [i, item] of items.entries()) {
      const slot = (this.slots[i] ??= BaseItem.create());
      slot.data = item;
      this.strip.addChild(slot.pos(left + i * STEP, 32));
    }
    const { viewWidth, viewHeight } = CommonConfig;
    this.strip.pos(-WIDTH, viewHeight - 250);
    LayerManager.instance.addToNoticeLayer(this.strip);
    // This second half is built first so that the flight in can chain to it. A round takes 200 ms
    // in, 400 ms of rest and 200 ms out.
    const away = new Tween(this.strip)
      .to({ x: viewWidth }, FLY_MS)
      .delay(HOLD_MS)
      .onComplete(() => {
        this.strip.removeSelf();
        // Slots are taken off too, as the next round may need fewer and would otherwise show old
        // ones.
        for (const slot of this.slots) {
          slot.data = null;
          slot.removeSelf();
        }
        this.play();
      });
    new Tween(this.strip)
      .to({ x: viewWidth / 2 - WIDTH / 2 }, FLY_MS)
      .chain(away)
      .start();
  }
}
