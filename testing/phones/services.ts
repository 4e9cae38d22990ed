// With their settings made up, the optional services run too, over fakes of their own.
Object.assign(process.env, {
  EXPO_PUBLIC_BRANCH_KEY: 'key_test_made_up',
  EXPO_PUBLIC_FIREBASE_FILES: 'made-up',
  EXPO_PUBLIC_INDOOR_MAP: '1',
  EXPO_PUBLIC_OUTDOOR_MAP_KEY: 'made-up',
});
