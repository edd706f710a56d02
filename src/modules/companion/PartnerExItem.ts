/*
 * Draws a deployed partner from a ready-made description, hiding the type, level background and
 * head that it has no picture for.
 */
import { setHeadIconMask } from "../common/heads";
import { getBgByQuality } from "../common/qualityPictures";
import { PartnerExItemUI } from "./ui/PartnerExItemUI";

/** A deployed partner on somebody's card. */
export interface PartnerExItemVO {
  readonly headImg: string;
  readonly headImgShowGray: boolean;
  readonly quality: number;
  readonly typeImg: string;
  readonly lvlTxt: string;
  readonly lvlBG: string;
  readonly bgVisible: boolean;
}

const MIDDLE = 50.5;
const RADIUS = 52;

export class PartnerExItem extends PartnerExItemUI {
  protected override initialize(): void {
    super.initialize();
    setHeadIconMask(this.headImg, MIDDLE, MIDDLE, RADIUS);
  }

  /**
   * Null reaches the base class but leaves the pictures as they were.
   */
  override setData(vo: PartnerExItemVO | null): void {
    super.setData(vo);
    if (!vo) return;
    this.bg.visible = vo.bgVisible;
    // The quality matters only while the background is shown.
    if (vo.bgVisible) this.bg.skin = getBgByQuality(vo.quality);
    this.typeImg.visible = vo.typeImg !== "";
    this.typeImg.skin = vo.typeImg;
    this.lvlTxt.text = vo.lvlTxt;
    // The background needs both a level text and a picture; with one of them missing it stays
    // hidden.
    this.lvlBG.visible = vo.lvlTxt !== "" && vo.lvlBG !== "";
    this.lvlBG.skin = vo.lvlBG;
    this.headImg.visible = vo.headImg !== "";
    this.headImg.skin = vo.headImg;
    this.headImg.gray = vo.headImgShowGray;
  }
}
