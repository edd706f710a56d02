import type { Feature } from "../core/Feature";

export default {
  entries: {
    104: { bar: { icon: "zhujiemian/icon_zjm_duanzao.png" }, flyFuncs: [17, 18, 104, 192, 190] },
  },
} satisfies Feature;
