import type { Cell } from "../../game/map/cells";

/** What client, server and rows all know of the realm of the five elements. */

export const REALM_SCENE = 62;
export const [REALM_FUNC, CULTIVATION_FUNC] = [92004, 901950] as const;
/** What raises seals and the places of arrays, and what wakes the spirit beasts. */
export const [SEAL_DUST, PLACE_DUST, BEAST_SHARD] = [18241901, 18241902, 18241903];

export const [WOOD, FIRE, EARTH, METAL, WATER] = [1, 2, 3, 4, 5];
export const ELEMENTS = [WOOD, FIRE, EARTH, METAL, WATER] as const;
export const ELEMENT_NAMES = ["木", "火", "土", "金", "水"] as const;
export const ELEMENT_COLOURS = ["#9eff4c", "#ff604f", "#ffb36f", "#fffc44", "#58edff"] as const;

export const nameOf = (element: number): string => ELEMENT_NAMES[element - 1] ?? "";
export const colourOf = (element: number): string => ELEMENT_COLOURS[element - 1] ?? "#ffffff";
export const tokenIcon = (element: number): string => `wuxinghuanjing/icon_${element}.png`;

/** Water feeds wood, wood feeds fire, and so on round the circle. */
export const feederOf = (element: number): number => (element === WOOD ? WATER : element - 1);
/** Wood breaks earth, fire melts metal, earth dams water, metal fells wood, water quenches fire. */
export const masteredBy = (element: number): number => ((element + 1) % ELEMENTS.length) + 1;

/** What players and guilds are ranked by in a week, and the rewards of the first zone; further ones follow. */
export const [PLAYER_RANK, GUILD_RANK] = [51, 52];
export const [PLAYER_REWARDS, GUILD_REWARDS] = [39, 43];
/** Guild rewards are for members who have passed so many floors themselves. */
export const GUILD_SHARE = 180;

/** The path nodes of its map, in the order of the buttons that lead there: the four altars, then the centre. */
export const AREA_NODES: readonly number[] = [2, 3, 4, 5, 1];
export const AREA_NAMES = ["东", "南", "西", "北"] as const;
export const CENTRE = 1;
export const CENTRE_BUTTON = AREA_NODES.indexOf(CENTRE);

/** Where a cell of the realm lies on the small map that players see there; markers stand left of it and above. */
export const SMALL_MAP = { cellWidth: 3.6, cellHeight: 2.8, marker: { x: 58, y: 38 } } as const;
export const onSmallMap = ({ x, y }: Cell): readonly [x: number, y: number] => [
  Math.round(x * SMALL_MAP.cellWidth + SMALL_MAP.marker.x),
  Math.round(y * SMALL_MAP.cellHeight + SMALL_MAP.marker.y),
];

/** Slots of an array: [place, item, level]; the eye is place 0, and item 0 is none. */
export type ArraySlot = readonly [place: number, itemId: number, level: number];
