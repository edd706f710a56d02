import type { Sprite } from "../display/Sprite";
import type { Component } from "../ui/Component";
import { type AnimationData, addAnimations } from "./animations";
import type { Blueprint, Make } from "./blueprint";
import { controlClasses } from "./controls";

/** The controls that a layout may name, each with its class. Every control adds itself beside its class. */
// biome-ignore lint/suspicious/noEmptyInterface: controls add themselves by declaration merging
export interface Controls {}

// biome-ignore lint/suspicious/noExplicitAny: the one way to leave methods out of a type
type Method = (...args: any[]) => unknown;

type Props<T> = { readonly [K in keyof T as T[K] extends Method ? never : K]?: T[K] };

/** What every node of a layout may say beside the properties of its class. */
interface Common {
  /** The field of the view that holds the node. */
  readonly var?: string;
  /** Names the node for `animations`. */
  readonly compId?: number;
  /** "render": the template of its list's cells; "mask": the mask of its parent. */
  readonly renderType?: "render" | "mask";
  readonly child?: readonly LayoutNode[];
}

/** Drawn into the parent's graphics. */
export type DrawingNode =
  | ({ readonly type: "Circle"; readonly x?: number; readonly y?: number; readonly radius: number } & Stroke)
  | ({
      readonly type: "Rect";
      readonly x?: number;
      readonly y?: number;
      readonly width: number;
      readonly height: number;
    } & Stroke)
  | ({
      readonly type: "Line";
      readonly x?: number;
      readonly y?: number;
      readonly toX: number;
      readonly toY: number;
    } & Stroke);

interface Stroke {
  readonly fillColor?: string;
  readonly lineColor?: string;
  readonly lineWidth?: number;
}

export type LayoutNode =
  | { [K in keyof Controls]: { readonly type: K } & Common & Props<Controls[K]> }[keyof Controls]
  | ({ readonly type: Make<Sprite> } & Common & Props<Component>)
  | DrawingNode;

type TypeOf<T> = T extends keyof Controls ? Controls[T] : T extends Make<infer I> ? I : never;
type Flat<N> = N | (N extends { readonly child: readonly (infer C)[] } ? Flat<C> : never);
type Fields<N extends readonly LayoutNode[]> = {
  [M in Extract<Flat<N[number]>, { var: string; type: unknown }> as M["var"]]: TypeOf<M["type"]>;
};

/** A finished layout as the classes keep it. */
export interface LayoutData {
  readonly props: Readonly<Record<string, unknown>>;
  readonly child: readonly LayoutNode[];
}

/**
 * A view class made from data: its root's properties and its nodes. Every `var` becomes a typed field.
 */
export function layout<B extends Make<Sprite>, const N extends readonly LayoutNode[]>(
  base: B,
  props: Props<InstanceType<B>>,
  child: N,
  animations: readonly AnimationData[] = [],
): (new (
  blueprint: Blueprint,
) => InstanceType<B> & Fields<N>) &
  Omit<B, "prototype"> & { readonly uiView: LayoutData } {
  const uiView: LayoutData = { props: props as Readonly<Record<string, unknown>>, child };
  const Base = base as Make<Sprite>;
  class Laid extends Base {
    static readonly uiView = uiView;

    protected override createChildren(): void {
      super.createChildren();
      const nodes = new Map<number, Sprite>();
      buildChildren(this, child, this, nodes);
      apply(this, uiView.props, this);
      if (animations.length > 0) addAnimations(this, animations, nodes);
    }
  }
  return Laid as never;
}

const ownRules: ReadonlySet<string> = new Set(["type", "var", "compId", "renderType", "child"]);

/** Builds one node of a layout with all below it; `view` gets the fields. */
export function buildNode(node: LayoutNode, view: Sprite, nodes: Map<number, Sprite>): Sprite | null {
  const Class = typeof node.type === "string" ? controlClasses.get(node.type) : node.type;
  if (!Class) {
    console.error("layout: unknown control", node.type);
    return null;
  }
  const made = (Class as Make<Sprite> & { create(): Sprite }).create();
  const data = node as Common;
  if (data.child) buildChildren(made, data.child, view, nodes);
  apply(made, node as unknown as Readonly<Record<string, unknown>>, view);
  if (data.compId !== undefined) nodes.set(data.compId, made);
  return made;
}

function buildChildren(parent: Sprite, child: readonly LayoutNode[], view: Sprite, nodes: Map<number, Sprite>): void {
  for (const node of child) {
    if (node.type === "Circle" || node.type === "Rect" || node.type === "Line") {
      draw(parent, node);
      continue;
    }
    const { renderType, name } = node as Common & { name?: string };
    if ((renderType === "render" || name === "render") && "itemRender" in parent) {
      parent.itemRender = () => buildCell(node);
      continue;
    }
    const made = buildNode(node, view, nodes);
    if (!made) continue;
    if (renderType === "mask") parent.mask = made;
    else parent.addChild(made);
  }
}

/** A list cell from its template: the fields of the template belong to the cell. */
function buildCell(node: LayoutNode): Sprite | null {
  const nodes = new Map<number, Sprite>();
  const Class = typeof node.type === "string" ? controlClasses.get(node.type) : node.type;
  if (!Class) return null;
  const cell = (Class as Make<Sprite> & { create(): Sprite }).create();
  buildChildren(cell, (node as Common).child ?? [], cell, nodes);
  apply(cell, node as unknown as Readonly<Record<string, unknown>>, cell);
  return cell;
}

/** Sets the properties in their order: a text after a language code wins over it. */
function apply(target: Sprite, props: Readonly<Record<string, unknown>>, view: Sprite): void {
  const fields = target as unknown as Record<string, unknown>;
  for (const key in props) {
    if (!ownRules.has(key)) fields[key] = props[key];
    else if (key === "var") (view as unknown as Record<string, unknown>)[props[key] as string] = target;
  }
}

function draw(parent: Sprite, node: DrawingNode): void {
  const { x = 0, y = 0, fillColor, lineColor, lineWidth = 1 } = node;
  if (node.type === "Circle") parent.graphics.drawCircle(x, y, node.radius, fillColor, lineColor, lineWidth);
  else if (node.type === "Rect")
    parent.graphics.drawRect(x, y, node.width, node.height, fillColor, lineColor, lineWidth);
  else parent.graphics.drawLine(x, y, node.toX, node.toY, lineColor ?? "#000000", lineWidth);
}
