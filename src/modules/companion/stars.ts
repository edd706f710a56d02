import type { Image } from "../../engine/ui/Image";

const STAR = "common/icon_zuoqi_dastar.png";
const MOON = "common/img_juexing_yueliang.png";
const PLACES = 5;

/** Five places for any number of stars: above five they are moons. Answers the places that show. */
export function showStars(places: readonly Image[], star: number): Image[] {
  const count = star > 0 ? ((star - 1) % PLACES) + 1 : 0;
  for (const [i, place] of places.entries()) {
    place.skin = star > PLACES ? MOON : STAR;
    place.visible = i < count;
  }
  return places.slice(0, count);
}
