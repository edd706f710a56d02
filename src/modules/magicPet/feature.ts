import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ADVANCE, CIRCLES, FEEDING, REFINING } from "./functions";
import { MagicPetCtrl } from "./MagicPetCtrl";

const ATLASES = ["common", "item", "magicPet", "immortal"].map((name) => `res/atlas/${name}.atlas`);
const WITH_STARS = [...ATLASES, "res/atlas/ride.atlas"];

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
} satisfies Feature;
