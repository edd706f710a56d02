import { wayIcons } from "../pictures/ways";
import { shopAsks } from "../plan/economy";
import { sold } from "../plan/materials";
import type { Content } from "../table";

const GEMS = [40110001, 40210001, 40310001, 40410001, 40510001];

export default {
  mall: GEMS.map((id) => sold(id, shopAsks.gem)),
  get_way: [
    { id: 1, icon: wayIcons.gates, text: "闯关", target: [46] },
    { id: 2, icon: wayIcons.role, text: "更换装备", target: [101] },
    { id: 3, icon: wayIcons.bag, text: "整理背包", target: [105] },
    { id: 4, icon: wayIcons.strengthening, text: "强化装备", target: [17] },
    { id: 500, icon: wayIcons.events, text: "游戏活动" },
  ],
} satisfies Content;
