export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Who belongs to the team. */
    TEAM_BATTLE_MATCH_UPDATE: [];
    /** Whether it looks for others or is about to start. */
    TEAM_BATTLE_MATCH_STATE_UPDATE: [];
    TEAM_BATTLE_TIMES_UPDATE: [];
    TEAM_BATTLE_MAX_RECORD: [];
    /** The team is at another wave. */
    TEAM_BATTLE_LEVEL_UPDATE: [];
    TEAM_COPY_ASK_LIST_UPDATE: [];
    TEAM_COPY_MEMBER_KICKED: [];
    TEAM_COPY_CAN_INVITE_MEMBER_UPDATE: [];
    TEAM_COPY_WAIT_TEAMLIST: [];
    TEAM_COPY_ROOM_UPDATE: [];
    TEAM_TARGET_CHANGE_SUCCESS: [];
    TEAM_TARGET_CHANGE_CLIENT: [];
  }

  interface RedPoints {
    /** Somebody calls the player into his team. */
    teamInviteRP: boolean;
    /** Somebody asks to join the player's. */
    teamJoinRP: boolean;
  }
}
