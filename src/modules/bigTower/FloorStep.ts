/*
 * Draws one stair from its Step: the place picks the ground, the colour and the usual note, and
 * climbers standing on the floor take the note over.
 */
import { setItemIcon } from "../common/items";
import type { Step } from "./Climb";
import { FloorStepUI } from "./ui/FloorStepUI";

const LOOKS = {
  done: ["#7f9a94", "已通关"],
  next: ["#fff3d6", "挑战中"],
  above: ["#d8c28e", ""],
} as const;

export class FloorStep extends FloorStepUI {
  override setData(step: Step | null): void {
    super.setData(step);
    if (!step) return;
    const { floor, place, prize, climbers } = step;
    const [colour, note] = LOOKS[place];
    this.ground.skin = `big_tower/img_step_${place}.png`;
    this.floorTxt.text = `第${floor}层`;
    this.floorTxt.color = colour;
    // Two climbers, the first being A, read "A等2人"; with nobody there this is undefined and the
    // place's own note is used.
    const others = climbers.length > 1 ? `${climbers[0]}等${climbers.length}人` : climbers[0];
    this.noteTxt.text = others ? `${others} 在此` : note;
    this.noteTxt.color = others ? "#9fd8ff" : colour;
    this.prizeImg.visible = prize !== null && place !== "done";
    if (prize) setItemIcon(this.prizeImg, prize[0], false);
  }
}
