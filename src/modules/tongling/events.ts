import type {
  ArtefactRaised,
  FormationRaised,
  GodSoulRaised,
  RankedUp,
  SkinAdded,
  SkinRefined,
  SkinShown,
  TalentRaised,
  TalentsReset,
  TaskClaimed,
} from "./messages";

/** All of them come after the model holds the new state; they carry the server's answer. */
declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The whole companion has been told anew. */
    PSYCHIC_INFO: [];
    PSYCHIC_RANK_REPLY: RankedUp;
    /** A skin has been activated or has got a star. */
    PSYCHIC_ADD_SKIN_REPLY: SkinAdded;
    PSYCHIC_CHANGE_SKIN_REPLY: SkinShown;
    PSYCHIC_REFINE_UP_REPLY: SkinRefined;
    PSYCHIC_TALNET_REPLY: TalentsReset;
    PSYCHIC_TALNET_UP_REPLY: TalentRaised;
    PSYCHIC_GODSOUL_UP_REPLY: GodSoulRaised;
    PSYCHIC_WEAPON_UP: ArtefactRaised;
    PSYCHIC_FORMATION_UP: FormationRaised;
    /** One of the tasks before the companion comes has been claimed. */
    PSYCHIC_TASK_REPLY: TaskClaimed;
  }

  interface RedPoints {
    psychicGodSoulRP: boolean;
    psychicRankRP1: boolean;
    psychicTalnetRP: boolean;
    psychicTaskRP: boolean;
    psychicWeaopnRP: boolean;
  }
}
