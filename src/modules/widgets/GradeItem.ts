import { Image } from "../../engine/ui/Image";
import { getIconGradeByQuality } from "../common/qualityPictures";

/** The badge of a grade, such as SSR. */
export class GradeItem extends Image {
  showEffectLv(quality: number): void {
    this.skin = getIconGradeByQuality(quality);
  }
}
