const ATLASES = [
  // Without a line the sign that waits for it can't be fetched any more.
  "resources/ui_effect/loadingWhite",
  // The windows that a new player soon opens, in the order of their use.
  ...["tips", "jiesuan", "player", "zujian", "jingjifuben", "store"].map((name) => `res/atlas/${name}`),
];

/** What the client fetches in the background once the player is in the world. */
export const backgroundFiles = ATLASES.flatMap((path) => [`${path}.atlas`, `${path}.png`]);
