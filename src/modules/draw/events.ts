/*
 * Adds the events of the draws and the names of their red points to the shared interfaces by
 * declaration merging, so it has no effect at run time. An empty tuple marks an event without
 * arguments.
 */
import type { Replied } from "../../net/message";
import type { drawn } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The server has answered a draw. */
    DRAW_RESFIELDS: [reply: Replied<typeof drawn>];
    DRAW_UPDATE_STATE: [];
    DRAW_GIFT_STATE: [];
    DRAW_GIFT_SPACE: [];
    DRAW_BOX_STATE: [];
    PLAYER_UPDATE_XFCOIN: [];
  }

  interface RedPoints {
    drawRp: boolean;
    drawSpaceRp: boolean;
    drawLimitRp: boolean;
    guanghuanDrawRp: boolean;
    drawjfRp: boolean;
    drawfqRp: boolean;
    drawoqRp: boolean;
    drawbzRp: boolean;
    drawlbRp: boolean;
    drawkzRp: boolean;
    drawlcRp: boolean;
    drawBoxRp: boolean;
  }
}
