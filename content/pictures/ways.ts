import type { PictureWish } from "../../tools/content/PictureWish";

/** The pictures of the places where things can be got, by name. */
export const wayIcons = { gates: "btn_tianguan", events: "btn_fuli", role: "btn_juese", bag: "btn_beibao" } as const;

/** Tabs of the bar below the panels have one picture as they lie there and one for the chosen one. */
const tabIcons = ["btn_beibao", "btn_huishou", "btn_juese"];

const names = [...Object.values(wayIcons), ...tabIcons.flatMap((name) => [`${name}0`, `${name}1`])];

const pictures: readonly PictureWish[] = names.map((name) => ({
  skin: `resources/icon/tab/${name}.png`,
  width: 128,
  height: 128,
}));
export default pictures;
