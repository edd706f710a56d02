/*
 * Draws a companion's card from a plain CardVO. A feature builds the value with GetItemVO and
 * hands it to setData, which fills the pictures, the name and the row of stars. Star images are
 * made when first needed and reused as the card is given other data. Selection is shown apart from
 * the data, by setSelected.
 */
import { Image } from "../../engine/ui/Image";
import { centerChainArr } from "../common/arrange";
import { getIconBGByQuality, getIconGradeByQuality } from "../common/qualityPictures";
import { CardItemUI } from "./ui/CardItemUI";

/** What a card shows. */
export interface CardVO<D = unknown> {
  readonly quality: number;
  readonly star: number;
  readonly icon: string;
  readonly gray: boolean;
  /** Lays a dark veil over the card. */
  readonly mask: boolean;
  /** The table row behind the card. */
  readonly data: D;
  readonly showDot: boolean;
  readonly name: string;
  /** Whose card it is: a word of the feature. */
  readonly dataType: string;
}

/**
 * A higher star count is drawn as six.
 */
const MOST_STARS = 6;
const STAR = 22;

/** The card of a partner, a pet or another companion. */
export class CardItem extends CardItemUI {
  /**
   * Grows up to MOST_STARS and never shrinks; stars that aren't needed are hidden.
   */
  private readonly stars: Image[] = [];

  /**
   * The last three may be left out: no dot, no name and no word for the owner.
   */
  static GetItemVO<D>(
    quality: number,
    star: number,
    icon: string,
    gray: boolean,
    mask: boolean,
    data: D,
    showDot = false,
    name = "",
    dataType = "",
  ): CardVO<D> {
    return { quality, star, icon, gray, mask, data, showDot, name, dataType };
  }

  /**
   * Null is passed on to the base class, but the pictures keep what they showed before.
   */
  override setData(card: CardVO | null): void {
    super.setData(card);
    if (!card) return;
    this.qualityImg.skin = getIconBGByQuality(card.quality);
    this.gradeImg.skin = getIconGradeByQuality(card.quality);
    this.iconImg.skin = card.icon;
    // The quality ground and the icon turn gray; the grade picture keeps its colour.
    this.qualityImg.gray = this.iconImg.gray = card.gray;
    this.maskImg.visible = card.mask;
    this.dotImg.visible = card.showDot;
    this.nameTxt.text = card.name;
    this.showStars(card.star);
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.selectImg.visible = value;
  }

  /**
   * Brings the pool of stars to the count. Going from 3 stars to 5 makes two more images; going on
   * to 2 hides three of the five. With none, the ground behind them is hidden as well.
   */
  private showStars(count: number): void {
    const shown = Math.min(MOST_STARS, count);
    this.starBG.visible = shown > 0;
    while (this.stars.length < shown) {
      const star = new Image();
      star.skin = "common/img_common_xingxing.png";
      star.pos(0, 5).size(STAR, STAR);
      this.stars.push(this.starBox.addChild(star));
    }
    for (const [i, star] of this.stars.entries()) star.visible = i < shown;
    // Only the visible stars are centred; hidden ones would push the row to one side.
    centerChainArr(this.starBox.width, this.stars.slice(0, shown));
  }
}
