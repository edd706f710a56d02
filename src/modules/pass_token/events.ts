/*
 * Declares what the pass events carry and which red point names the passes may use.
 */
import type { PassData } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    SOARING_TASK_UPDATE: [data: PassData];
    MARRIAGE_TOKEN_UPDATA: [data: PassData];
  }

  interface RedPoints {
    [name: `${string}TokenRewardRP`]: boolean;
    [name: `${string}TokenTaskRP`]: boolean;
  }
}
