/*
 * Finds a secretary's row by ID and level through one joined key, and lists the distinct IDs.
 */
import type { RowOf } from "../../../content/table";
import { indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Secretary = RowOf<"secretary">;

/**
 * The separator keeps pairs apart: 1 with 12 gives 1_12 and 11 with 2 gives 11_2, where bare
 * digits would make both 112.
 */
const keyOf = (id: number, level: number): string => `${id}_${level}`;

/** The secretaries and their levels. */
export class SecretaryCfg {
  static get instance(): SecretaryCfg {
    return accessor(SecretaryCfg);
  }

  private readonly rows = DataCfg.rows("secretary");
  private readonly byKey = indexBy(this.rows, ({ ID, level }) => keyOf(ID, level));

  readonly maxLv = Math.max(0, ...this.rows.map(({ level }) => level));

  getCfgByGroupAndLv(id: number, level: number): Secretary | null {
    return this.byKey.get(keyOf(id, level)) ?? null;
  }

  getGroupList(): number[] {
    return [...new Set(this.rows.map(({ ID }) => ID))];
  }
}
