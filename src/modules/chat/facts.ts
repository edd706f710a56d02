/** What was said last, as rich text, and where. */
export type ChatLine = readonly [html: string, channel: number];

/** Who has said something in the chat. */
export type ChatSender = readonly [
  id: number,
  unused1: unknown,
  name: string,
  occ: number,
  unused4: unknown,
  svip: number,
  unused6: unknown,
  unused7: unknown,
  unused8: unknown,
  unused9: unknown,
  vip: number,
  headIcon: number,
  headFrame: number,
  unused13: unknown,
  unused14: unknown,
  /** The group of servers that he plays on. */
  zone: number,
];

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
  /** The player whose details were asked for last, once "OTHER_PLAYER_INFO" has told that they are there. */
  player: null as OtherPlayerInfo | null,
  askPlayer: (_id: number): void => {},
  confirmBlackList: (_player: ChatSender): void => {},
};
