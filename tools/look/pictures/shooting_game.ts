/*
 * Draws the pictures of a shooting game on a river: title, level names and grounds, the boat, its
 * light, the skill mark and the boards for effects. Level pictures share a path with a star, and
 * the number found there picks the name and the place from two lists.
 */
import { type Draw, type Drawings, lettered } from "../ui/drawing";
import { banner } from "../ui/lettering";
import { apart, at, body, box, disc, fade, glow, paint, rim, shape, trace } from "../ui/paint";
import { azure, bronze, cinnabar, gold, ink, type Material, wood } from "../ui/palette";
import { type PlaceName, scene } from "../ui/scenery";

/**
 * Both lists are read with the number from the path less 1, so their orders have to agree: number
 * 2 gives 夜过险滩 and undergroundLake. A number beyond the list gets an empty name and the gorge.
 */
const names = ["江口试炮", "夜过险滩", "水底铜城", "龙王水府"];
const places: readonly PlaceName[] = ["gorge", "undergroundLake", "bronzeHall", "grottoTomb"];

const board = (m: Material): Draw => (pen, w, h) => {
  const ground = box(3, 3, w - 6, h - 6, 20);
  paint(pen, ground, [fade(m.light, 0.85), fade(m.base, 0.8), fade(m.dark, 0.85)]);
  // The test compares the object itself, so a copy of cinnabar would get the gold rim.
  rim(pen, ground, 5, m === cinnabar ? bronze : gold);
};

export default {
  "resources/ui/mini_game/title_xyx_mingcheng01": lettered("江上神机"),
  "resources/ui/mini_game/name1_*": (pen, w, h, found) => banner(pen, w, h, names[Number(found[1]) - 1] ?? "", "jade"),
  "resources/ui/mini_game/bg1_*": (pen, w, h, found) => {
    // The rounded clip belongs to the ground alone. The rim is drawn after apart, so the clip
    // doesn't cut it.
    apart(pen, () => {
      pen.clip(box(0, 0, w, h, 16));
      scene(pen, w, h, places[Number(found[1]) - 1] ?? "gorge");
      paint(pen, box(0, 0, w, h), [fade(ink, 0.25), fade(ink, 0.6)]);
    });
    rim(pen, box(3, 3, w - 6, h - 6, 14), 5, bronze);
  },
  "resources/ui/shooting_game/light": (pen, w, h) => {
    // The beam is 0.16 of the width at the bottom and opens to the full width at the top, where it
    // fades to nothing.
    const beam = shape(`M${w * 0.42} ${h}L0 0H${w}L${w * 0.58} ${h}Z`);
    paint(pen, beam, [fade("#fff3b4", 0), fade("#fff3b4", 0.22)]);
  },
  "resources/ui/shooting_game/boat": (pen, w, h) => {
    const hull = shape(`M${w * 0.08} ${h * 0.36}Q${w * 0.2} ${h * 0.08} ${w / 2} ${h * 0.04}Q${w * 0.8} ${h * 0.08} ${w * 0.92} ${h * 0.36}Q${w} ${h * 0.8} ${w * 0.74} ${h * 0.96}H${w * 0.26}Q0 ${h * 0.8} ${w * 0.08} ${h * 0.36}Z`);
    body(pen, hull, wood);
    // Seven seams at the eighths of the width. The rim comes after them and covers their ends
    // where they meet it.
    for (let i = 1; i < 8; i++) trace(pen, shape(`M${(w * i) / 8} ${h * 0.16}V${h * 0.92}`), fade(wood.dark, 0.7), 3);
    rim(pen, hull, 7, bronze);
  },
  "resources/ui/shooting_game/img_zd_skill": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, "#ff4a2c", 0.5);
    for (const share of [0.47, 0.34, 0.2]) trace(pen, disc(w / 2, h / 2, w * share, h * share), fade("#ff6a3c", 0.9), 6);
  },
  "shooting/img_buff_hao": board(azure),
  "shooting/img_buff_huai": board(cinnabar),
  "shooting/img_boss_guangzhu": (pen, w, h) =>
    at(pen, 0, 0, () => paint(pen, box(w * 0.04, 0, w * 0.92, h), [fade("#ff5a3c", 0.75), fade("#ffd24a", 0.6), fade("#ff5a3c", 0.75)])),
} satisfies Drawings;
