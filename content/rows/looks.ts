import type { Content } from "../table";

/** What players wear before they have something better. */
export default {
  exterior: [
    { id: 1, name: "探墓行装", path: "role/1", femaleRes: 2, type: 1 },
    { id: 2, name: "探墓行装", path: "role/2", type: 1 },
    { id: 101, name: "青锋剑", path: "weapon/101", femaleRes: 102, type: 2 },
    { id: 102, name: "青锋剑", path: "weapon/102", type: 2 },
  ],
} satisfies Content;
