import type { GameSignal } from "../../base/GameEvents";
import type { Text } from "../../engine/text/Text";
import type { Image } from "../../engine/ui/Image";
import type { AttrPair } from "../../utils/attr/attributes";
import { getIconById, getItemNameById, getItemQualityById } from "../common/items";
import { getIconQualityBG } from "../common/qualityPictures";
import { PlayerModel } from "../player/PlayerModel";

/** Materials that each raise a level of their own. */
export interface Refining {
  readonly rows: () => readonly {
    readonly type: number;
    /** What a level costs. */
    readonly items: readonly AttrPair[];
    /** The highest level. */
    readonly blessing: number;
    /** What each level adds. */
    readonly attrs: readonly AttrPair[];
  }[];
  readonly levelOf: (type: number) => number;
  /** What can be raised now. */
  readonly ready: () => readonly number[];
  readonly raise: (type: number) => void;
  readonly changed: GameSignal;
  /** Raised with the material that is chosen. */
  readonly chosen: "DIVINE_BEAST_REFINE_LIST_SELECT" | "SIX_DAO_REFINE_LIST_SELECT";
}

export const rowOf = (refining: Refining, type: number) => refining.rows().find((row) => row.type === type) ?? null;

interface MaterialCell {
  readonly bgImg: Image;
  readonly iconImg: Image;
  readonly nameTxt: Text;
  readonly lvTxt: Text;
}

export function showMaterial({ bgImg, iconImg, nameTxt, lvTxt }: MaterialCell, itemId: number, level: number): void {
  nameTxt.text = getItemNameById(itemId);
  lvTxt.text = `Lv.${level}`;
  iconImg.skin = getIconById(itemId, false, PlayerModel.instance.occ);
  bgImg.skin = getIconQualityBG(getItemQualityById(itemId));
}
