/** Words that players may not use in names and chat. */
export const words = ["外挂", "代练", "私服", "代充", "刷元宝", "出售账号"];
