import type { Role } from "../../../game/entity/Role";
import { ModulesUtil } from "../../common/ModulesUtil";
import { PlayerModel } from "../../player/PlayerModel";

const MONSTERS = 1;

/** Whom the player goes for in a couple's fight. */
export class Marriage2v2Model {
  static get instance(): Marriage2v2Model {
    return ModulesUtil.getInstance(Marriage2v2Model);
  }

  setSelectTarget(role: Role, _monsterId: number): void {
    PlayerModel.instance.selectTarget(MONSTERS, role.id);
  }
}
