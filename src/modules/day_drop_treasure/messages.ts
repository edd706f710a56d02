import { none, reply, request } from "../../net/message";

export const askTreasures = request(2101452, none);
/** How many coffins the player has opened today. */
export const treasures = reply<readonly [count: number]>(16781716);
export const treasuresChanged = reply<readonly [count: number]>(16781717);
/** When new coffins come down, on the server's clock. */
export const nextTreasures = reply<readonly [next: number, closeNum: number]>(16781718);
