import { int, request, text, tuple } from "../../net/message";

/** Tells who has invited this player: his id and the token of his link. */
export const acceptInvitation = request(2110723, tuple(int, text));
