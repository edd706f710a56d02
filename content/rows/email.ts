import type { Content } from "../table";

export default {
  blend: [{ id: 901792, note: "邮件保留天数", numbers: [15] }],
} satisfies Content;
