export const ONLINE_TIP = 900821;
export const GUILD_TIP = 900822;
export const GUILD_LIST = 2432;
export const SPOUSE_TIP = 900823;

export const onlineTips = {
  /** The player doesn't want to hear any more in this run that the partner in marriage has come. */
  unReminder: false,
};
