/*
 * Turns clicks on two buttons into short glides of a list's scroller, one back and one forward,
 * between addListeners and removeListeners.
 */
import type { Sprite } from "../../engine/display/Sprite";
import type { CustomList } from "./CustomList";

const GLIDE_MS = 200;

/** Two buttons that move a list by a page. */
export class ListWithArrowCtrl {
  /** Pixels for each tap. */
  scrollDis = 100;

  constructor(
    private readonly list: Pick<CustomList, "scroller">,
    private readonly prevBtn: Sprite,
    private readonly nextBtn: Sprite,
  ) {}

  addListeners(): void {
    this.prevBtn.on("click", this, this.move, [-1]);
    this.nextBtn.on("click", this, this.move, [1]);
  }

  removeListeners(): void {
    this.prevBtn.off("click", this, this.move);
    this.nextBtn.off("click", this, this.move);
  }

  private move(direction: number): void {
    const { scroller } = this.list;
    // With the default distance, a scroller at 250 glides to 350 or to 150; no limit is applied
    // here.
    scroller.glideTo(scroller.value + direction * this.scrollDis, GLIDE_MS);
  }
}
