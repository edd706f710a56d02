import type { CardTuple, ChatSender } from "./messages";

export type { CardTuple, ChatSender } from "./messages";

/** What was said last, as rich text, and where. */
export type ChatLine = readonly [html: string, channel: number];

/** What the chat knows of another player. */
export interface OtherPlayerInfo {
  /** "" for none. */
  readonly guildName: string;
  readonly partnerName: string;
  readonly power: number;
  readonly isOnline: boolean;
  readonly isMarked: boolean;
}

export const chatFacts = {
  /** The oldest first. */
  lines: (): readonly ChatLine[] => [],
  open: (_channel: number): void => {},
  canShowOff: (): boolean => false,
  /** Posts something that the player is proud of; the first number is its kind. */
  showOff: (_numbers: readonly number[], _texts: readonly string[]): void => {},
  /** Runs the link that the player has tapped in a rich text. */
  followLink: (_target: string): void => {},
  /** The player whose details were asked for last, once "OTHER_PLAYER_INFO" has told that they are there. */
  player: null as OtherPlayerInfo | null,
  /** The same as the server tells it. */
  card: (): CardTuple | null => null,
  askPlayer: (_id: number): void => {},
  confirmBlackList: (_player: ChatSender): void => {},
};
