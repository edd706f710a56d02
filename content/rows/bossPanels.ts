import { opens } from "../plan/opens";
import type { Content } from "../table";

/** The pages that lead to bosses whom many players fight. */
export default {
  ...opens({ 20: {} }),
  rule_help: [
    {
      id: 20020,
      title: "野外首领",
      text: "1. 野外首领与本服玩家共同挑战，被击败后一段时间复活。<br/>2. 对首领造成过伤害，首领倒下时即可获得奖励，并消耗1次挑战次数。<br/>3. 挑战次数每30分钟恢复1次，最多积累5次。<br/>4. 关注首领后，复活前会有提醒；开通专属秘书后，可自动前往挑战。",
    },
  ],
} satisfies Content;
