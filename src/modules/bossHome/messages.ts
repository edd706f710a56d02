import { none, reply, request } from "../../net/message";
import type { DropOwnerRecord } from "../bossDungeon/BossDungeonModel";

/** How many coffins may still be opened today free of charge. */
export type Openings = readonly [left: number, total: number];

export const askOpenTimes = request(2097166, none);
export const openTimes = reply<readonly [times: Openings]>(16777439);
export const openTimesChanged = reply<readonly [times: Openings]>(16777440);
export const dropOwners = reply<readonly [list: readonly DropOwnerRecord[]]>(16778432);
