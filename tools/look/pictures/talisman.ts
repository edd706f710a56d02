/*
 * Draws backgrounds, rows, stamps and a tab for talismans out of shared parts. Entries with
 * several steps paint from back to front, so a veil or glow comes after what it changes.
 */
import type { Drawings } from "../ui/drawing";
import { half, someone } from "../ui/figures";
import { altar, tabIcon } from "../ui/growthLine";
import { stamp } from "../ui/marks";
import { at, box, fade, glow, paint } from "../ui/paint";
import { gold, ink, jade } from "../ui/palette";
import { halo, row, strip } from "../ui/panels";

export default {
  "talisman/bg_fabao": (pen, w, h) => {
    altar(pen, w, h, "spiritTomb", "#b59bff");
    paint(pen, box(0, 0, w, h), fade(ink, 0.5));
  },
  "talisman/dt_fabao_1": (pen, w, h) => {
    row(pen, w, h);
    glow(pen, w * 0.62, h * 0.45, w * 0.4, gold.base, 0.35);
  },
  "talisman/dt_fabao_5": (pen, w, h) => paint(pen, box(3, 3, w - 6, h - 6, 10), fade(ink, 0.55)),
  "talisman/image_fabao_kjh": (pen, w, h) => stamp(pen, w, h, "可激活", jade),
  "talisman/txt_common_ymj_1": (pen, w, h) => stamp(pen, w, h, "已满级", jade),
  "talisman/bj_fabao_2": (pen, w, h) => {
    strip(pen, w, h);
    halo(pen, w, h);
    // The figure's box lies at the right, from 0.72 to 0.98 of the width, over strip and halo.
    at(pen, w * 0.72, h * 0.2, () => half(pen, w * 0.26, h * 0.7, someone("amulet-sage", { age: "old", woman: false })));
  },
  "resources/icon/tab/btn_hufu*": (pen, w, h) => tabIcon(pen, w, h, "talisman"),
} satisfies Drawings;
