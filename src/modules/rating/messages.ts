import { none, request } from "../../net/message";

/** The player has been on the page where the host lets him rate the game. */
export const reportRating = request(2120003, none);
