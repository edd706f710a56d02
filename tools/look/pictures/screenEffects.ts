/*
 * Ties the frames of screen effects to the drawings that animate them. Most go through `framesTo`
 * with a frame count, several names share one drawing, and the doors work out their own progress.
 */
import { tombDoors } from "../ui/doors";
import { type Drawings, framesTo, stepBy } from "../ui/drawing";
import { say } from "../ui/lettering";
import { runningLight } from "../ui/marks";
import { result } from "../ui/panels";
import { beckon, burst, digging, fireRing, fulfilled, lure, rising, sheen, spinner, tapRing, triumph } from "../ui/signals";

/**
 * The doors divide by 8: closing passes 1/8 for frame 0 and 1 for frame 7, while opening passes 1
 * for frame 0 and falls to 1/8 for frame 7.
 */
export default {
  "commonClick/*": framesTo(5, tapRing),
  "eggClick/*": framesTo(9, beckon),
  "powershow/*": framesTo(12, sheen),
  "mainVip/*": framesTo(12, sheen),
  "SvipShow/*": framesTo(12, (pen, w, h, t) => sheen(pen, w, h, t, true)),
  "task/*": framesTo(12, fulfilled),
  "roleWuxie/*": framesTo(12, lure),
  "activityEnter/*": framesTo(12, lure),
  "fireRound/*": framesTo(12, fireRing),
  "addWarEffect/*": framesTo(12, rising),
  "explodeEffect/*": framesTo(10, burst),
  "huodongtixing/img_huodong_jineng": (pen, w, h) => {
    result(pen, w, h);
    // Comes after the panel, which would otherwise cover the words.
    say(pen, "title", "习得新技能", w / 2, h * 0.34, { size: 46, align: "center" });
  },
  "digging/*": framesTo(8, digging),
  "Success/*": framesTo(11, triumph),
  "loadingBlack/*": framesTo(12, spinner),
  "loadingWhite/*": framesTo(12, spinner),
  "closeDoor/*": (pen, w, h, found) => tombDoors(pen, w, h, (Number(found[1]) + 1) / 8),
  "openDoor/*": (pen, w, h, found) => tombDoors(pen, w, h, 1 - Number(found[1]) / 8),
  "btn_light/*": stepBy(runningLight),
  "paytab/*": stepBy(runningLight),
} satisfies Drawings;
