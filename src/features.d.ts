// The list that `tools/lateWindows.ts` makes from the files of features.
declare module 'virtual:features' {
  const features: readonly import('#ui/framework/LateWindow').Feature[];
  export default features;
}
