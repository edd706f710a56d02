import { int, none, reply, request, tuple } from "../../net/message";

export type Setting = readonly [id: number, value: number];

export const askSettings = request(2137601, none);
export const settings = reply<readonly [list: readonly Setting[]]>(16817601);
export const storeSetting = request(2137602, tuple(int, int));
/** Only the code; the whole list follows. */
export const settingStored = reply<readonly [code: number]>(16817602);
export const nameChanged = reply<readonly [actorId: number, name: string]>(16817603);
export const occupationChanged = reply<readonly [actorId: number, occupation: number]>(16817604);
