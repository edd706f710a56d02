/*
 * Lights a row of ten stars from a running star count and can flash those that have just come on.
 */
import { StarRowUI } from "../ui/StarRowUI";

const LIT = "ride/icon_zuoqi_jihuo.png";
const UNLIT = "ride/icon_zuoqi_weijihuo.png";
const ROW = 10;

/** Ten stars, of which a star count lights one to ten; -1 lights none. */
export class StarRow extends StarRowUI {
  show(star: number, isFlashing: boolean): void {
    // Star 0 lights one, 9 lights ten, and 10 begins again with one.
    const lit = star < 0 ? 0 : (star % ROW) + 1;
    for (const [i, image] of this.stars.entries()) {
      // Must be read before the next line overwrites the skin.
      const isNew = i < lit && image.skin !== LIT;
      image.skin = i < lit ? LIT : UNLIT;
      if (isNew && isFlashing) this.addEffect(`star${i}`, "starIn", image, true, false, true).pos(-80, -60);
    }
  }

  private get stars() {
    const { starImg1, starImg2, starImg3, starImg4, starImg5 } = this;
    const { starImg6, starImg7, starImg8, starImg9, starImg10 } = this;
    // The order counts, as the index decides which stars are lit.
    return [starImg1, starImg2, starImg3, starImg4, starImg5, starImg6, starImg7, starImg8, starImg9, starImg10];
  }
}
