import { none, reply, request } from "../../net/message";

export const askOfflineEarnings = request(2099152, none);
/** What the role has earned while the player was away has been paid already. */
export const offlineEarnings = reply<readonly [experience: number, copper: number, minutes: number]>(16779516);
