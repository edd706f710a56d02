import type { Feature } from "../core/Feature";

export default {
  entries: {
    9004: { bar: { icon: "zhujiemian/icon_zjm_zongzi.png" }, flyFuncs: [9004] },
  },
} satisfies Feature;
