/*
 * Describes the festival draws to the rest of the game: controllers, windows and the tab that
 * gathers the four panels. Controllers are given as functions, so none is fetched while this
 * module loads, and each window's code is imported only when its loader is called. The window
 * numbers must agree with those used to open them elsewhere, such as 2689 and 902245. DrawGains is
 * listed under two numbers and tells them apart by its own.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ActivityCizhouGodBlessingGameCtrl } from "./ActivityCizhouGodBlessingGameCtrl";
import { ActivityCizhouIdentifyGameCtrl } from "./ActivityCizhouIdentifyGameCtrl";
import { ActivityCizhouWishGameCtrl } from "./ActivityCizhouWishGameCtrl";

/**
 * Names become paths: "cizhou" gives res/atlas/cizhou.atlas. The panels and most dialogs share
 * this list.
 */
const ATLASES = ["common", "item", "cizhou", "cizhoujianbao", "cizhouwufu"].map((name) => `res/atlas/${name}.atlas`);
/**
 * The two result windows need only these.
 */
const GAINS = ["common", "jiesuan"].map((name) => `res/atlas/${name}.atlas`);

/** What is drawn for at the festival: stones, wishes, and the favour of a god. */
export default {
  controllers: [
    () => ActivityCizhouIdentifyGameCtrl.instance,
    () => ActivityCizhouWishGameCtrl.instance,
    () => ActivityCizhouGodBlessingGameCtrl.instance,
  ],
  windows: [
    [902241, PANEL, () => import("./ActivityCizhouIdentifyGamePanel"), ATLASES, 1, 86003],
    [902242, PANEL, () => import("./ActivityCizhouWishGamePanel"), ATLASES, 1, 86002],
    [902243, PANEL, () => import("./ActivityCizhouGodBlessingPanel"), ATLASES, 1, 86004],
    [902244, PANEL, () => import("./ActivityCizhouGodBlessingExperiencePanel"), ATLASES, 1, 902244],
    [902245, DIALOG, () => import("./ActivityCizhouWishAllRewardDialog"), ATLASES, 0, 0],
    [902246, DIALOG, () => import("./ActivityCizhouGodBlessingShowDialog"), [...ATLASES, "res/atlas/ride.atlas"], 0, 0],
    [902247, DIALOG, () => import("./GodLockDialog"), ATLASES, 0, 0],
    [27001, DIALOG, () => import("./ActivityCizhouGodblessingRewardDialog"), ATLASES, 0, 0],
    [2691, DIALOG, () => import("./DrawGains"), GAINS, 0, 0],
    [2689, DIALOG, () => import("./DrawGains"), GAINS, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: 86000,
      label: "玩法",
      icon: "btn_shengdianwanfa",
      place: 7,
      panels: [
        [902241, "cizhouIdentifyGameRp"],
        [902242, "cizhouWishGameRp"],
        [902243, "cizhouGodGameRp"],
        [902244, "cizhouGodTaskRp"],
      ],
    },
  ],
} satisfies Feature;
