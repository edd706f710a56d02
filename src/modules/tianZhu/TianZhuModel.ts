/*
 * Holds the tianZhu line's state by handing its entry of lines to the shared LineModel.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { LineModel } from "../growthLine/LineModel";
import { lines } from "../growthLine/lines";

export class TianZhuModel extends LineModel {
  static get instance(): TianZhuModel {
    return ModulesUtil.getInstance(TianZhuModel);
  }

  constructor() {
    super(lines.tianZhu);
  }
}
