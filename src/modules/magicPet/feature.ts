/*
 * Registers the spirit pet with the rest of the game: its controller, four panels and three
 * dialogs, and a detour for item links. Each window's code sits behind a dynamic import in a
 * function, so it is loaded only once that function is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import type { Way } from "../core/windowRules";
import { ADVANCE, CIRCLES, FEEDING, REFINING } from "./functions";
import { MagicPetCtrl } from "./MagicPetCtrl";

const ATLASES = ["common", "item", "magicPet", "immortal"].map((name) => `res/atlas/${name}.atlas`);
const ILLUSIONS = 901461;
/**
 * The advance panel also borrows its star row and blessing bar from the ride module, hence the
 * extra atlas.
 */
const WITH_STARS = [...ATLASES, "res/atlas/ride.atlas"];

/** An item that wakes an illusion leads to where all of them are. */
const toIllusion: Way = (funcId, itemId) => {
  // Without a positive item id the link keeps its own function id; with one, the illusion window
  // is opened here and 0 is returned instead.
  if (typeof itemId !== "number" || itemId <= 0) return funcId;
  WindowManager.instance.open(ILLUSIONS, itemId);
  return 0;
};

export default {
  controllers: [() => MagicPetCtrl.instance],
  windows: [
    [10, PANEL, () => import("./MagicPetFeedPanel"), ATLASES, 1, FEEDING],
    [124, PANEL, () => import("./MagicPetRankPanel"), WITH_STARS, 1, ADVANCE],
    [125, PANEL, () => import("./MagicPetRefinePanel"), ATLASES, 1, REFINING],
    [169, PANEL, () => import("./MagicPetFaZhenPanel"), ATLASES, 1, CIRCLES],
    [901511, DIALOG, () => import("./MagicPetFeedSkillAlert"), ATLASES, 0, 0],
    [25, DIALOG, () => import("./MagicPetUpgradeSkillAlert"), ATLASES, 0, 0],
    [361, DIALOG, () => import("./MagicPetAutomaticPayAlert"), ATLASES, 0, 0],
  ],
  ways: { [ADVANCE]: toIllusion },
} satisfies Feature;
