/** A button of the bar at the bottom of the main screen. */
export interface BarEntry {
  readonly funcId: number;
  readonly icon: string;
  /** The function's own name where nothing is set. */
  readonly label?: string;
  /** Functions that are found behind it: what is new of them flies there. */
  readonly flyFuncs: readonly number[];
}

export const TOMB: BarEntry = {
  funcId: 46,
  icon: "zhujiemian/icon_zjm_tianguan.png",
  label: "探墓",
  flyFuncs: [46, 18200],
};

export const barEntries: readonly BarEntry[] = [
  { funcId: 101, icon: "zhujiemian/icon_zjm_juese_nan.png", flyFuncs: [26, 10, 11, 238, 101] },
  { funcId: 102, icon: "zhujiemian/icon_zjm_jineng.png", flyFuncs: [15, 102] },
  { funcId: 103, icon: "zhujiemian/icon_zjm_haoyou.png", flyFuncs: [2, 3, 4, 12, 13, 14, 122, 126, 103] },
  TOMB,
  {
    funcId: 106,
    icon: "zhujiemian/icon_zjm_zuoqi.png",
    flyFuncs: [16, 76, 29, 30, 31, 32, 33, 34, 106, 181, 182, 323, 174, 175, 176, 177, 178, 179, 194],
  },
  { funcId: 104, icon: "zhujiemian/icon_zjm_duanzao.png", flyFuncs: [17, 18, 104, 192, 190] },
  { funcId: 105, icon: "zhujiemian/icon_zjm_beibao.png", flyFuncs: [19, 27, 28, 48, 105] },
];
