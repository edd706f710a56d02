/** What a look is for. */
export const ExteriorType = {
  None: 0,
  Outfit: 1,
  Weapon: 2,
  Back: 3,
  SkyEye: 4,
  Ride: 5,
  Psychic: 6,
  Partner: 7,
  Pet: 8,
  Wenshen: 9,
  Collection: 10,
  Child: 11,
  Ring: 12,
} as const;
