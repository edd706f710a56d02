import { Attr } from "../../utils/attr/Attr";
import type { AttrPair } from "../../utils/attr/attributes";
import { PlayerModel } from "../player/PlayerModel";

/** The power that attributes have on the player, whose attack and defence count for both schools. */
export function worthOf(attrs?: readonly AttrPair[] | null): number {
  const fought = Attr.parserConfigAttr(attrs).getFightAttr(PlayerModel.instance.level);
  return new Attr().fromMsg([...fought]).convertFight();
}
