/*
 * Supplies the shared people page with what it needs to list enemies: the limit and the list are
 * functions, so each call reads the model's present values.
 */
import { ChatEnemyListItem } from "./ChatEnemyListItem";
import { ChatModel } from "./ChatModel";
import { ChatPeoplePanel, type PeoplePage } from "./ChatPeoplePanel";

/** Who has defeated the player, and how often. */
export class ChatEnemyPanel extends ChatPeoplePanel {
  protected readonly page: PeoplePage = {
    columns: ["玩家", "惨败次数"],
    emptyText: "仇人中没有玩家",
    event: "CHAT_ENEMY_LIST_UPDATE",
    row: ChatEnemyListItem,
    most: () => ChatModel.instance.mostEnemies,
    people: () => ChatModel.instance.enemyList,
  };
}
