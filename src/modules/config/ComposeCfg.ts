import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What can be made of what. */
export class ComposeCfg {
  static get instance(): ComposeCfg {
    return accessor(ComposeCfg);
  }

  private readonly needs = new Map(
    DataCfg.rows("compose").flatMap(({ materials: [main] }) => (main ? [[main[0], main[1]] as const] : [])),
  );

  /** How many of an item make something new; 0 when it makes nothing. */
  getBagNum(itemId: number): number {
    return this.needs.get(itemId) ?? 0;
  }
}
