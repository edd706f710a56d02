/*
 * Adds ENTER_ROLE, which carries a role, to the shared GameEvents types.
 */
import type { Role } from "./entity/Role";

declare module "../base/GameEvents" {
  interface GameEvents {
    ENTER_ROLE: [role: Role];
  }
}
