import { indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** Which pictures show another one on Douyin under iOS. */
export class ResMapCfg {
  private readonly byPath = indexBy(DataCfg.rows("res_map"), (row) => row.path);

  /** The path to show instead; the same one where the table says nothing. */
  static readonly getCfg = (path: string): string => accessor(ResMapCfg).byPath.get(path)?.shown ?? path;
}
