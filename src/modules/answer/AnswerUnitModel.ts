import { timer } from "../../engine/time/Timer";
import { GameCenter } from "../../game/GameCenter";
import { MapUtils } from "../../game/map/MapUtils";
import { LocomotorComponent } from "../../game/roles/LocomotorComponent";
import { GroundTaps } from "../../game/scene/GroundTaps";
import { ModulesUtil } from "../common/ModulesUtil";
import { AnswerCtrl } from "./AnswerCtrl";
import { AnswerModel, Side } from "./AnswerModel";
import { isBetween, middleOf } from "./sides";

const LOOK_MS = 250;

/** The player's role in the hall of the quiz: whoever steps over to a side has given its answer. */
export class AnswerUnitModel {
  static get instance(): AnswerUnitModel {
    return ModulesUtil.getInstance(AnswerUnitModel);
  }

  /** What the server has been told last: the question and the side. */
  private answered = "";

  setListeners(isIn: boolean): void {
    timer.clear(this, this.look);
    this.answered = "";
    AnswerModel.instance.forget();
    AnswerModel.instance.goTo = isIn ? (side) => this.walkTo(side) : () => {};
    if (isIn) timer.every(LOOK_MS, this, this.look);
  }

  private look(): void {
    const { x } = GameCenter.instance.getMyRole()?.getComponent(LocomotorComponent)?.transform ?? {};
    if (x === undefined) return;
    const side = isBetween(x, MapUtils.mapWidth) ? Side.neither : x < MapUtils.mapWidth / 2 ? Side.left : Side.right;
    const { instance: model } = AnswerModel;
    model.arrive(side);
    // Whoever stays where he is answers the next question, too.
    const [question] = model.question ?? [];
    const answer = `${question} ${side}`;
    if (question === undefined || side === Side.neither || answer === this.answered) return;
    this.answered = answer;
    AnswerCtrl.instance.FamilyAnswer(question, side);
  }

  private walkTo(side: Side): void {
    const { y = 0 } = GameCenter.instance.getMyRole()?.getComponent(LocomotorComponent)?.transform ?? {};
    GroundTaps.instance.walkTo({ x: middleOf(side, MapUtils.mapWidth), y: -y });
  }
}
