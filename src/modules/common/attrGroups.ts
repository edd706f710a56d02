import { WindowManager } from "../core/WindowManager";

/** An attribute with its value, or with a text in its place. */
export type GroupLine = readonly [attrId: number, value: number | string, colour?: string];

export interface AttrGroup {
  readonly gname: string;
  readonly datas: readonly GroupLine[];
  /** Also lists attributes that stand at 0. */
  readonly noFilter?: boolean;
  /** How far the lines are moved in. */
  readonly posX?: number;
}

export interface AttrGroups {
  readonly title: string;
  readonly wheight?: number;
  readonly datas: readonly AttrGroup[];
}

const ATTRIBUTES = 422;

/** Opens the dialog that lists attributes by groups. */
export const showAttrGroups = (groups: AttrGroups): void => WindowManager.instance.openDialog(ATTRIBUTES, groups);
