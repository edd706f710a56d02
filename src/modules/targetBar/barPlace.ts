/** What stands below the target's life bar makes this room for it. */
export const POS_No_btn = 110;
/** The room that a row of entries in the upper left corner takes. */
export const One_line_H = 85;
