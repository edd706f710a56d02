import type { Feature } from "../core/Feature";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SprintRankCtrl } from "./SprintRankCtrl";
import { SprintRankModel } from "./SprintRankModel";
import { SprintRankTaskCtrl } from "./SprintRankTaskCtrl";
import { sprintPages } from "./types";

const SPRINT = 125;
const SOARING = 164;

export default {
  controllers: [() => SprintRankCtrl.instance, () => SprintRankTaskCtrl.instance],
  ways: {
    [SPRINT]: () => {
      if (FuncOpenModel.instance.getFuncIsOpen(SOARING)) return SOARING;
      const { curType } = SprintRankModel.instance;
      return sprintPages.find(([type]) => type === curType)?.[1] ?? sprintPages[0]?.[1] ?? 0;
    },
  },
} satisfies Feature;
