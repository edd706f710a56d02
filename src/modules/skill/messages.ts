import { int, none, reply, request, tuple } from "../../net/message";

/** The secret arts bring more of this later; the role's own skills come first. */
export const askSkills = request(2097852, none);
export const skills =
  reply<
    readonly [list: readonly (readonly [skillClass: number, level: number])[], linked: readonly number[], fight: number]
  >(16778116);
/** A skill has been learnt or has risen. */
export const skillChange = reply<readonly [skillClass: number, level: number]>(16778117);

/** Learns a skill for the items that it costs. */
export const learnSkill = request(2097851, tuple(int));
export const skillLearnt = reply<readonly [code: number]>(16778122);
