// ComMoviePanel.
import { component, place } from '../form';

export const ComMoviePanel = component('cl72tm', { comSpace: place });
