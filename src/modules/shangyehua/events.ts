/*
 * Adds this module's events, with the arguments that listeners get, and its three red point flags
 * to the shared game types.
 */
import type { PrivilegeData } from "./SyhModel";

declare module "../../base/GameEvents" {
  interface GameEvents {
    ZHIZUN_UPDATE: [];
    PRIVILEGE_UPDATE: [data: PrivilegeData];
    PRIVILEGE_REDPOINT: [];
    PRIVILEGE_LINGQU_RET: [privilegeId: number];
  }
  interface RedPoints {
    syh_priviege_rp1: boolean;
    syh_priviege_rp2: boolean;
    syh_priviege_rp3: boolean;
  }
}
