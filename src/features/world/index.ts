// What kinds of marches there are is known before the first of them is planned.
import './armies/marchKinds';
