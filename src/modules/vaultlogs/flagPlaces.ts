/** Where the ten flags of a chapter stand on its way down, from the first to the last. */
export const flagPlaces: readonly (readonly [x: number, y: number])[] = [
  [288, 588],
  [478, 540],
  [596, 408],
  [520, 270],
  [396, 250],
  [270, 368],
  [108, 476],
  [14, 380],
  [78, 256],
  [262, 200],
];

/** Where the player stands between two of them. */
export const placesBetween: readonly (readonly [x: number, y: number])[] = [
  [429, 577],
  [562, 434],
  [577, 346],
  [488, 293],
  [370, 321],
  [213, 435],
  [49, 438],
  [74, 338],
  [194, 249],
];
