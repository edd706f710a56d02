export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    DIVINE_BEAST_INFO_REQLY: [];
    DIVINE_BEAST_EQUIP_WEAR_REQLY: [];
    DIVINE_BEAST_EQUIP_ALL_WEAR_REQLY: [];
    DIVINE_BEAST_STRENGTHEN_REQLY: [];
    DIVINE_BEAST_ON_REQLY: [];
    DIVINE_BEAST_ADD_MAX_REQLY: [];
    DIVINE_BEAST_ACTIVE_REQLY: [];
    /** The formation has come from the server or one of its levels has risen. */
    DIVINE_BEAST_REFINE_REQLY: [];
    /** A material of the formation is chosen: lines show what its next level would add. */
    DIVINE_BEAST_REFINE_LIST_SELECT: [type: number];
  }

  interface RedPoints {
    greatBeastEquipRP: boolean;
    greatBeastRefineRP: boolean;
  }
}
