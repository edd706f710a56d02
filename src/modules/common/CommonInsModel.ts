import { ModulesUtil } from "./ModulesUtil";

/** The part of a boss map that the player's role is for. */
export class CommonInsModel {
  static get instance(): CommonInsModel {
    return ModulesUtil.getInstance(CommonInsModel);
  }

  /** That of the unit which the player has chosen and the role hasn't reached yet. */
  targetAreaId = 0;
  /** Where the role fights. */
  areaId = 0;

  setAreaId(areaId: number): void {
    this.areaId = areaId;
  }
}
