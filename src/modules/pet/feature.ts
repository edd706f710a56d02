import type { Feature } from "../core/Feature";

export default {
  entries: {
    310: {
      bar: { icon: "zhujiemian/icon_zjm_chongwu.png", sprints: [501, 521] },
      flyFuncs: [2, 3, 4, 12, 13, 14, 122, 126, 103],
    },
  },
} satisfies Feature;
