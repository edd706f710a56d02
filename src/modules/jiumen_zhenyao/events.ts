/**
 * Adds this module's events, with their arguments, and its red points to the shared interfaces.
 * The empty export makes this a module, so the declaration below extends the existing one.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    JIUMENZHENYAO_INFO: [];
    JIUMENDUOBAO_INFO: [];
    JIUMENDUOBAO_ATT_REP: [];
    JIUMENDUOBAO_ATT_REP_NEW: [];
    JIUMENDUOBAO_START_BOX_TIME: [];
    JIUMENDUOBAO_LINGQU_REP: [];
    JIUMENDUOBAO_Assist_REP: [slot: number];
    JIUMENDUOBAO_XIEZHU_LIST: [];
  }
  interface RedPoints {
    jiumenZhenyaoRp: boolean;
    jiumenDuobaoRp: boolean;
    jiumenDuobaoAssistRp: boolean;
  }
}
