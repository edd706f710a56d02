/*
 * Draws pictures for talent gifts: half figures, lettered words, a red badge and two backgrounds.
 * Figures are passed as functions, so a companion or animal is made only when its picture is
 * drawn. Both backgrounds lay ink over a scene and cover the lower half more than the upper.
 */
import { companion } from "../ui/companions";
import { type Draw, type Drawings, lettered, named } from "../ui/drawing";
import { animal, half, type Subject } from "../ui/figures";
import { at, box, fade, paint } from "../ui/paint";
import { cinnabar, gold, ink } from "../ui/palette";
import { halo } from "../ui/panels";
import { scene } from "../ui/scenery";

const figure =
  (subject: () => Subject): Draw =>
  (pen, w, h) =>
    half(pen, w, h, subject());

export default {
  "resources/icon/talentgift/partner_tianfu": figure(() => companion("healer")),
  "resources/icon/talentgift/pet_tianfu": figure(() => animal("talent pet")),
  "resources/icon/talentgift/spirit_tianfu": figure(() => animal("talent spirit")),
  "resources/icon/talentgift/word_partner": lettered("伙伴天赋礼包"),
  "resources/icon/talentgift/word_pet": lettered("灵宠天赋礼包"),
  "resources/icon/talentgift/word_spirit": lettered("通灵天赋礼包"),
  "resources/icon/ad/ad_partner": named("gift", "天赋礼包"),
  "resources/icon/ad/ad_pet": named("gift", "天赋礼包"),
  "resources/icon/ad/ad_spirit": named("gift", "天赋礼包"),
  "talentgift/bg_tianfulibao": (pen, w, h) => {
    scene(pen, w, h, "bambooMonastery");
    // Comes before the veil, which dims it together with the scene; the negative offset lets it
    // run past the left edge.
    at(pen, -40, 0, () => halo(pen, 520, 520, gold.base));
    paint(pen, box(0, 0, w, h), fade(ink, 0.35));
    paint(pen, box(0, h * 0.5, w, h * 0.5), [fade(ink, 0), fade(ink, 0.85), ink]);
  },
  "talentgift/img_zhekou": (pen, w, h) => {
    pen.beginPath();
    pen.arc(w / 2, h / 2, w / 2 - 4, 0, 2 * Math.PI);
    pen.fillStyle = cinnabar.base;
    pen.fill();
    pen.lineWidth = 5;
    pen.strokeStyle = gold.light;
    pen.stroke();
  },
  "shangyehua/bg_syh_xianshilibao": (pen, w, h) => {
    scene(pen, w, h, "nightMarket");
    const dark = pen.createLinearGradient(0, 0, 0, h);
    dark.addColorStop(0, fade(ink, 0.5));
    // The clearest band lies at a quarter of the height.
    dark.addColorStop(0.25, fade(ink, 0.05));
    dark.addColorStop(0.5, fade(ink, 0.7));
    dark.addColorStop(1, fade(ink, 0.95));
    pen.fillStyle = dark;
    pen.fillRect(0, 0, w, h);
  },
} satisfies Drawings;
