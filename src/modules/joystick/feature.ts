/*
 * Registers the joystick's controller; it brings no windows of its own.
 */
import type { Feature } from "../core/Feature";
import { Joystick } from "./Joystick";

export default {
  controllers: [() => Joystick.instance],
} satisfies Feature;
