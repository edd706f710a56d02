import type { ChatSender } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** A line has come, in whatever channel. */
    CHAT_UPDATE: [];
    JIUZHOU_MESSAGE_UPDATE: [];
    CROSS_MESSAGE_UPDATE: [];
    BENFU_MESSAGE_UPDATE: [];
    FACTION_MESSAGE_UPDATE: [];
    SYSTEM_MESSAGE_UPDATE: [];
    /** `isRecord`: the line is an old one. */
    MARRIAGE_MESSAGE_UPDATE: [isRecord: boolean];
    ENEMY_MESSAGE_UPDATE: [isRecord: boolean];
    /** What became of the player's own line. */
    SEND_RESULT: [code: number];
    /** The player has picked a face for his text. */
    CHECKED_FACE: [];
    /** The head of somebody in the chat has been tapped. */
    CHAT_SHOWOPR: [sender: ChatSender];
    CHAT_FACES_UPDATE: [];
    CHAT_BLACK_LIST_UPDATE: [];
    CHAT_ENEMY_LIST_UPDATE: [];
    /** Details of another player have come. */
    OTHER_PLAYER_INFO: [];
  }
}
