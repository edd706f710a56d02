import type { Content } from "../table";

/** What players wear and ride. */
export default {
  exterior: [
    { id: 1, name: "探墓行装", path: "role/1", femaleRes: 2, type: 1 },
    { id: 2, name: "探墓行装", path: "role/2", type: 1 },
    { id: 101, name: "青锋剑", path: "weapon/101", femaleRes: 102, type: 2 },
    { id: 102, name: "青锋剑", path: "weapon/102", type: 2 },
    { id: 103, name: "降魔杖", path: "weapon/103", femaleRes: 104, type: 2 },
    { id: 104, name: "降魔杖", path: "weapon/104", type: 2 },
    { id: 201, name: "金羽翼", path: "bag/201", femaleRes: 202, type: 3 },
    { id: 202, name: "金羽翼", path: "bag/202", type: 3 },
    { id: 301, name: "西域良驹", path: "vehicle/301", type: 4 },
    { id: 302, name: "机关木牛", path: "vehicle/302", type: 4 },
  ],
} satisfies Content;
