/*
 * Stacks a head, a scrolling middle and a bottom into one tip and fits the tip's height to them.
 * Subclasses fill their parts and set visible first, then call show, which measures and places
 * everything anew.
 */
import type { Sprite } from "../../engine/display/Sprite";
import { ItemTipUI } from "./ui/ItemTipUI";

const MOST_HEIGHT = 1016;
const ABOVE_MIDDLE = 16;
const BELOW = 14;
const HINT = 24;

/** The base of all item tips: as high as its parts, which scroll when there are too many. */
export class ItemTip extends ItemTipUI {
  protected override initialize(): void {
    super.initialize();
    this.goMiddle.vScrollBar.elasticDistance = 0;
    this.goMiddle.vScrollBar.elasticBackTime = 0.00001;
  }

  /** Stacks the visible parts. */
  protected show(top: Sprite, middle: readonly Sprite[], bottom: readonly Sprite[] = []): void {
    this.goTop.removeChildren();
    this.goTop.addChild(top);
    this.conMiddle.removeChildren();
    this.conMiddle.addChildren(...middle.filter((part) => part.visible));
    // The first child of the bottom stays, so the bottom counts as empty with one child.
    this.goBottom.removeChildren(1);
    this.goBottom.addChildren(...bottom.filter((part) => part.visible));
    this.goBottom.visible = this.goBottom.numChildren > 1;
    const middleTop = top.height + ABOVE_MIDDLE;
    const bottomHeight = this.goBottom.visible ? this.goBottom.height : 0;
    this.goMiddle.y = middleTop;
    // With a head of 200 and a bottom of 100 the middle gets at most 1016 - 216 - 100 - 14 = 686;
    // more scrolls.
    this.goMiddle.height = Math.min(this.conMiddle.height, MOST_HEIGHT - middleTop - bottomHeight - BELOW);
    this.goMiddle.scrollTo(0, 0);
    this.goBottom.y = middleTop + this.goMiddle.height;
    this.height = this.goBottom.y + bottomHeight + BELOW;
    this.hintTxt.y = this.height + HINT;
  }
}
