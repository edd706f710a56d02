import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";

/** Which looks the spirit pet and the mount have taken on. */
export class IllusionModel {
  static get instance(): IllusionModel {
    return ModulesUtil.getInstance(IllusionModel);
  }

  /** The illusion that was last sent to be activated or raised. */
  _magicSelectId = 0;
  private petLook = 0;
  private mountLook = 0;

  /** The look of the spirit pet; 0 until it is known. */
  get magicShowId(): number {
    return this.petLook;
  }

  set magicShowId(id: number) {
    this.petLook = id;
    GlobalData.dispatcher.event("MAGIC_PET_HUANHUA_SHOWID");
  }

  /** The look of the mount; 0 until it is known. */
  get rideMagicShowId(): number {
    return this.mountLook;
  }

  set rideMagicShowId(id: number) {
    this.mountLook = id;
    GlobalData.dispatcher.event("MAGIC_WEAPON_HUANHUA_SHOWID");
  }
}
