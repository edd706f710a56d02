/*
 * Paints partners and pets: heads, half figures, item tokens, pages, and the small parts of their
 * panels. Pictures of a member start from the id in their name, which lookOf turns into a look and
 * companion into a figure for head or half. token first has to work out that id from an item
 * number. The remaining entries need no member and combine shared panels, icons and glows.
 */
import { partners, pets } from "../../../content/companions";
import { ring } from "../ui/bars";
import { arrow, } from "../ui/buttons";
import { companion } from "../ui/companions";
import { type Draw, type Drawings, framesTo, functionOf, iconOf, lettered, stepBy } from "../ui/drawing";
import { half, head } from "../ui/figures";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { runningLight } from "../ui/marks";
import { apart, at, body, box, disc, fade, glow, paint, shape, washer } from "../ui/paint";
import { gold, ink, lacquer } from "../ui/palette";
import { bubble, flourish, paper, row, strip } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";
import { card, } from "../ui/slots";

/**
 * Searches partners before pets, so a partner would win if both had the same id. A missing id
 * becomes NaN, which equals nothing, and ends in the fallback like an unknown one.
 */
const lookOf = (id: string | undefined): string =>
  [...partners, ...pets].find((each) => each.id === Number(id))?.look ?? "";

/** A member's item shows its head in a ring. */
const token = (first: number): Draw => (pen, w, h, found) => {
  // The last two digits are the member's place: with first = 4100, an item ending in 103 gives 3
  // and so member 4103.
  const place = Number(found[1]) % 100;
  // Taken from the shorter side, so the circle fits into pictures that are not square.
  const r = Math.min(w, h) * 0.42;
  apart(pen, () => {
    // Cuts the square head to a circle and must be set before the head is drawn.
    pen.clip(disc(w / 2, h / 2, r));
    at(pen, w / 2 - r, h / 2 - r, () => head(pen, r * 2, r * 2, companion(lookOf(`${first + place}`))));
  });
  // Painted outside apart, since the clip would cut off its outer 2. For r = 42 it reaches from 39
  // to 44 and so covers the cut edge of the head.
  body(pen, washer(w / 2, h / 2, r + 2, r - 3), gold, 1.5);
};

/**
 * Fixes the icon, so that the table can name it alone.
 */
const tab = (name: IconName): Draw => (pen, w, h) => tabIcon(pen, w, h, name);

/** A place that gets dark where texts and buttons stand. */
const ground = (place: PlaceName): Draw => (pen, w, h) => {
  scene(pen, w, h, place);
  // The shade is thinnest in the upper middle, at 0.2 and 0.16, and almost closed at the bottom.
  paint(pen, box(0, 0, w, h), [fade(ink, 0.62), fade(ink, 0.2), fade(ink, 0.16), fade(ink, 0.6), fade(ink, 0.92)]);
  // Comes after the shade so as not to be dimmed by it, and lies in its thin part.
  glow(pen, w / 2, h * 0.36, w * 0.52, "#ffe9b8", 0.32);
};

