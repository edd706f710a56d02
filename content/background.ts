/** The pictures of windows that a new player soon opens, in the order of their use. */
const ATLASES = ["tips", "jiesuan", "player", "zujian", "jingjifuben", "store"];

/** What the client fetches in the background once the player is in the world. */
export const backgroundFiles = ATLASES.flatMap((name) => [`res/atlas/${name}.atlas`, `res/atlas/${name}.png`]);
