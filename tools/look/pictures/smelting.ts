/*
 * Maps smelting pictures to stepped boom and coin drawings, and sets a banner on a dialog.
 */
import { type Drawings, stepBy } from "../ui/drawing";
import { banner } from "../ui/lettering";
import { at } from "../ui/paint";
import { dialog } from "../ui/panels";
import { boom, coins } from "../ui/smelting";

export default {
  "equipBoom/*": stepBy(boom),
  "equipDrop/*": stepBy(coins),
  "bag/bg_beibao_huishoubg": (pen, w, h) => {
    dialog(pen, w, h);
    // Half of 240 to the left centres the banner.
    at(pen, w / 2 - 120, 12, () => banner(pen, 240, 54, "背包将满"));
  },
} satisfies Drawings;
