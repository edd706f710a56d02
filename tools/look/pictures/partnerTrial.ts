/*
 * Paints the cards of five companions, with the states that can lie over them. The number in a key
 * picks both the companion, through of, and the quality colours, so background, head, name and
 * outline of one card agree as long as they are asked for with the same number.
 */
import { type Drawings, stepBy } from "../ui/drawing";
import { head, type Subject, someone } from "../ui/figures";
import { banner } from "../ui/lettering";
import { stamp } from "../ui/marks";
import { at, fade, glow, paint, rim, stepped, trace } from "../ui/paint";
import { gold, ink, jade, tintedQuality } from "../ui/palette";
import { bubble, paper } from "../ui/panels";

/** Each companion, with his name. */
const companions: readonly (readonly [name: string, look: Subject])[] = [
  ["沈孤鸿", someone("companion-sword", { calling: "swordsman", age: "young", woman: false })],
  ["墨九娘", someone("companion-craft", { calling: "explorer", age: "young", woman: true })],
  ["石敢当", someone("companion-beasts", { calling: "hunter", woman: false })],
  ["叶照魂", someone("companion-lamp", { calling: "shaman", woman: true })],
  ["霍青戈", someone("companion-spear", { calling: "general", woman: false })],
];
/**
 * Groups count from one, so group 1 reads entry 0. A number outside the list falls back to the
 * first companion; the cast only tells the type checker that this entry exists.
 */
const of = (group: number) => companions[group - 1] ?? (companions[0] as (typeof companions)[number]);

export default {
  "resources/icon/lilian/img_background_*": stepBy((pen, w, h, group) => {
    const { base, dark } = tintedQuality(group);
    // The mask further down uses the same outline, inset 2 with steps of 10, so at equal size it
    // covers the card exactly. Change both together.
    const frame = stepped(2, 2, w - 4, h - 4, 10);
    paint(pen, frame, [base, dark, ink]);
    glow(pen, w / 2, h * 0.4, w * 0.6, base, 0.6);
  }),
  "resources/icon/lilian/img_partner_*": stepBy((pen, w, h, group) => head(pen, w, h, of(group)[1])),
  "resources/icon/lilian/img_quality_*": stepBy((pen, w, h, group) => banner(pen, w, h, of(group)[0])),
  "resources/icon/lilian/img_quality_line_*": stepBy((pen, w, h, group) =>
    trace(pen, stepped(3, 3, w - 6, h - 6, 10), tintedQuality(group).light, 3),
  ),
  "lilian/img_huoban_pass": (pen, w, h) => stamp(pen, w, h, "已通过", jade),
  "lilian/img_huoban_mask": (pen, w, h) => paint(pen, stepped(2, 2, w - 4, h - 4, 10), fade(ink, 0.72)),
  "lilian/img_huoban_chosen": (pen, w, h) => rim(pen, stepped(3, 3, w - 6, h - 6, 12), 5, gold),
  "lilian/img_huoban_say": (pen, w, h) => at(pen, 0, 0, () => bubble(pen, w, h)),
  "lilian/img_huoban_paper": paper,
} satisfies Drawings;
