import type { RowOf } from "../../../content/table";

/** The three ways to let the tree grow at a level, in their order. */
export const waysOf = (row: RowOf<"tree">): readonly RowOf<"tree">["award1"][] => [row.award1, row.award2, row.award3];
