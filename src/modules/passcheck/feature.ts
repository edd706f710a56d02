/*
 * Registers the battle passes with the game: their controller, their windows and the tabs that
 * lead to them. Each entry of battlePasses gets a window of its own, yet all of these load the
 * same PassCheckPanel; only the two dialogs have classes of their own. The import functions put
 * off loading a class until they are called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { battlePasses } from "./battlePasses";
import { PasscheckCtrl } from "./PasscheckCtrl";

/**
 * All four tabs enter through this one function and differ in label, icon, place and panel.
 */
const PASSES = 42200;
const ATLASES = ["common", "item", "marriageToken", "passcheck"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => PasscheckCtrl.instance],
  windows: [
    ...battlePasses.map(
      ({ window, funcId }) => [window, PANEL, () => import("./PassCheckPanel"), ATLASES, 1, funcId] as const,
    ),
    [902321, DIALOG, () => import("./PasscheckAwardAlert"), ATLASES, 0, 0],
    [902322, DIALOG, () => import("./PasscheckBuyAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: PASSES, label: "倒斗战令", icon: "btn_daodouzhanling", panels: [[902317, "passcheck_lanyuanRP"]] },
    {
      enterFuncId: PASSES,
      label: "等级战令",
      icon: "btn_dengjizhanling",
      place: 1,
      panels: [[902318, "passcheck_levelRP"]],
    },
    {
      enterFuncId: PASSES,
      label: "首领战令",
      icon: "btn_shoulingzhanling",
      place: 2,
      panels: [[902319, "passcheck_huoyueRP"]],
    },
    {
      enterFuncId: PASSES,
      label: "副本战令",
      icon: "btn_fubenzhanling",
      place: 3,
      panels: [[902320, "passcheck_ticketRP"]],
    },
  ],
} satisfies Feature;
