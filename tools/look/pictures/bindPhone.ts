/*
 * Paints a dialog and, 12 below its top edge, a banner 240 wide that is centred by starting 120
 * left of the middle.
 */
import type { Drawings } from "../ui/drawing";
import { banner } from "../ui/lettering";
import { at } from "../ui/paint";
import { dialog } from "../ui/panels";

export default {
  "shequ/bg_shequ_bangdingshouji": (pen, w, h) => {
    dialog(pen, w, h);
    at(pen, w / 2 - 120, 12, () => banner(pen, 240, 54, "绑定手机"));
  },
} satisfies Drawings;
