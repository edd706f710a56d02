import { BlendCfg } from "../../config/BlendCfg";
import { MarriageModel } from "../MarriageModel";
import { MarriageSparringWinComponentUI } from "./ui/MarriageSparringWinComponentUI";

const [FOR_WIN, FOR_LOSS] = [90022, 90023];

/** The lamps are smaller here than on the page of the contest. */
const FLAME = 0.62;

/** What a fight has changed in the couple's run; part of its result. */
export class MarriageSparringWinComponent extends MarriageSparringWinComponentUI {
  private get lights() {
    return [this.light1, this.light2, this.light3];
  }

  protected override initialize(): void {
    super.initialize();
    for (const [i, light] of this.lights.entries()) {
      this.addEffect(`light${i}`, "fatelight", light).pos(-11, -15).scale(FLAME, FLAME);
    }
  }

  show(isWin: boolean): void {
    const { currentSuccessNum, lightCount } = MarriageModel.instance._MarriageQieCuoData;
    this.numTex.text = `${currentSuccessNum}`;
    for (const [i, light] of this.lights.entries()) light.visible = i < lightCount;
    this.txtScore.text = `+${BlendCfg.instance.getIntParam(isWin ? FOR_WIN : FOR_LOSS)?.[0] ?? 0}`;
  }
}
