import { SpiritStarsUI } from "./ui/SpiritStarsUI";

const PLACES = 5;

/** How far a spirit has come: up to five stars, then a moon with the number. */
export class SpiritStars extends SpiritStarsUI {
  show(star: number): void {
    const isMoon = star > PLACES;
    this.starBox.visible = !isMoon;
    this.moonBox.visible = isMoon;
    this.numTxt.text = `${star}`;
    for (const [i, image] of [this.star1, this.star2, this.star3, this.star4, this.star5].entries()) {
      image.gray = i >= star;
    }
  }
}
