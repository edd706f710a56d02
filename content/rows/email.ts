/*
 * Supplies the rows of six letters, each a title and a marked-up content, together with one
 * setting and whatever row opens makes for the button.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * Marks such as #0# pass through unchanged, so the stored letter still holds them, inside the
 * coloured span.
 */
const value = (text: string): string => `<span style="color:#ffd592">${text}</span>`;

/**
 * Keys written after the spread replace those of the same name that opens returned; nothing is
 * merged.
 */
export default {
  ...opens({ 901755: { more: 2, uiName: "btn_youjian.png" } }),
  blend: [{ id: 901792, note: "邮件保留天数", numbers: [15] }],
  email: [
    {
      id: 1,
      title: "九门来信",
      content: `${value("#0#")}，见字如晤。<br/><br/>墓中机关重重，初来乍到，先备些盘缠。随信附上铜钱与元宝，望善用之。<br/><br/>往后各路奖赏、补偿，也都会以书信送到，记得常来看看。`,
    },
    {
      id: 2,
      title: "排行奖励",
      content: `恭喜你在${value("#1#")}排行中名列第${value("#0#")}名，奖励已随信附上。<br/><br/>江湖路远，望再接再厉。`,
    },
    {
      id: 3,
      title: "维护补偿",
      content: `因停服维护给你带来不便，深表歉意。现奉上补偿，请查收附件。<br/><br/>本次维护历时${value("#0#")}刻钟。`,
    },
    {
      id: 4,
      title: "江湖快报",
      content: `近日墓中异动频繁，第${value("#0#")}号墓道已重新开启。各位校尉下墓前请检查装备，结伴而行。<br/><br/>凡有可疑之人以“代充”“代练”为名索要账号者，切勿轻信。`,
    },
    {
      id: 5,
      title: "活动奖励补发",
      content: `${value("#0#")}已经结束。你已达成却尚未领取的奖励随信附上，请查收。`,
    },
    {
      id: 6,
      title: "背包已满",
      content: `背包已满，放不下的物品已代为保管，不会丢失。<br/><br/>腾出空位后，它们会${value("自动放入背包")}。`,
    },
  ],
} satisfies Content;
