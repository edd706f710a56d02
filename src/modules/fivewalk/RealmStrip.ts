import { NamedStrip } from "../widgets/NamedStrip";
import { ARRAYS, BEASTS, SEALS } from "./realmWindows";

/** Leads between all that is grown with what the realm brings. */
export class RealmStrip extends NamedStrip {
  protected readonly pages = [
    [SEALS, "灵印", "fivewalkSealRp"],
    [ARRAYS, "法阵", "fivewalkGroupRp"],
    [BEASTS, "灵兽", "fivewalkSkinRp"],
  ] as const;
}
