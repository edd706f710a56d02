import { ModulesUtil } from "../common/ModulesUtil";
import { PlayerModel } from "../player/PlayerModel";

const NOBODY = -1;
export const [FIGHTS, COUNTS] = [1, 3];

/** Whom the player has chosen behind the bronze gate. */
export class QtmPlayerModel {
  static get instance(): QtmPlayerModel {
    return ModulesUtil.getInstance(QtmPlayerModel);
  }

  /** 1 for somebody who fights, 3 for something that counts. */
  selectTargetType = FIGHTS;
  selectTargetId = NOBODY;

  get actorId(): number {
    return PlayerModel.instance.actorId;
  }

  selectTarget(kind: number, id: number): void {
    this.selectTargetType = kind;
    this.selectTargetId = id;
  }

  forgetTarget(): void {
    this.selectTarget(FIGHTS, NOBODY);
  }
}
