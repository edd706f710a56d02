/*
 * Draws the practice page: its ground, two beads, numerals, stage names and buttons. A stage name
 * comes from the content, looked up by the text found for the star in the key. The two beads have
 * the same radius, 0.32 of the width, so one can take the other's place without a jump.
 */
import { stageNames } from "../../../content/pictures/exercise";
import { button } from "../ui/buttons";
import { type Drawings, functionOf, lettered, strips } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { cast } from "../ui/lettering";
import { body, box, disc, fade, glow, ovalGlow, paint } from "../ui/paint";
import { azure, dusk, gold, ink, jade } from "../ui/palette";

export default {
  "exercise/bg_lilian": (pen, w, h) => {
    altar(pen, w, h, "bambooMonastery", "#8fd8ff");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.35), fade(ink, 0.5), fade(ink, 0.85)]);
  },
  "exercise/zs_lilian_1": (pen, w, h) => {
    // The light goes under the bead and reaches out to w / 2; the white spot goes on last.
    glow(pen, w / 2, h / 2, w / 2, azure.light, 0.9);
    body(pen, disc(w / 2, h / 2, w * 0.32), azure, 3);
    paint(pen, disc(w * 0.43, h * 0.4, w * 0.09), fade("#ffffff", 0.8));
  },
  "exercise/zs_lilian_2": (pen, w, h) => body(pen, disc(w / 2, h / 2, w * 0.32), dusk, 3),
  // The tenth grade is written with the nought.
  "exercise/num_lilian_chong": strips("十一二三四五六七八九"),
  "exercise/font_lilian_chong": lettered("重"),
  "exercise/font_lilian_tisheng": lettered("道行提升"),
  "exercise/icon_lilian_daoxing": functionOf("incense"),
  "assets/icon/ui/lilian/*": (pen, w, h, found) => {
    ovalGlow(pen, w / 2, h / 2, w / 2, h / 2, azure.base, 0.6);
    // A stage that is not listed gives empty text rather than the word undefined.
    cast(pen, stageNames[found[1] ?? ""] ?? "", w / 2, h / 2, h * 0.72, "azure");
  },
  "common/btn_tonyong_35": (pen, w, h) => button(pen, w, h, gold),
  "common/btn_tonyong_36": (pen, w, h) => button(pen, w, h, jade),
  "resources/icon/tab/btn_daoxing*": (pen, w, h) => tabIcon(pen, w, h, "incense"),
} satisfies Drawings;
