/*
 * Registers the module: its two controllers, a window for each sprint page, the list of places,
 * the tabs, and where the entry leads. The panel windows are built from sprintPages and share one
 * view, so they differ just in their panel id and the function that goes with it.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SprintRankCtrl } from "./SprintRankCtrl";
import { SprintRankModel } from "./SprintRankModel";
import { SprintRankTaskCtrl } from "./SprintRankTaskCtrl";
import { sprintPages } from "./types";

const SPRINT = 125;
const SOARING = 164;

const atlas = (...names: readonly string[]): string[] => names.map((name) => `res/atlas/${name}.atlas`);

/**
 * The tabs repeat by hand the panel ids and red points of sprintPages. A page that is added or
 * renumbered there has to be changed here too, or tab and window no longer match.
 */
export default {
  controllers: [() => SprintRankCtrl.instance, () => SprintRankTaskCtrl.instance],
  windows: [
    ...sprintPages.map(([, funcId, panelId]) => {
      return [
        panelId,
        PANEL,
        () => import("./SprintPanel"),
        atlas("common", "item", "sprint_rank"),
        1,
        funcId,
      ] as const;
    }),
    [191, DIALOG, () => import("./SprintRankAlert"), atlas("common"), 0, 0],
  ],
  tabs: [
    { enterFuncId: SPRINT, label: "伙伴", icon: "btn_huobanbang", panels: [[180, "sprintRankXianQiRP"]] },
    { enterFuncId: SPRINT, label: "座驾", icon: "btn_zuojiabang", panels: [[181, "sprintRankLingChongRP"]] },
    { enterFuncId: SPRINT, label: "神武", icon: "btn_shenwubang", panels: [[182, "sprintRankShenBingRP"]] },
    { enterFuncId: SPRINT, label: "背饰", icon: "btn_beishibang", panels: [[183, "sprintRankXianYiRP"]] },
    { enterFuncId: SPRINT, label: "天眼", icon: "btn_tianyanbang", panels: [[184, "sprintRankFaBaoRP"]] },
    { enterFuncId: SPRINT, label: "纹身", icon: "btn_wenshenbang", panels: [[185, "sprintRankEquipmentRP"]] },
    { enterFuncId: SPRINT, label: "通灵", icon: "btn_tonglingbang", panels: [[186, "sprintRankFighitingRP"]] },
  ],
  ways: {
    [SPRINT]: () => {
      if (FuncOpenModel.instance.getFuncIsOpen(SOARING)) return SOARING;
      const { curType } = SprintRankModel.instance;
      // Type 3 leads to 134. With no sprint running, or a type without a page, the first page is
      // taken, 132.
      return sprintPages.find(([type]) => type === curType)?.[1] ?? sprintPages[0]?.[1] ?? 0;
    },
  },
} satisfies Feature;
