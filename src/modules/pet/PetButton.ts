/*
 * Dresses the pet button by the seconds left: above 0 a waiting egg with a running time, at 0 an
 * egg to be tapped, below 0 the plain pets icon. show sets the look and starts a tick each second,
 * which lowers the time and calls onReady when it runs out. The button is looked up anew each
 * time, and its extra children are made once and then found by name.
 */
import type { Node } from "../../engine/display/Node";
import { Text } from "../../engine/text/Text";
import { timer } from "../../engine/time/Timer";
import { Image } from "../../engine/ui/Image";
import { creatEff } from "../common/creatEff";
import { msToDayHourMin } from "../common/timeFormats";
import { LeftBottomModel } from "../main/LeftBottomModel";

const SECOND = 1000;
const WAITING = { effect: "egg", last: 11, skin: "common/common_alpha.png", scale: 1.2, x: -36, y: -40 };
const READY = { effect: "eggClick", last: 8, skin: "bottom/icon_fh_dan0.png", scale: 0.35, x: -14, y: -14 };
const PETS = "bottom/icon_zjm_chongwu.png";

/** The way to the pets on the main screen: until the egg has hatched it stands there, with the time that it takes. */
export class PetButton {
  private left = 0;
  private onReady: () => void = () => {};

  /** Seconds until the egg can hatch; below 0 there is none. */
  show(left: number, onReady: () => void): void {
    // Ends the earlier countdown, so a repeated show never leaves an old one running.
    this.stop();
    this.left = left;
    this.onReady = onReady;
    const button = LeftBottomModel.instance.getbtnFuncPet();
    // Without a button no countdown starts, so onReady isn't called until a later show finds one.
    if (!button) return;
    this.dress(button);
    if (left > 0) timer.every(SECOND, this, this.countDown);
  }

  stop(): void {
    timer.clear(this, this.countDown);
  }

  private countDown(): void {
    this.left--;
    const button = LeftBottomModel.instance.getbtnFuncPet();
    if (button) this.tellTime(button);
    // The tick doesn't end itself: onReady is expected to call show again, which clears it.
    // Otherwise it would be called every second from here on.
    if (this.left <= 0) this.onReady();
  }

  private dress(button: Image): void {
    const { left } = this;
    const look = left > 0 ? WAITING : READY;
    // The effect given here counts only for the first making; setEffect below changes it on a clip
    // that is already there.
    const clip = child(button, "eff", () => creatEff(null, look.effect, look.last));
    // Index 0 keeps the egg behind the texts and the clock.
    if (button.getChildAt(0) !== clip) button.addChildAt(clip, 0);
    clip.visible = left >= 0;
    if (left >= 0) {
      clip.setEffect(look.effect);
      clip.scale(look.scale, look.scale);
      clip.pos(look.x, look.y);
      clip.play(0);
    } else clip.stop();
    button.skin = left < 0 ? PETS : look.skin;
    this.tellTime(button);
  }

  private tellTime(button: Image): void {
    const { left } = this;
    const ground = child(button, "bgImg", () => strip());
    const tip = child(button, "tipTxt", () => line(0, "#2be45c"));
    const time = child(button, "timeTxt", () => line(left > 0 ? 8 : 0, "#ffffff"));
    const clock = child(button, "timeImg", () => clockImg());
    // Time and tip lie in the same place, but at most one has text: 5 seconds fill the time, 0
    // fills the tip, and -1 hides both.
    ground.visible = tip.visible = time.visible = left >= 0;
    clock.visible = left > 0;
    time.text = left > 0 ? msToDayHourMin(left * SECOND, 1) : "";
    tip.text = left === 0 ? "可激活" : "";
  }
}

/** The child of that name, made when it isn't there yet. */
function child<T extends Node>(parent: Node, name: string, make: () => T): T {
  // The cast relies on each name being used for one type of child.
  const known = parent.getChildByName(name);
  if (known) return known as T;
  const made = make();
  made.name = name;
  parent.addChild(made);
  return made;
}

function strip(): Image {
  const ground = new Image();
  ground.skin = "common/img_tongling_heidi1.png";
  ground.pos(-16, 50).size(104, 24);
  return ground;
}

function clockImg(): Image {
  const clock = new Image();
  clock.skin = "common/icon_zongzi_shijian.png";
  clock.pos(-16, 51).size(22, 22);
  return clock;
}

function line(indent: number, colour: string): Text {
  const text = new Text();
  // The indent moves the left edge and narrows the text by as much, so the right edge stays at 88:
  // with 8 it runs from -8 over 96.
  text.pos(-16 + indent, 52).size(104 - indent, 22);
  text.align = "center";
  text.fontSize = 18;
  text.color = colour;
  text.stroke = 2;
  text.strokeColor = "#0a1416";
  return text;
}
