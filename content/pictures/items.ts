/*
 * Keeps one table from numbers to icon names and derives everything else from it: lookups in both
 * directions and the wishes for pictures. An ordinary number gives a large and a small picture in
 * `item`. A name in `RUNES` gives the same pair again in `lingbao`, so 33 makes four: 33.png and
 * 33_s.png in both folders.
 */
import type { PictureWish } from "../../tools/content/PictureWish";
import type { IconName } from "../../tools/look/ui/icons";

/** Rows name an item's picture by a number. What each number shows; a number keeps its meaning for ever. */
const shown = {
  1: "ingots",
  2: "ingot",
  3: "copper",
  4: "coin",
  5: "book",
  6: "manual",
  7: "crystal",
  8: "furnace",
  9: "compass",
  10: "rune",
  11: "bag",
  12: "herb",
  13: "jade",
  14: "trophy",
  15: "shovel",
  16: "guildFlag",
  17: "medal",
  18: "token",
  19: "pearl",
  20: "calendar",
  21: "ore",
  22: "amethyst",
  23: "topaz",
  24: "ruby",
  25: "elixir",
  26: "potion",
  27: "chest",
  28: "gift",
  29: "redPacket",
  30: "sapphire",
  31: "emerald",
  32: "bloodstone",
  33: "fireRune",
  34: "claw",
  35: "fang",
  36: "skull",
  37: "feather",
  38: "heart",
  39: "pill",
  40: "seal",
  41: "dagger",
  42: "sword",
  43: "saber",
  44: "helmet",
  45: "armour",
  46: "bracer",
  47: "boots",
  48: "cloak",
  49: "belt",
  50: "ring",
  51: "talisman",
  52: "scroll",
  53: "earthRune",
  54: "windRune",
  55: "thunderRune",
  56: "coreRune",
  60: "peach",
  90: "dragonHorn",
  91: "phoenixFeather",
  92: "turtleShell",
  93: "flameClaw",
  70: "egg",
  100: "snareUmbrella",
  101: "sunHammer",
  102: "longBow",
  103: "kingsSword",
  104: "ringedStaff",
  105: "moonWheel",
  106: "soulSeal",
  107: "soulArmour",
  108: "soulCrown",
  109: "soulPendant",
  110: "soulBanner",
  111: "key",
} as const satisfies Readonly<Record<number, IconName>>;

/**
 * The union of names that have a number, narrower than `IconName`; `as const` on the table keeps
 * the literal names it is built from.
 */
type Shown = (typeof shown)[keyof typeof shown];

/**
 * The same table under a wider type: a caller may look up any string and must deal with undefined,
 * as for "57", which has no entry.
 */
export const iconOfNumber: Readonly<Record<string, IconName | undefined>> = shown;

/**
 * Reverses the table, which works because no name occurs twice. If one did, the higher number
 * would win, since integer keys are listed in ascending order.
 */
const numbers = new Map(Object.entries(shown).map(([number, name]) => [name, number]));

/**
 * Gives the number as a string, so "pearl" returns "19". The parameter type turns away names
 * without a number when compiling.
 */
export const itemIcon = (name: Shown): string => numbers.get(name) ?? "";

/** Runes have a folder of their own. */
const RUNES: readonly string[] = [
  "rune",
  "fireRune",
  "earthRune",
  "windRune",
  "thunderRune",
  "coreRune",
  "seal",
] satisfies readonly Shown[];

/** Each picture large for slots and small for lines of text. */
const pictures: readonly PictureWish[] = Object.entries(shown).flatMap(([number, name]) =>
  (RUNES.includes(name) ? ["item", "lingbao"] : ["item"]).flatMap((folder) => [
    { skin: `resources/icon/${folder}/${number}.png`, width: 100, height: 100 },
    { skin: `resources/icon/${folder}/${number}_s.png`, width: 50, height: 50 },
  ]),
);
export default pictures;
