import { rings, ringToken } from "../../../content/rings";
import type { Draw, Drawings } from "../ui/drawing";
import { half } from "../ui/figures";
import { apart, glow } from "../ui/paint";
import { halo } from "../ui/panels";
import { ring } from "../ui/rings";

/** By the digits that follow the kind of its item. */
const lookOf = (digits = ""): string => rings.find((each) => `${ringToken(each)}` === `181${digits}`)?.look ?? "";

/** The ring fills the picture; below it is nothing that it needs. */
const shown =
  (zoom: number): Draw =>
  (pen, w, h, found) => {
    halo(pen, w, h);
    apart(pen, () => {
      pen.translate(w / 2, h * 0.5);
      pen.scale(zoom, zoom);
      pen.translate(-w / 2, -h * 0.55);
      half(pen, w, h, ring(lookOf(found[1])));
    });
    glow(pen, w / 2, h * 0.3, w * 0.2, "#ffffff", 0.2);
  };

export default {
  "resources/icon/item/181*": shown(1.2),
  "resources/icon/item/181*_s": shown(1.2),
  "assets/icon/skin/181*": shown(1.15),
} satisfies Drawings;
