// Finds the frame in a window's layout, which runs its title and close button.
import type { Component } from '#kit/index';
import type { UI_CommonFullScreenWnd } from '#ui/bindings/CommonRes';
import { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { CommonTabWindow, CommonWindow, type FrameView } from '#ui/common/CommonWindow';
import type { UIWindow } from './UIWindow';

type FrameIn<View> = { [Name in keyof View]: View[Name] extends FrameView ? View[Name] : never }[keyof View];

/** As the layout has it. */
export type FrameOf<View> = [FrameIn<View>] extends [never]
  ? CommonFullScreenWnd | CommonWindow | null
  : FrameIn<View> extends { ruleBtn: Component }
    ? CommonFullScreenWnd
    : CommonWindow;

const isFrame = (part: object): part is FrameView => 'closeBtn' in part && 'ShowWhiteBg' in part;

export function frameOf(window: { readonly view: Component }, title: string) {
  const members = window.view.members().map(({ value }) => value);
  const frame = members.find(isFrame);
  if (!frame) return null;
  if ('ruleBtn' in frame)
    return CommonFullScreenWnd.on(frame as UI_CommonFullScreenWnd, title, window as UIWindow);
  const Frame = 'imgTitle' in frame ? CommonTabWindow : CommonWindow;
  return Frame.on(frame, title, window as UIWindow);
}
