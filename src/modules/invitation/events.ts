/**
 * Merges the events and red points of invitations into the shared interfaces, so that their names
 * and values are type-checked.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    INVITATION_UPDATE: [];
    Invitationgift_CHANGE: [];
    Marriagegift_CHANGE: [];
  }

  interface RedPoints {
    invitationRP: boolean;
    fenxiangRp: boolean;
    yaoqingRp: boolean;
  }
}
