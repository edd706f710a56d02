/*
 * Makes the shared growth-line model work on the fashion entry of lines, as one instance for all
 * callers.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { LineModel } from "../growthLine/LineModel";
import { lines } from "../growthLine/lines";

export class FashionModel extends LineModel {
  static get instance(): FashionModel {
    return ModulesUtil.getInstance(FashionModel);
  }

  constructor() {
    super(lines.fashion);
  }
}
