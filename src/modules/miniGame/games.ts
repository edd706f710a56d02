/** The games, as the server numbers them. */
export const [SHOOTING, BRONZE_GATE, ZOMBIES] = [1, 3, 4];
/** The function of the list that offers them. */
export const GAMES = 251;
