/*
 * Opens two functions and supplies the feedback form's length limits of 5 to 50, its notice, and
 * the error texts for activation codes and feedback.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

export default {
  ...opens({ 225: {}, 224: {} }),
  blend: [
    { id: 44001, note: "反馈字数：最少、最多", numbers: [5, 50] },
    {
      id: 44003,
      note: "反馈说明",
      texts: ["我们会尽快答复您提交的问题，感谢您的反馈与支持！<br/>客服工作时间：周一至周日8:00-23:00"],
    },
  ],
  erorr_code: [
    { code: 44201, text: "激活码不存在" },
    { code: 44202, text: "该激活码已使用过" },
    { code: 44203, text: "字数不符合要求" },
    { code: 44204, text: "今日提交次数已用完" },
  ],
} satisfies Content;
