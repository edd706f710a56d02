import type { RowOf } from "../../../content/table";
import { SceneNode } from "../../engine/scene/SceneNode";
import { Tween } from "../../engine/time/Tween";
import { FLATNESS } from "../map/cells";

const LINE = 1;
const USUAL_RANGE = 120;
/** A blow that comes without a warning leaves its mark for so long. */
const STRIKES_NOW_MS = 300;

/** Marks the ground that a skill is about to hit. It fills until the blow comes; without an end it stays as it is. */
export class WarningEffect extends SceneNode {
  static forSkill(
    { warnType, warnRange, warnWidth }: RowOf<"skill">,
    direction: number,
    leadTime: number,
  ): WarningEffect {
    const effect = new WarningEffect();
    const range = warnRange || USUAL_RANGE;
    const inner = new SceneNode();
    for (const [node, colour] of [
      [effect, "rgba(226,52,32,0.28)"],
      [inner, "rgba(226,52,32,0.4)"],
    ] as const) {
      if (warnType !== LINE) node.graphics.drawCircle(0, 0, range, colour, "rgba(255,120,80,0.9)", 3);
      else node.graphics.drawRect(0, -(warnWidth || range) / 2, range, warnWidth || range, colour);
    }
    effect.addChild(inner);
    effect.scale(1, FLATNESS);
    if (warnType === LINE) effect.rotation = direction;
    if (leadTime === Number.POSITIVE_INFINITY) return effect;
    inner.scale(leadTime > 0 ? 0 : 1);
    new Tween(inner)
      .to({ scaleX: 1, scaleY: 1 }, leadTime > 0 ? leadTime : STRIKES_NOW_MS)
      .onComplete(() => effect.destroy())
      .start();
    return effect;
  }
}
