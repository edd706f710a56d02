/*
 * Writes the leader of the wave ranking into a view. The row is enough for name, waves, bonus and
 * head; the title needs the player's card and therefore has a function of its own, which is called
 * again when the card arrives.
 */
import type { Text } from "../../engine/text/Text";
import type { Image } from "../../engine/ui/Image";
import type { CardTuple } from "../chat/facts";
import { DataCfg } from "../config/DataCfg";
import type { RankRow } from "../rankingList/messages";
import type { CompHead } from "../widgets/CompHead";

interface FirstView {
  readonly compHead: CompHead;
  readonly imgFirstTitle: Image;
  readonly txtFirstName: Text;
  readonly txtFirstWave: Text;
  readonly txtFirstBuff: Text;
}

/** A bonus as it reads everywhere: "+143.750%". */
export const percent = (share: number, digits = 3): string => `+${(share * 100).toFixed(digits)}%`;

/** Who leads, by his place in the ranking. */
export function showFirst(view: FirstView, [, occ, name, svip, , waves, vip, frame, icon, bonus]: RankRow): void {
  view.txtFirstName.text = name;
  view.txtFirstWave.text = `${waves}波`;
  view.txtFirstBuff.text = percent(bonus);
  view.compHead.setVip(vip, svip);
  view.compHead.setHeadIcon(icon, occ);
  view.compHead.setHeadBg(frame);
}

/** His title stands on his card only. */
export function showTitle(image: Image, card: CardTuple | null): void {
  // The title's id is the twelfth entry of the card's second part. No card, an unknown id and a
  // row without picture all end in "", which hides the image.
  const picture = DataCfg.getCfgById("designation", card?.[1][11] ?? 0)?.[2] ?? "";
  image.visible = picture !== "";
  image.skin = picture ? `resources/icon/designation/${picture}.png` : "";
}
