import { none, reply, request } from "../../net/message";

type Items = readonly (readonly [itemId: number, count: number])[];

/** What the player has won since the realm opened. */
export const askRealm = request(2138362, none);
export const realm = reply<readonly [rewards: Items]>(16818426);
/** A timed scene has closed over the player. */
export const eventOver = reply<readonly [sceneType: number, rewards: Items]>(16818427);
/** A boss has fallen: what it has brought the player, and whether his was the last blow. */
export const bossAward = reply<readonly [bossId: number, isLastHit: boolean, rewards: Items]>(16818446);
