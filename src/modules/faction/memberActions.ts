import { PlayerModel } from "../player/PlayerModel";
import { actionsOf, type MemberAction } from "./rules";

/** Nobody manages himself. */
export const actionsFor = (ownPost: number, post: number, actorId: number): readonly MemberAction[] =>
  actorId === PlayerModel.instance.actorId ? [] : actionsOf(ownPost, post);
