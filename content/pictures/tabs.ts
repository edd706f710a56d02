import { existsSync, readdirSync, readFileSync } from "node:fs";
import type { PictureWish } from "../../tools/content/PictureWish";

const modules = new URL("../../src/modules/", import.meta.url);
const features = readdirSync(modules)
  .map((name) => new URL(`${name}/feature.ts`, modules))
  .filter((file) => existsSync(file))
  .map((file) => readFileSync(file, "utf8"));

/** The tabs of all features, read as text: loading the features would load the game. */
const icons = features.flatMap((source) =>
  [...source.matchAll(/enterFuncId: [^}]*?\bicon: "(\w+)"/g)].map(([, icon]) => icon),
);

/** Tabs of the festival look different in its second edition, which names its number between. */
const FESTIVAL = 86000;
const ofFestival = features.flatMap((source) =>
  [...source.matchAll(new RegExp(`enterFuncId: ${FESTIVAL}[^}]*?\\bicon: "(\\w+)"`, "g"))].map(
    ([, icon]) => `${icon}_1_`,
  ),
);

/** Tabs of the bar below the panels have one picture as they lie there and one for the chosen one. */
const pictures: readonly PictureWish[] = [...icons, ...ofFestival]
  .flatMap((icon) => [`${icon}0`, `${icon}1`])
  .map((name) => ({ skin: `resources/icon/tab/${name}.png`, width: 128, height: 128 }));
export default pictures;
