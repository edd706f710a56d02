import { pageTab, redDot } from "../../common/ui/panelParts";

const tab = { ...pageTab, y: 0, width: 204 } as const;
const dot = { ...redDot, x: 182, y: -8 } as const;

/** Below all that they show: the way between the bosses of other servers, of the holy domain and at home. */
export const homeTabs = {
  type: "Box",
  x: 46,
  y: 1072,
  width: 628,
  height: 58,
  child: [
    { ...tab, var: "universeBossBtn", label: "跨服首领", guideCompId: 64, child: [{ ...dot, var: "threeWorldsRP" }] },
    { ...tab, var: "shengYuBossBtn", label: "圣域", x: 212, child: [{ ...dot, var: "shengYuBossRP" }] },
    {
      ...tab,
      var: "bossHomeBtn",
      label: "首领之家",
      guideCompId: 66,
      x: 424,
      child: [{ ...dot, var: "bossHomeRP" }],
    },
  ],
} as const;
