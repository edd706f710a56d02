import { type Draw, type Drawings, iconOf } from "../ui/drawing";
import { type IconName, icon } from "../ui/icons";
import { honour } from "../ui/marks";
import { box, fade, glow, mix, paint, rim } from "../ui/paint";
import { cinnabar, gold, ink, lacquer } from "../ui/palette";
import { halo, row } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";
import { chosen } from "../ui/slots";

/** Lacquer that the lamp shines on. */
const lit = { ...lacquer, light: "#7d6132", base: "#4a3a1f", dark: "#241c12" };

/** A place, and what shines on its right; words stand on its left. */
const poster = (place: PlaceName, sign: IconName): Draw => (pen, w, h) => {
  scene(pen, w, h, place);
  const dark = pen.createLinearGradient(0, 0, w, 0);
  for (const [at, alpha] of [
    [0, 0.85],
    [0.55, 0.45],
    [1, 0],
  ] as const)
    dark.addColorStop(at, fade(mix(ink, lacquer.dark, 0.4), alpha));
  pen.fillStyle = dark;
  pen.fillRect(0, 0, w, h);
  glow(pen, w * 0.82, h * 0.5, h * 0.8, gold.base, 0.4);
  paint(pen, box(0, h - 30, w, 30), [fade(ink, 0), fade(ink, 0.6)]);
  pen.save();
  pen.translate(w - h * 1.25, -h * 0.08);
  halo(pen, h * 1.15, h * 1.15);
  icon(pen, h * 1.15, h * 1.15, sign);
  pen.restore();
};

export default {
  "common/img_claim_row": (pen, w, h) => row(pen, w, h),
  "common/img_claim_ready": (pen, w, h) => {
    row(pen, w, h, lit);
    chosen(pen, w, h);
  },
  "common/frame_claim_banner": (pen, w, h) => rim(pen, box(4, 4, w - 8, h - 8, 8), 6),
  "common/img_draw_dajiang": (pen, w, h) => honour(pen, w, h, "大奖", cinnabar),
  "common/icon_claim_empty": iconOf("chest"),
  "claims/bg_claims": poster("spiritTomb", "chest"),
  "claims/bg_claims_lanterns": poster("nightMarket", "lantern"),
} satisfies Drawings;
