import { enterGrowth } from "./growth";
import type { RideCommonCtrl } from "./RideCommonCtrl";

const members = new Map<number, RideCommonCtrl>();

/** Every appearance system enters itself with its controller. */
export function enterMember(ctrl: RideCommonCtrl): void {
  members.set(ctrl.system.skinFuncID, ctrl);
  enterGrowth(ctrl);
}

/** The appearance systems by the functions of their skins. */
export const memberOf = (skinFuncID: number): RideCommonCtrl | undefined => members.get(skinFuncID);
