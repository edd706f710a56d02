import { Tween } from "../../engine/time/Tween";
import type { Component } from "../../engine/ui/Component";

/** How long the main screen's corners take to come and go. */
export const PANEL_TWEEN_MS = 300;

/** Brings a panel in from an edge of the screen and takes it back there. */
export class SideSlide {
  private tween: Tween<Component> | null = null;
  private isLeaving = false;

  constructor(
    private readonly panel: Component,
    private readonly away: number,
    private readonly edge: "left" | "right" = "left",
  ) {}

  in(then?: () => void): void {
    this.panel[this.edge] = this.away;
    this.run(0, then);
  }

  out(then: () => void): void {
    this.run(this.away, then);
    this.isLeaving = true;
  }

  /** A panel that is opened again while it leaves stays. */
  back(): void {
    if (this.isLeaving) this.run(0);
  }

  stop(): void {
    this.tween?.stop();
    this.tween = null;
    this.isLeaving = false;
  }

  private run(place: number, then?: () => void): void {
    this.stop();
    this.tween = new Tween<Component>(this.panel)
      .to({ [this.edge]: place }, PANEL_TWEEN_MS)
      .onComplete(then ?? null)
      .start();
  }
}
