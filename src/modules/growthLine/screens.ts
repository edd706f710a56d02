import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import type { Tab } from "../bottomTab/tabRows";
import type { Way } from "../core/windowRules";
import type { Face, GrowthLine } from "./lines";

const facesOf = ({ levels, looks, souls }: GrowthLine): readonly Face[] => [levels, looks, souls];

/** What the screens of a line load before they open. */
export const ATLASES = ["common", "item", "immortal"].map((name) => `res/atlas/${name}.atlas`);

/** All three screens of a line behind one tab of the bar. */
export const panelsOf = (line: GrowthLine): Tab["panels"] =>
  facesOf(line).map(({ windowId, redPoints }) => [windowId, ...redPoints] as const);

/** Whoever comes by a function, from a tip for example, finds the bar too. */
export const waysOf = (line: GrowthLine): Readonly<Record<number, Way>> =>
  Object.fromEntries(
    facesOf(line).map(({ funcId, windowId }) => [
      funcId,
      (_funcId: number, param: unknown): number => {
        BottomTabCtrl.instance.openTabByPanel(windowId, param);
        return 0;
      },
    ]),
  );
