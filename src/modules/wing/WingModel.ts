/*
 * Keeps the wing's growth state in one shared model, built on the wing's line definition.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { LineModel } from "../growthLine/LineModel";
import { lines } from "../growthLine/lines";

export class WingModel extends LineModel {
  static get instance(): WingModel {
    return ModulesUtil.getInstance(WingModel);
  }

  constructor() {
    super(lines.wing);
  }
}
