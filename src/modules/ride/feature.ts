import type { Feature } from "../core/Feature";

export default {
  entries: {
    106: {
      bar: { icon: "zhujiemian/icon_zjm_zuoqi.png" },
      flyFuncs: [16, 76, 29, 30, 31, 32, 33, 34, 106, 181, 182, 323, 174, 175, 176, 177, 178, 179, 194],
    },
  },
} satisfies Feature;
