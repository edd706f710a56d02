/*
 * Reads a badge string, finds each entry's row in item_display and puts the fitting node into a
 * corner of the slot. show clears first, adds the badges and leaves arrange to stack them a little
 * later. Pictures move between used and spare, so a slot that changes its item often makes few new
 * ones. The rebirth number and the number with its picture exist once per slot.
 */
import type { Node } from "../../engine/display/Node";
import type { Sprite } from "../../engine/display/Sprite";
import { FontClip } from "../../engine/text/FontClip";
import type { Box } from "../../engine/ui/Box";
import { HBox } from "../../engine/ui/HBox";
import { Image } from "../../engine/ui/Image";
import { DataCfg } from "../config/DataCfg";

const PICTURE = 1;
const REBIRTH = 2;
const NUMBER = 3;
const LAYOUT_DELAY_MS = 50;

export interface NumImgComp {
  readonly box: HBox;
  readonly number: FontClip;
  readonly picture: Image;
}

/** The badges in the corners of one item slot; what was shown once is kept for the next item. */
export class ItemBadges {
  private readonly used: Image[] = [];
  /**
   * Detached pictures without a skin, waiting to be taken again by make.
   */
  private readonly spare: Image[] = [];
  private rebirth: FontClip | null = null;
  private numImg: NumImgComp | null = null;

  /** The corners by their number in the table. */
  constructor(
    private readonly slot: Sprite,
    private readonly corners: Readonly<Record<number, Box>>,
  ) {}

  /** Shows "id|value" entries joined by "#". */
  show(badges: string): void {
    this.clear();
    for (const entry of badges.split("#")) {
      // "2|3" gives id 2 and value 3. A missing or unreadable part becomes 0, and an entry with id
      // 0 is skipped.
      const [id = 0, value = 0] = entry.split("|").map((part) => Number.parseInt(part, 10) || 0);
      const row = id > 0 ? DataCfg.getCfgById("item_display", id) : null;
      const corner = row && this.corners[row.pos];
      // Covers both an id that the table doesn't know and a position for which the slot has no
      // corner.
      if (!corner) continue;
      const badge = this.make(row.type, row.skin, value);
      if (!badge) continue;
      // The offsets in the table are meant for an unscaled slot: 10 becomes 5 at scale 0.5.
      badge.pos(row.offsetX * this.slot.scaleX, row.offsetY * this.slot.scaleY);
      corner.addChild(badge);
      this.slot.timerOnce(LAYOUT_DELAY_MS, this, this.arrange);
    }
  }

  clear(): void {
    // A waiting arrange must not run over the badges of the next item, since it shifts whatever
    // stands in the corners.
    this.slot.clearTimer(this, this.arrange);
    for (const image of this.used) {
      image.removeSelf();
      image.skin = "";
    }
    // splice empties used in the same step, so no picture is ever in both lists.
    this.spare.push(...this.used.splice(0));
    this.rebirth?.removeSelf();
    this.numImg?.box.removeSelf();
    for (const corner of Object.values(this.corners)) corner.size(0, 0);
  }

  /** The number with its picture, made at first use. */
  getNumImgComp(): NumImgComp {
    if (!this.numImg) {
      const box = new HBox();
      const number = new FontClip();
      number.skin = "item/num_pin_shuzi.png";
      number.sheet = "0123456789";
      const picture = new Image();
      box.align = "middle";
      box.addChildren(number, picture);
      this.numImg = { box, number, picture };
    }
    return this.numImg;
  }

  destroy(): void {
    // Moves the pictures in use to spare, so the list below holds all of them. Number and picture
    // go with their box.
    this.clear();
    const all: (Node | undefined | null)[] = [...this.spare.splice(0), this.rebirth, this.numImg?.box];
    for (const badge of all) badge?.destroy();
  }

  private make(type: number, skin: string, value: number): Sprite | null {
    switch (type) {
      case PICTURE: {
        const image = this.spare.pop() ?? new Image();
        image.skin = skin;
        this.used.push(image);
        return image;
      }
      case REBIRTH: {
        // One node serves every entry of this type, so with two in a string the later one wins.
        this.rebirth ??= new FontClip();
        this.rebirth.skin = "item/num_zhuansheng.png";
        this.rebirth.sheet = "0123456789z";
        // The sheet has a glyph for "z" after the digits, so 3 is drawn as "3z".
        this.rebirth.value = `${value}z`;
        return this.rebirth;
      }
      case NUMBER: {
        const { box, number, picture } = this.getNumImgComp();
        number.value = value;
        picture.skin = skin;
        return box;
      }
      default:
        return null;
    }
  }

  /** The badges of a corner stand below each other, when their pictures are there. */
  private arrange(): void {
    for (const corner of Object.values(this.corners)) {
      let y = 0;
      for (let i = 0; i < corner.numChildren; i++) {
        const badge = corner.getChildAt(i) as Sprite;
        // Adds to the offset set by show instead of replacing it. With heights 20 and 30, the
        // first badge stays, the second moves down by 20 and a third by 50. A second run would
        // shift them again.
        badge.y += y;
        y += badge.displayHeight;
      }
      corner.size(Number.NaN, Number.NaN);
    }
  }
}
