/** The page of the packs that are sold anew each day. */
export const DAILY_PAGE = 2;
