// A view of a component, as windows get it from their layouts.
import { type Component, createView, type ViewClass } from '#kit/index';

export const make = <View extends Component>(cls: ViewClass<View>): View => createView(cls) as View;
