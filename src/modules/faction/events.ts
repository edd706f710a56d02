import type { Member } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    FACTION_LIST: [];
    /** The player has applied somewhere, has withdrawn, or has had his answer. */
    FACTION_REQUEST_LIST_UPDATE: [];
    /** Who wants to join the player's clan has come. */
    FACTION_JOIN_LIST: [];
    /** Something of the player's own clan has changed. */
    FACTION_INFO: [];
    JIUMEN_MEMBER_UPDATE: [];
    JIUMEN_JOIN_SUCCESSFUL: [];
    FACTION_WEAL_UPDATE: [];
    FACTION_TURN_LIST: [];
    FACTION_TURN_RESULT: [];
    FACTION_HURT_INFO: [];
    FACTION_COPY_INFO: [];
    FACTION_COPY_DATA: [];
    BAOZANG_INFO_UPDATE: [];
    BAOZANG_LIST_UPDATE: [];
    BAOZANG_HELP_LIST_UPDATE: [];
    /** A member's row asks for what can be done with him. */
    FACTION_MEMBER_OPERATOR: [member: Member];
  }
  interface RedPoints {
    factionApplyJoinRP: boolean;
    factionHurtAwardRP: boolean;
    factionPostApplyRP: boolean;
    factionSkillRP: boolean;
    factionDialRP: boolean;
    factionTiduRP: boolean;
    helpBaozangListRP: boolean;
    mineBaozangListRP: boolean;
  }
}
