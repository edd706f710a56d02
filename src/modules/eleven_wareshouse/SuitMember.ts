/*
 * Draws one member of a suit from a ready-made `Piece`, without asking any model. Stars owned
 * against stars needed decide the text, the colour and what the button offers.
 */
import { COLOR_RED } from "../common/colours";
import { getIconById } from "../common/items";
import { getIconQualityBG } from "../common/qualityPictures";
import { SuitMemberUI } from "./ui/SuitMemberUI";

export interface Piece {
  readonly itemId: number;
  readonly quality: number;
  /** 0 while the player doesn't have it. */
  readonly star: number;
  readonly needed: number;
  readonly isLit: boolean;
  /** Whether a way leads to it. */
  readonly hasWay: boolean;
}

export class SuitMember extends SuitMemberUI {
  show({ itemId, quality, star, needed, isLit, hasWay }: Piece): void {
    const isReached = star > 0 && star >= needed;
    this.itembgImg.skin = getIconQualityBG(quality);
    this.icon.skin = getIconById(itemId, false);
    this.maskImg.visible = star === 0;
    this.fontJie.text = isReached ? `${star}星` : `${star}/${needed}星`;
    this.fontJie.color = isReached ? "#ffffff" : COLOR_RED;
    this.jumpTxt.visible = isLit;
    this.jumpBox.visible = !isLit && (isReached || hasWay);
    // With 3 stars needed, 0 offers to get the member, 2 to raise its stars and 3 to light it.
    // Once lit, the box with the button is hidden.
    this.jumpImg.label = isReached ? "点亮" : star > 0 ? "升星" : "获取";
    this.activeRP.visible = isReached && !isLit;
  }
}
