import { pageTab, redDot } from "../../common/ui/panelParts";

const tab = { ...pageTab, y: 0, width: 204 } as const;
const dot = { ...redDot, x: 182, y: -8 } as const;

/** The way between those who are met alone, on the field and in the clouds. */
export const bossTabs = {
  type: "Box",
  x: 46,
  y: 128,
  width: 628,
  height: 58,
  child: [
    {
      ...tab,
      var: "singleBoss",
      label: "个人首领",
      guideCompId: 59,
      child: [{ ...dot, var: "singleBossDot" }],
    },
    {
      ...tab,
      var: "multiBoss",
      label: "野外首领",
      guideCompId: 61,
      x: 212,
      child: [{ ...dot, var: "multiBossDot" }],
    },
    { ...tab, var: "yunMengBoss", label: "云梦秘境", x: 424, child: [{ ...dot, var: "yunMengBossDot" }] },
  ],
} as const;
