/*
 * Paints rows, a banner frame, a badge and posters for rewards that can be claimed. A row that is
 * ready is the plain row in a brighter material with the mark of chosen on top.
 */
import { type Drawings, iconOf } from "../ui/drawing";
import { honour } from "../ui/marks";
import { box, rim } from "../ui/paint";
import { cinnabar, lacquer } from "../ui/palette";
import { row } from "../ui/panels";
import { poster } from "../ui/poster";
import { chosen } from "../ui/slots";

/** Lacquer that the lamp shines on. */
const lit = { ...lacquer, light: "#7d6132", base: "#4a3a1f", dark: "#241c12" };

export default {
  "common/img_claim_row": (pen, w, h) => row(pen, w, h),
  "common/img_claim_ready": (pen, w, h) => {
    // The row would hide the mark if it came second.
    row(pen, w, h, lit);
    chosen(pen, w, h);
  },
  "common/frame_claim_banner": (pen, w, h) => rim(pen, box(4, 4, w - 8, h - 8, 8), 6),
  "common/img_draw_dajiang": (pen, w, h) => honour(pen, w, h, "大奖", cinnabar),
  "common/icon_claim_empty": iconOf("chest"),
  "claims/bg_claims": poster("spiritTomb", "chest"),
  "claims/bg_claims_days": poster("spiritTomb"),
  "claims/bg_claims_lanterns": poster("nightMarket", "lantern"),
} satisfies Drawings;
