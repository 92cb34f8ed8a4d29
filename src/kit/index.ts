// The UI kit: components of packages, and everything in them.
import './build';
import { Button } from './Button';
import { Component } from './Component';
import { Label } from './Label';
import { ProgressBar } from './ProgressBar';
import { kinds } from './packages';
import { Slider } from './Slider';

Object.assign(kinds, {
  component: Component,
  label: Label,
  button: Button,
  progressBar: ProgressBar,
  slider: Slider,
});

export { type BoundMember, Component, type Member } from './Component';
export { Controller } from './Controller';
export { closeClicked, sinceClick } from './clicks';
export { Drawing } from './Drawing';
export type * from './description';
export { dragStarted } from './drag';
export { Group } from './Group';
export { InputText } from './InputText';
export { type ClickEvent, KitObject } from './KitObject';
export { List } from './List';
export { Loader } from './Loader';
export { Picture } from './Picture';
export { PictureText } from './PictureText';
export { createView, packages, type ViewClass } from './packages';
export { RichText } from './RichText';
export { Root, root } from './Root';
export { ScrollPane } from './ScrollPane';
export { TextView } from './TextView';
export { Transition } from './Transition';
export { isInButton, ownerOf, ownersOf } from './touched';
export { Button, Label, ProgressBar, Slider };
