import type { Sprite } from "../../engine/display/Sprite";
import { type Ease, Easing, Tween, TweenGroup } from "../../engine/time/Tween";

type Look = Partial<Record<"alpha" | "scaleX" | "scaleY" | "pivotY", number>>;

/** Lets the parts of a result come one after another, and all at once for who can't wait. */
export class Entrance {
  private readonly group = new TweenGroup();
  private readonly ends: (readonly [node: Sprite, look: Look])[] = [];
  /** When the next part comes, in ms from now. */
  private at = 0;

  get isOver(): boolean {
    return !this.group.isPlaying;
  }

  pause(ms: number): this {
    this.at += ms;
    return this;
  }

  /** From a look to the one that the node has now. The next part doesn't wait for its end. */
  bring(node: Sprite, from: Look, ms: number, ease: Ease = Easing.Quadratic.Out): this {
    const end = Object.fromEntries(Object.keys(from).map((key) => [key, node[key as keyof Look]])) as Look;
    Object.assign(node, from);
    this.ends.push([node, end]);
    new Tween<Sprite>(node, this.group).to(end, ms).delay(this.at).easing(ease).start();
    return this;
  }

  finish(): void {
    this.group.removeAll();
    for (const [node, end] of this.ends.splice(0)) if (!node.destroyed) Object.assign(node, end);
    this.at = 0;
  }
}
