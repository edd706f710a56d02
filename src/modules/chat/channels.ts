/*
 * Describes the chat channels in one table: name, colour, the event that tells of a new line, and
 * the window and function that belong to it. The key is the channel number that a message carries,
 * so world stands under 7.
 */
import type { GameSignal } from "../../base/GameEvents";
import { ChatChannel } from "./messages";

interface ChannelRecord {
  readonly name: string;
  readonly colour: string;
  /**
   * The two events named here carry a flag that tells old lines from new ones; the other events in
   * this table carry nothing.
   */
  readonly event: GameSignal | "MARRIAGE_MESSAGE_UPDATE" | "ENEMY_MESSAGE_UPDATE";
  /**
   * Must be the id of a window that the feature registers.
   */
  readonly panelId: number;
  /** 0: it is always open. */
  readonly funcId: number;
  /** Its lines show on the main screen too. */
  readonly isPreviewed: boolean;
}

const { cross, own, system, guild, marriage, world, enemy } = ChatChannel;

/**
 * Channel 0 has no record, so a lookup by a message's channel can find nothing.
 */
export const channels: Readonly<Record<number, ChannelRecord>> = {
  [world]: {
    name: "世界",
    colour: "#ffd592",
    event: "JIUZHOU_MESSAGE_UPDATE",
    panelId: 147,
    funcId: 113,
    isPreviewed: true,
  },
  [cross]: {
    name: "跨服",
    colour: "#c46bff",
    event: "CROSS_MESSAGE_UPDATE",
    panelId: 231,
    funcId: 24001,
    isPreviewed: true,
  },
  [own]: {
    name: "本服",
    colour: "#3fa8ff",
    event: "BENFU_MESSAGE_UPDATE",
    panelId: 150,
    funcId: 114,
    isPreviewed: true,
  },
  [guild]: {
    name: "帮会",
    colour: "#2be45c",
    event: "FACTION_MESSAGE_UPDATE",
    panelId: 276,
    funcId: 456,
    isPreviewed: true,
  },
  [marriage]: {
    name: "情缘",
    colour: "#ff8fb0",
    event: "MARRIAGE_MESSAGE_UPDATE",
    panelId: 2502,
    funcId: 399,
    isPreviewed: true,
  },
  [system]: {
    name: "系统",
    colour: "#ef432c",
    event: "SYSTEM_MESSAGE_UPDATE",
    panelId: 151,
    funcId: 0,
    isPreviewed: true,
  },
  [enemy]: {
    name: "仇人",
    colour: "#ff7462",
    event: "ENEMY_MESSAGE_UPDATE",
    panelId: 720,
    funcId: 0,
    isPreviewed: false,
  },
};
