export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** A higher level than ever before; the news of the same moment follow with "LILIAN_UPDATA". */
    LILIAN_UPGRADE: [];
    LILIAN_UPDATA: [];
    LILIAN_UPDATA_TASK_LIST: [];
  }

  interface RedPoints {
    exerciseRP: boolean;
  }
}
