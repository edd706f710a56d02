import { Easing, Tween } from "../../engine/time/Tween";
import type { Component } from "../../engine/ui/Component";
import { leftTopState } from "./leftTopState";

const MOVE_MS = 100;

/** Lets a corner of the main screen come and go with the buttons at the upper left. */
export class FollowLeftTop {
  isWanted = true;
  private tween: Tween<Component> | null = null;

  constructor(
    private readonly panel: Component,
    private readonly edge: "top" | "bottom",
    private readonly rest: () => number,
    private readonly away: () => number,
    /** Shows or hides the panel, as it is wanted or not. */
    private readonly changed: () => void,
  ) {}

  readonly follow = (areShown: boolean): void => {
    this.tween?.stop();
    if (areShown) this.want(true);
    this.tween = new Tween<Component>(this.panel)
      .to({ [this.edge]: areShown ? this.rest() : this.away(), alpha: areShown ? 1 : 0 }, MOVE_MS)
      .easing(Easing.Circular.InOut)
      .onComplete(() => this.want(leftTopState.isShowAll))
      .start();
  };

  stop(): void {
    this.tween?.stop();
  }

  private want(isWanted: boolean): void {
    this.isWanted = isWanted;
    this.changed();
  }
}
