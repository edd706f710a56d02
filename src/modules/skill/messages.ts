import { none, reply, request } from "../../net/message";

/** The secret arts bring more of this later; the role's own skills come first. */
export const askSkills = request(2097852, none);
export const skills =
  reply<
    readonly [list: readonly (readonly [skillClass: number, level: number])[], linked: readonly number[], fight: number]
  >(16778116);
