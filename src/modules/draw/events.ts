import type { Replied } from "../../net/message";
import type { drawn } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The server has answered a draw. */
    DRAW_RESFIELDS: [reply: Replied<typeof drawn>];
  }
}
