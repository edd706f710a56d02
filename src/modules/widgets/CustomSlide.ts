/*
 * Ties the y of a content node to a Scroller on its container. The constructor leaves dragging
 * off, so initState has to run once the height is known, and again when it changes.
 */
import type { Sprite } from "../../engine/display/Sprite";
import { Scroller } from "../../engine/ui/Scroller";

/** Scrolls a node up and down inside a container that is smaller. */
export class CustomSlide {
  private readonly scroller: Scroller;

  constructor(
    private readonly container: Sprite,
    private readonly content: Sprite,
  ) {
    this.scroller = new Scroller(container, "y");
    this.scroller.elasticDistance = 0;
    this.scroller.on("change", this, this.follow);
    this.removeListeners();
  }

  /** Content that fits stands in the middle and stays there. */
  initState(height = this.content.height): void {
    const room = this.container.height;
    this.scroller.max = height - room;
    if (height < room) {
      this.removeListeners();
      // Content of 300 in a room of 400 stands at 50.
      this.content.y = (room - height) / 2;
    } else {
      this.addListeners();
      // Needed even when the scroller's value, and so its "change", stays the same: the content
      // may still stand in the middle.
      this.follow();
    }
  }

  scroll(offset: number): void {
    this.scroller.value += offset;
  }

  addListeners(): void {
    this.scroller.draggable = true;
  }

  removeListeners(): void {
    this.scroller.draggable = false;
  }

  destroy(): void {
    this.scroller.destroy();
  }

  private follow(): void {
    this.content.y = -this.scroller.value;
  }
}
