/*
 * Pictures for the making of a role, by key: newRoles, the signs of three buttons and a worded
 * one. satisfies checks the table but keeps its exact keys.
 */
import { newRoles } from "../ui/createRole";
import { type Drawings, functionOf, worded } from "../ui/drawing";
import { inset } from "../ui/panels";

export default {
  "create_role/image_cj_cjbg": newRoles,
  "create_role/btn_denglu_1": functionOf("man"),
  "create_role/btn_denglu_2": functionOf("woman"),
  "create_role/btn_denglu_3": functionOf("wheel"),
  "create_role/btn_denglu_4": (pen, w, h) => worded(pen, w, h, "进入游戏"),
  "create_role/dt_denglu_1": (pen, w, h) => inset(pen, w, h),
} satisfies Drawings;