export default {
  "resources/icon/companion/*_head": (pen, w, h, found) => head(pen, w, h, companion(lookOf(found[1]))),
  "resources/icon/companion/*_half": (pen, w, h, found) => half(pen, w, h, companion(lookOf(found[1]))),
  "resources/icon/card/companion_*": (pen, w, h, found) => half(pen, w, h, companion(lookOf(found[1]))),
  "resources/icon/item/151*": token(4100),
  "resources/icon/item/151*_s": token(4100),
  "resources/icon/item/161*": token(4200),
  "resources/icon/item/161*_s": token(4200),
  "bottom/btn_huoban": functionOf("friends"),
  "resources/icon/tab/btn_huoban*": tab("friends"),
  "resources/icon/tab/btn_chongwu*": tab("fox"),
  "resources/icon/tab/btn_shengxing*": tab("medal"),
  "resources/icon/tab/btn_lianhua*": tab("furnace"),
  "bottom/icon_fh_dan0": iconOf("egg"),
  // It rocks while it is being hatched.
  "egg/*": framesTo(12, (pen, w, h, t) =>
    apart(pen, () => {
      // Goes from 0 to 1, back through 0 to -1 and to 0 again, so t = 1 looks like t = 0 and the
      // rocking repeats without a jump.
      const sway = Math.sin(t * Math.PI * 2);
      // The origin moves to a point near the foot of the egg before the turn, so the egg tips over
      // its foot and does not spin about its middle.
      pen.translate(w / 2, h * 0.86);
      // At most 0.12 radians, about 7 degrees, to either side.
      pen.rotate(0.12 * sway);
      // The strength swings between 0.2 and 0.5 and is greatest at the full tilt to the right.
      glow(pen, 0, -h * 0.36, w * 0.46, gold.base, 0.35 + 0.15 * sway);
      // Centred on the turning point, with its lower edge 0.04 of the height above it.
      at(pen, -w * 0.33, -h * 0.7, () => icon(pen, w * 0.66, h * 0.66, "egg"));
    })),
  "partner/bg_partner": ground("spiritTomb"),
  "pet/bg_pet": ground("bambooMonastery"),
  "partner/img_partner_qipao": (pen, w, h) => bubble(pen, w, h),
  "partner/img_partner_jinduguang": (pen, w, h) => glow(pen, w / 2, h / 2, w / 2, "#fff3c0"),
  "partner/btn_partner_shangzhen": functionOf("swords"),
  "partner/btn_partner_qingyi": functionOf("heart"),
  "partner/btn_partner_chongbang": functionOf("trophy"),
  "partner/btn_partner_dangan": functionOf("scroll"),
  "partner/font_partner_baoji*": lettered("暴击", "fire"),
  "pet/font_pet_baoji*": lettered("暴击", "fire"),
  "common/img_juexing_yueliang": (pen, w, h) => {
    const r = Math.min(w, h) * 0.42;
    // A crescent open to the upper right. The outer arc takes the long way round, the inner one
    // the short way back to the same point, so the horns are sharp. The inner radius must stay
    // above about 0.74 r, half the distance between the horns.
    const moon = shape(`M${w / 2 + r * 0.3} ${h / 2 - r}A${r} ${r} 0 1 0 ${w / 2 + r} ${h / 2 + r * 0.3}A${r * 0.86} ${r * 0.86} 0 0 1 ${w / 2 + r * 0.3} ${h / 2 - r}Z`);
    glow(pen, w / 2, h / 2, r * 1.3, gold.base, 0.5);
    body(pen, moon, gold, 2);
  },
  "selectRect1/*": (pen, w, h, found) => runningLight(pen, w, h, (Number(found[1]) * 16) / 12),
  "resources/ui/ride/quality*": stepBy(card),
  "partner_star/img_juexing_beijing": (pen, w, h) => {
    scene(pen, w, h, "bronzeHall");
    // An even shade, without a gradient.
    paint(pen, box(0, 0, w, h), fade(ink, 0.45), false);
  },
  "partner_star/img_juexing_guanxiao": (pen, w, h) => {
    // The glow lies behind the arrow.
    glow(pen, w / 2, h / 2, w / 2, gold.base, 0.8);
    arrow(pen, w, h);
  },
  "partner_star/img_juexing_huawen": (pen, w, h) => flourish(pen, w, h / 2, w * 0.95, 4),
  "partner_star/icon_juexing_suipian03": iconOf("amethyst"),
  "partner_star/img_juexing_suo": iconOf("lock"),
  "partner_star/img_zhuanji_dangan01": (pen, w, h) => row(pen, w, h),
  "partner_star/img_zhuanji_juanzhou": (pen, w, h) => paper(pen, w, h),
  "partner_star/floor_zj_zhuanjier": (pen, w, h) => paper(pen, w, h),
  "partner_star/img_neihe_di": (pen, w, h) => ring(pen, w, h),
  "partner/img_partner_xuanzhong": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w * 0.5, gold.base, 0.75);
    // A narrow ring near the edge: a picture 200 wide has radii of 92 and 82.
    body(pen, washer(w / 2, h / 2, w * 0.46, w * 0.41), gold, 2);
  },
  "partner/img_partner_touxiangdi": (pen, w, h) => paint(pen, disc(w / 2, h / 2, w / 2 - 1), [lacquer.dark, lacquer.base]),
  "partner/img_partner_dengji": (pen, w, h) => {
    // A dark ground under the strip, which is painted over it.
    paint(pen, box(2, 2, w - 4, h - 4, h / 2), fade(ink, 0.85));
    strip(pen, w, h);
  },
} satisfies Drawings;
