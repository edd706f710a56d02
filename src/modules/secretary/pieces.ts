/*
 * Works out what the uncovered pieces already give, by blending the attributes of a level with
 * those of the next.
 */
import { Attr } from "../../utils/attr/Attr";
import type { AttrPair } from "../../utils/attr/attributes";
import { SecretaryCfg } from "../config/SecretaryCfg";

/** What the uncovered pieces of her portrait give of the next level. */
export function developedAttrs(id: number, level: number, pieces: number): AttrPair[] {
  const row = SecretaryCfg.instance.getCfgByGroupAndLv(id, level);
  const next = SecretaryCfg.instance.getCfgByGroupAndLv(id, level + 1);
  const bonus = new Attr();
  if (row && next && pieces > 0) {
    const [from, to] = [Attr.parserConfigAttr(row.attr), Attr.parserConfigAttr(next.attr)];
    // The cost count of the present row is the whole, so 2 pieces at a cost of 20 are passed as 2
    // out of 20.
    bonus.addRatioAttr(from, to, pieces, row.items[1] ?? 0);
  }
  return bonus.toMsg();
}
