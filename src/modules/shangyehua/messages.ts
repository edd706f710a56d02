import { reply } from "../../net/message";

/** Comes at the login and after each payment for it. */
export const supremePrivilege = reply<readonly [leftMs: number]>(16818590);
