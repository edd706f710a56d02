import type { RowOf } from "../../../content/table";
import { type PartKind, PartType, SHOW } from "../../game/avatar/AvatarConst";
import { RoleAvatar } from "../../game/avatar/RoleAvatar";
import { ExteriorCfg } from "../config/ExteriorCfg";

const IN_FRONT = 99;

/** A role's model inside a window: it stands and shows itself. */
export class AvatarModel extends RoleAvatar {
  private _dragon = 0;

  constructor() {
    super();
    this.isUIAvatar = true;
    this.playAction(SHOW);
  }

  /** How the shown look wants to stand; null until there is one. */
  get showVo(): RowOf<"exterior"> | null {
    return this.clothes > 0 ? ExteriorCfg.instance.getCfgById(this.clothes) : null;
  }

  get dragon(): number {
    return this._dragon;
  }

  set dragon(id: number) {
    if (this._dragon === id) return;
    this._dragon = id;
    this.setModelURL(id, PartType.dragon);
  }

  /** Draws a part in front of all others. */
  setZorder(partType: PartKind): void {
    const part = this.getPartByType(partType);
    if (part) part.z = IN_FRONT;
  }
}
