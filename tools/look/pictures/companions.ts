import { partners, pets } from "../../../content/companions";
import { companion } from "../ui/companions";
import { type Draw, type Drawings, framesTo, functionOf, iconOf } from "../ui/drawing";
import { half, head } from "../ui/figures";
import { icon } from "../ui/icons";
import { apart, at, body, box, disc, fade, glow, paint, washer } from "../ui/paint";
import { gold, ink, lacquer } from "../ui/palette";
import { strip } from "../ui/panels";

const lookOf = (id: string | undefined): string =>
  [...partners, ...pets].find((each) => each.id === Number(id))?.look ?? "";

/** A member's item shows its head in a ring. */
const token = (first: number): Draw => (pen, w, h, found) => {
  const place = Number(found[1]) % 100;
  const r = Math.min(w, h) * 0.42;
  apart(pen, () => {
    pen.clip(disc(w / 2, h / 2, r));
    at(pen, w / 2 - r, h / 2 - r, () => head(pen, r * 2, r * 2, companion(lookOf(`${first + place}`))));
  });
  body(pen, washer(w / 2, h / 2, r + 2, r - 3), gold, 1.5);
};

export default {
  "resources/icon/companion/*_head": (pen, w, h, found) => head(pen, w, h, companion(lookOf(found[1]))),
  "resources/icon/companion/*_half": (pen, w, h, found) => half(pen, w, h, companion(lookOf(found[1]))),
  "resources/icon/card/companion_*": (pen, w, h, found) => half(pen, w, h, companion(lookOf(found[1]))),
  "resources/icon/item/151*": token(4100),
  "resources/icon/item/151*_s": token(4100),
  "resources/icon/item/161*": token(4200),
  "resources/icon/item/161*_s": token(4200),
  "bottom/btn_huoban": functionOf("mask"),
  "bottom/icon_fh_dan0": iconOf("egg"),
  // It rocks while it is being hatched.
  "egg/*": framesTo(12, (pen, w, h, t) =>
    apart(pen, () => {
      const sway = Math.sin(t * Math.PI * 2);
      pen.translate(w / 2, h * 0.86);
      pen.rotate(0.12 * sway);
      glow(pen, 0, -h * 0.36, w * 0.46, gold.base, 0.35 + 0.15 * sway);
      at(pen, -w * 0.33, -h * 0.7, () => icon(pen, w * 0.66, h * 0.66, "egg"));
    })),
  "partner/img_partner_xuanzhong": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w * 0.5, gold.base, 0.75);
    body(pen, washer(w / 2, h / 2, w * 0.46, w * 0.41), gold, 2);
  },
  "partner/img_partner_touxiangdi": (pen, w, h) => paint(pen, disc(w / 2, h / 2, w / 2 - 1), [lacquer.dark, lacquer.base]),
  "partner/img_partner_dengji": (pen, w, h) => {
    paint(pen, box(2, 2, w - 4, h - 4, h / 2), fade(ink, 0.85));
    strip(pen, w, h);
  },
} satisfies Drawings;
