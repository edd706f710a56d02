import type { Feature } from "../core/Feature";

const BOSSES = 61;

/** All that leads to bosses stands in one row, whichever feature shows them. */
export default {
  entries: {
    9004: { bar: { icon: "zhujiemian/icon_zjm_zongzi.png" }, flyFuncs: [9004] },
  },
  tabs: [
    {
      enterFuncId: BOSSES,
      label: "野外首领",
      icon: "btn_yewaishouling",
      panels: [
        [901201, "singleBossRP"],
        [40, "multiBossRP"],
      ],
    },
    { enterFuncId: BOSSES, label: "剧情粽子", icon: "btn_juqingzongzi", panels: [[901202]], place: 2 },
  ],
} satisfies Feature;
