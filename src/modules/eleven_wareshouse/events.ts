export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The sets of appearances have changed. */
    ELEVEN_WAREHOUSE_UPDATE: [];
  }

  interface RedPoints {
    [name: `elevenWarehouseSuitRP_${string}`]: boolean;
  }
}
