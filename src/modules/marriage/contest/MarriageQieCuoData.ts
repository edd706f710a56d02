import { BagModel } from "../../bag/BagModel";
import { BlendCfg } from "../../config/BlendCfg";
import { PlayerModel } from "../../player/PlayerModel";
import { BoxState, type Sparring } from "../messages";

const TICKET = 88004;
const MOST_LIGHTS = 3;

/** How far the couple has come in its sparring. A run begins with three lights; each lost fight puts one out. */
export class MarriageQieCuoData {
  level = 0;
  isEntered = false;
  lightCount = 0;
  /** The wins of this run. */
  currentSuccessNum = 0;
  /** All wins; they open the boxes. */
  successNum = 0;
  awardList: Sparring[4] = [];
  /** The next fight follows by itself. */
  autoFight = false;

  constructor(private readonly topLevel: () => number) {}

  UpdateData([level, winsOfRun, losses, wins, boxes]: Sparring): void {
    this.level = Math.min(level + 1, this.topLevel());
    this.isEntered = losses >= 0 && losses < MOST_LIGHTS;
    this.lightCount = MOST_LIGHTS - losses;
    this.currentSuccessNum = winsOfRun;
    this.successNum = wins;
    this.awardList = boxes;
    this.autoFight = PlayerModel.instance.MarriageAutoFight;
  }

  isTaken(box: number): boolean {
    return this.awardList.some(([id, state]) => id === box && state === BoxState.taken);
  }

  get ticket(): number {
    return BlendCfg.instance.getIntParam(TICKET)?.[0] ?? 0;
  }

  get ticketCount(): number {
    return BagModel.instance.getItemCountById(this.ticket);
  }
}
