import type { Feature } from "../core/Feature";

export default {
  entries: {
    91000: { bar: { icon: "zhujiemian/icon_zjm_boss.png" }, flyFuncs: [91000] },
  },
} satisfies Feature;
