/** With these ids a screen finds a navigator above it: `navigation.getParent(id)`. */
export enum NavigatorID {
  rootStack = 'root-stack',
  mainBottomTabs = 'main-bottom-tabs',
  forestBottomSheet = 'forest-bottom-sheet',
  challengeBottomSheet = 'challenge-bottom-sheet',
  challengeStack = 'challenge-stack',
  challengeTopTabs = 'challenge-top-tabs',
  forestTopTabs = 'forest-top-tabs',
  communityTopTabs = 'community-top-tabs',
}
