/**
 * Merges the events and red points of the growth lines into the shared interfaces, so that
 * lines.ts can name them with type checks. The empty export makes this a module, which lets the
 * block below extend the existing declarations.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SHENBING_UPDATE: [];
    SBSHENGJI_UPDATE: [];
    SBHUANHUA_UPDATA: [];
    SBCHANGE_HUANHUA: [];
    /** Also raised for the wing. */
    SBFUHUN_UPDATA: [];
    WING_UPDATE: [];
    XYSHENGJI_UPDATE: [];
    XYHUANHUA_UPDATA: [];
    XYCHANGE_HUANHUA: [];
    /**
     * The last two lines have two events each; lines.ts gives them none for skills or looks.
     */
    TIAN_ZHU_INFO_UPDATE: [];
    TIAN_ZHU_REFINE_SUCCESS: [];
    FASHION_INFO_UPDATE: [];
    FASHION_REFINE_SUCCESS: [];
  }

  interface RedPoints {
    immortalsShengjiRP: boolean;
    immortalsHuanhuaZhenpinRP: boolean;
    immortalsHuanhuaJipinRP: boolean;
    immortalsHuanhuaJuepinRP: boolean;
    immortalsFuhunRP: boolean;
    wingShengjiRP: boolean;
    wingHuanhuaZhenpinRP: boolean;
    wingHuanhuaJipinRP: boolean;
    wingHuanhuaJuepinRP: boolean;
    wingFuhunRP: boolean;
    tianZhuShengJiRP: boolean;
    tianZhuShengJiMatRP: boolean;
    tianZhuHuanHuaZhenPinRP: boolean;
    tianZhuHuanHuaJiPinRP: boolean;
    tianZhuHuanHuaJuePinRP: boolean;
    tianZhuFuHunRP: boolean;
    fashionShengJiRP: boolean;
    fashionShengJiMatRP: boolean;
    fashionHuanHuaZhenPinRP: boolean;
    fashionHuanHuaJiPinRP: boolean;
    fashionHuanHuaJuePinRP: boolean;
    fashionFuHunRP: boolean;
  }
}
