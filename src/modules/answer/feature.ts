/*
 * Declares to the core what the quiz consists of: its controller, windows, guild tab and scene.
 * Window classes are named by dynamic imports, so their code is loaded on demand and not together
 * with this declaration. The scene refers to its four windows by the same numbers under which they
 * are registered, so the two places must agree.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import jiazu from "../jiazu/feature";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { AnswerCtrl, QUIZ, QUIZ_SCENE } from "./AnswerCtrl";
import { AnswerModel } from "./AnswerModel";
import { AnswerUnitModel } from "./AnswerUnitModel";

/**
 * Names become paths here: "item" gives res/atlas/item.atlas.
 */
const ATLASES = ["common", "item", "jiazudati"].map((name) => `res/atlas/${name}.atlas`);
const IN_SCENE = [...ATLASES, "res/atlas/zhujiemian.atlas", "res/atlas/faction.atlas"];
const GUILD = 119;
const [CHOICE, RANKING, INFORMATION, GAINS] = [901812, 901813, 901814, 901815];

/**
 * The tab points at window 901811 and the red point answerRP, so renaming either must be done in
 * both places.
 */
export default {
  controllers: [() => AnswerCtrl.instance],
  after: [jiazu],
  windows: [
    [901811, PANEL, () => import("./AnswerPanel"), ATLASES, 1, QUIZ],
    [CHOICE, PANEL, () => import("./ZDAnswerChoose"), IN_SCENE, 0, 0],
    [RANKING, PANEL, () => import("./ZDAnswerJiazuRankView"), IN_SCENE, 0, 0],
    [INFORMATION, PANEL, () => import("./ZDAnswerRTInfo"), IN_SCENE, 0, 0],
    [GAINS, PANEL, () => import("./ZDItemFloat"), IN_SCENE, 0, 0],
    [1220, DIALOG, () => import("../result/CommonRankResultAlert"), ATLASES, 0, 0],
  ],
  tabs: [{ enterFuncId: GUILD, label: "答题", icon: "btn_jzdati", panels: [[901811, "answerRP"]], place: 4 }],
  scenes: {
    [QUIZ_SCENE]: {
      windows: [RANKING, CHOICE, INFORMATION, GAINS],
      // The arrow puts off fetching the instance until the scene calls for it.
      begin: () => AnswerUnitModel.instance.setListeners(true),
      won: () => CommonResultUtil.getResultAnswer(AnswerModel.instance.getRewardList(0)),
    },
  },
} satisfies Feature;
