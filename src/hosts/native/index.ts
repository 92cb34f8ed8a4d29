// What the client needs inside a native app.
export { NativeSDK } from './NativeSDK';
