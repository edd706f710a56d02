/** The monster whose life the bar of the target has shown last. */
export const shownTarget = { occ: 0 };
