import type { RedPoint } from "../../base/GameEvents";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { PANEL, type ViewFile, type WindowRow } from "../core/WindowConfig";
import type { Way } from "../core/windowRules";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import type { AppearanceSystem } from "./systems";

const ATLASES = ["common", "item", "ride", "immortal", "right_top"].map((name) => `res/atlas/${name}.atlas`);

const rankPage =
  (system: AppearanceSystem): ViewFile =>
  async () => {
    const { RideRankPanel } = await import("./rank/RideRankPanel");
    return {
      Page: class extends RideRankPanel {
        protected readonly system = system;
      },
    };
  };

const skinPage =
  (system: AppearanceSystem): ViewFile =>
  async () => {
    const { RideSkinPanel } = await import("./skin/RideSkinPanel");
    return {
      Page: class extends RideSkinPanel {
        protected readonly system = system;
      },
    };
  };

/** The two pages of an appearance system. */
export const pagesOf = (system: AppearanceSystem): readonly WindowRow[] => [
  [system.rankWindow, PANEL, rankPage(system), ATLASES, 1, system.rankFuncID],
  [system.skinWindow, PANEL, skinPage(system), ATLASES, 1, system.skinFuncID],
];

/** The red points of its tabs: those of its ranks, and those of its skins. */
export const rankRedPoints = ({ prefix }: AppearanceSystem): readonly RedPoint[] => [
  `${prefix}_rankRP`,
  `skill_active_${prefix}RP`,
];
export const skinRedPoints = ({ prefix }: AppearanceSystem): readonly RedPoint[] =>
  [1, 2, 3].map((group) => `${prefix}_skinGroup${group}RP` as const);

/** Functions of skins lead to their page, with the item whose skin is wanted; who can't have skins yet sees the ranks. */
export const toSkins =
  ({ skinFuncID, skinWindow, rankWindow }: AppearanceSystem): Way =>
  (_funcId, itemId) => {
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(skinFuncID);
    BottomTabCtrl.instance.openTabByPanel(isOpen ? skinWindow : rankWindow, itemId);
    return 0;
  };
