import type { Text } from "../../engine/text/Text";
import type { Image } from "../../engine/ui/Image";

/** The first three places of a ranking wear medals, all others say what they are. */
export function showRankPlace(place: number | string, medal: Image, text: Text): void {
  const isBest = [1, 2, 3].includes(Number(place));
  medal.visible = isBest;
  if (isBest) medal.skin = `common/icon_paihang_No${place}.png`;
  text.text = isBest ? "" : String(place);
}
