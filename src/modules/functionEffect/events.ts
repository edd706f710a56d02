/*
 * Types FUNCTION_EFFECT with the reply's own fields: function id, then effects.
 */
import type { Replied } from "../../net/message";
import type { functionEffect } from "../funcOpen/messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    FUNCTION_EFFECT: [...Replied<typeof functionEffect>];
  }
}
