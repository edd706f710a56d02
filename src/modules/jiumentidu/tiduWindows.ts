/** The contest, its privileges, and who has struck the boss hardest: as a page and as a dialog. */
export const [CONTEST, PRIVILEGES, DAMAGE_PAGE, DAMAGE, BOSS_RESULT] = [901920, 1216, 1219, 1217, 901921];
/** The meeting: its page, what is told of it, and what stands in its scenes. */
export const [MEETING, OVERVIEW, REWARDS, ROBBERIES, REPORT, FACES, CLOSING] = [
  901922, 740, 743, 745, 746, 747, 901923,
];
export const [TIME, ATTACKS, NEWS, FIGHT_TIME, BOSS_BAR, FIGHT_RESULT] = [748, 749, 750, 751, 752, 753];
