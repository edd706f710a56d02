/*
 * Draws the skill icons, the veil over skills and the two strips that say a skill can be activated
 * or upgraded. The icons differ just by motif and colour and share one helper, and the strips
 * share one maker that takes the words.
 */
import { divineArt } from "../ui/ancientGods";
import type { Draw, Drawings } from "../ui/drawing";
import { say } from "../ui/lettering";
import { box, fade, paint } from "../ui/paint";
import { ink, textColour } from "../ui/palette";
import { strip } from "../ui/panels";

const invitation =
  (words: string): Draw =>
  (pen, w, h) => {
    // The strip has to come first, as the words are written on it.
    strip(pen, w, h);
    say(pen, "badge", words, w / 2, h / 2, { align: "center", size: 20, fill: textColour.good });
  };

export default {
  // What isn't learnt yet has to stay recognisable.
  "common/mask_common_jineng": (pen, w, h) => paint(pen, box(0, 0, w, h, 8), fade(ink, 0.32)),
  "common/img_common_kejihuo": invitation("可激活"),
  "common/img_common_keshengji": invitation("可升级"),
  "resources/icon/skill/lingshi": (pen, w, h) => divineArt(pen, w, h, "spirit", "#4fa8d8"),
  "resources/icon/skill/hushen": (pen, w, h) => divineArt(pen, w, h, "shield", "#3fa07a"),
  "resources/icon/skill/heti": (pen, w, h) => divineArt(pen, w, h, "pearl", "#c8a04a"),
  "resources/icon/skill/jianqi": (pen, w, h) => divineArt(pen, w, h, "sword", "#5a7fd8"),
  "resources/icon/skill/jiyu": (pen, w, h) => divineArt(pen, w, h, "claw", "#c8502a"),
  "resources/icon/skill/jinyi": (pen, w, h) => divineArt(pen, w, h, "armour", "#b8862a"),
} satisfies Drawings;
