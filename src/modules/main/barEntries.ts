import { isOffered } from "./entries";
import { LeftBottomModel, PETS } from "./LeftBottomModel";

/** A button of the bar at the bottom of the main screen. */
export interface BarEntry {
  readonly funcId: number;
  readonly icon: string;
  /** The function's own name where nothing is set. */
  readonly label?: string;
  /** Functions that are found behind it: what is new of them flies there. */
  readonly flyFuncs: readonly number[];
  /** The panels whose sprint ranking it has a sign for. */
  readonly sprints?: readonly number[];
}

export const ROLE: BarEntry = {
  funcId: 101,
  icon: "zhujiemian/icon_zjm_juese_nan.png",
  flyFuncs: [26, 10, 11, 238, 101],
  sprints: [2663],
};
const SKILLS: BarEntry = { funcId: 102, icon: "zhujiemian/icon_zjm_jineng.png", flyFuncs: [15, 102] };
export const PET: BarEntry = {
  funcId: PETS,
  icon: "zhujiemian/icon_zjm_chongwu.png",
  flyFuncs: [2, 3, 4, 12, 13, 14, 122, 126, 103],
  sprints: [501, 521],
};
const BEASTS: BarEntry = { funcId: 91000, icon: "zhujiemian/icon_zjm_boss.png", flyFuncs: [91000] };
export const TOMB: BarEntry = {
  funcId: 46,
  icon: "zhujiemian/icon_zjm_tianguan.png",
  label: "探墓",
  flyFuncs: [18200],
};
/** Is played before the way into the tomb has opened. */
export const GAME: BarEntry = { funcId: 9004, icon: "zhujiemian/icon_zjm_zongzi.png", flyFuncs: [9004] };
const MOUNTS: BarEntry = {
  funcId: 106,
  icon: "zhujiemian/icon_zjm_zuoqi.png",
  flyFuncs: [16, 76, 29, 30, 31, 32, 33, 34, 106, 181, 182, 323, 174, 175, 176, 177, 178, 179, 194],
};
const FORGE: BarEntry = {
  funcId: 104,
  icon: "zhujiemian/icon_zjm_duanzao.png",
  flyFuncs: [17, 18, 104, 192, 190],
};
const BAG: BarEntry = { funcId: 105, icon: "zhujiemian/icon_zjm_beibao.png", flyFuncs: [19, 27, 28, 48, 105] };
export const MORE: BarEntry = { funcId: 0, icon: "zhujiemian/icon_zjm_gengduo.png", label: "更多", flyFuncs: [] };

/** What the bar offers now, from left to right, around what stands in the middle. */
export function shownEntries(middle: BarEntry): readonly BarEntry[] {
  const model = LeftBottomModel.instance;
  const hasBeasts = model.showBtnHalvic();
  const last = hasBeasts && !model.showBtnMore() ? PET : MORE;
  const entries = [ROLE, SKILLS, hasBeasts ? BEASTS : PET, middle, MOUNTS, FORGE, BAG, last];
  return entries.filter((entry) => {
    if (entry === middle) return true;
    return entry === MORE ? model.showBtnMore() : isOffered(entry.funcId);
  });
}
