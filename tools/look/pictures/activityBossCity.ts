/*
 * Supplies the backdrops, buttons and small icons of one activity. Two drawings show the same
 * scene under different veils, four more put a place inside a gold frame, and the rest name an
 * icon and leave the work to shared makers.
 */
import { type Drawings, functionOf, iconOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { box, fade, paint, stepped, trace } from "../ui/paint";
import { gold, ink } from "../ui/palette";
import { scene } from "../ui/scenery";

type Draw = Drawings[string];
/**
 * Taken from the fourth parameter of scene, so the names allowed here follow what scene accepts.
 */
type Place = Parameters<typeof scene>[3];

/** A view of a city in a frame of its own. */
const view = (place: Place): Draw => (pen, w, h) => {
  const frame = stepped(2, 2, w - 4, h - 4, 8);
  pen.save();
  pen.clip(frame);
  scene(pen, w, h, place);
  pen.restore();
  // Traced after restore, as the clip would cut off the outer half of the line. That half is 1.5
  // wide and fits in the margin of 2.
  trace(pen, frame, gold.base, 3);
};

export default {
  "pomoshilian/bg_pomoshilian": (pen, w, h) => {
    scene(pen, w, h, "emberTomb");
    paint(pen, box(0, 0, w, h * 0.3), [fade(ink, 0.7), fade(ink, 0)]);
    // The two veils leave a clear strip between them: at a height of 1000 the first ends at 300
    // and the second starts at 400.
    paint(pen, box(0, h * 0.4, w, h * 0.6), [fade(ink, 0), fade(ink, 0.9)]);
  },
  "pomoshilian/banner_pomoshilian": (pen, w, h) => {
    scene(pen, w, h, "emberTomb");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.25), fade(ink, 0.5)]);
  },
  "pomoshilian/btn_pomo_shangzhen": functionOf("sword"),
  "pomoshilian/btn_pomo_waiguan": functionOf("robe"),
  "pomoshilian/btn_pomo_tequan": functionOf("crown"),
  "pomoshilian/btn_pomo_gucheng": functionOf("gate"),
  "pomoshilian/boss_3000": view("desertRuins"),
  "pomoshilian/boss_3001": view("bronzeHall"),
  "pomoshilian/boss_3002": view("spiritTomb"),
  "pomoshilian/boss_3003": view("skyPalace"),
  "player/icon_zd_shenwu": iconOf("sword"),
  "player/icon_zd_shizhuang": iconOf("robe"),
  "player/icon_zd_zuoqi": iconOf("mount"),
  "player/icon_zd_beishi": iconOf("wing"),
  "player/icon_zd_tianyan": iconOf("eye"),
  "player/icon_zd_wenshen": iconOf("tattoo"),
  "left_top/btn_yueka": functionOf("calendar"),
  "left_top/btn_zhizuntequan": functionOf("crown"),
  "resources/icon/tab/btn_pomoshilian*": (pen, w, h) => tabIcon(pen, w, h, "sword"),
  "resources/icon/tab/btn_shilianpaihang*": (pen, w, h) => tabIcon(pen, w, h, "trophy"),
  "resources/icon/tab/btn_shilianrenwu*": (pen, w, h) => tabIcon(pen, w, h, "scroll"),
} satisfies Drawings;
