/*
 * Supplies the shared people page with what is special to blocked players.
 */
import { ChatBlackListItem } from "./ChatBlackListItem";
import { ChatModel } from "./ChatModel";
import { ChatPeoplePanel, type PeoplePage } from "./ChatPeoplePanel";

/** Who isn't heard any more. */
export class ChatBlackListPanel extends ChatPeoplePanel {
  protected readonly page: PeoplePage = {
    columns: ["玩家", "操作"],
    emptyText: "黑名单中没有玩家",
    event: "CHAT_BLACK_LIST_UPDATE",
    row: ChatBlackListItem,
    // Functions rather than values, so the page reads the model's current state whenever it calls
    // them.
    most: () => ChatModel.instance.mostBlocked,
    people: () => ChatModel.instance.blackList,
  };
}
