import type { GameSignal } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { Easing, Tween, TweenGroup } from "../../engine/time/Tween";
import type { ItemRender } from "../core/ItemRender";

const HALF_MS = 300;
const BEYOND = 70;

/** Sends a row whose reward has been claimed out on the right and back in from the left; then the list refreshes. */
export class ItemRenderNoticeManager {
  private static _instance: ItemRenderNoticeManager | null = null;

  static get instance(): ItemRenderNoticeManager {
    ItemRenderNoticeManager._instance ??= new ItemRenderNoticeManager();
    return ItemRenderNoticeManager._instance;
  }

  /** The row whose claim waits for its reply. */
  index: number | null = null;
  private group: TweenGroup | null = null;
  /** Puts the row back that is on its way. */
  private putBack: (() => void) | null = null;

  get isPlaying(): boolean {
    return this.group?.isPlaying ?? false;
  }

  /** Sends the claimed row of a list on its way, if there is one. Until it is back the list must not be filled. */
  holds(rows: readonly ItemRender[], eventType: GameSignal): boolean {
    if (this.isPlaying) return true;
    const claimed = this.index === null ? undefined : rows[this.index];
    if (claimed) this.addNotice(claimed, eventType);
    return claimed !== undefined;
  }

  /** Plays the row and then raises the event, at which the panel fills its list again. */
  addNotice(row: ItemRender, eventType: GameSignal): void {
    const start = row.x;
    const end = start + row.width + BEYOND;
    const group = new TweenGroup();
    this.group = group;
    this.putBack = (): void => {
      row.x = start;
      row.alpha = 1;
    };
    const back = new Tween(row, group)
      .to({ x: start, alpha: 1 }, HALF_MS)
      .easing(Easing.Circular.InOut)
      .onComplete(() => {
        this.index = null;
        this.group = this.putBack = null;
        GlobalData.dispatcher.event(eventType);
      });
    new Tween(row, group)
      .to({ x: end, alpha: 0.5 }, HALF_MS)
      .onComplete(() => {
        row.x = BEYOND - end;
        back.start();
      })
      .start();
  }

  stop(): void {
    this.index = null;
    this.group?.removeAll();
    this.putBack?.();
    this.group = this.putBack = null;
  }
}
