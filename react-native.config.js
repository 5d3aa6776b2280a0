/** Firebase is linked where the build has its file: without it, the crash service ends the build or the app. */
const firebase = {
  platforms: {
    ...(!process.env.GOOGLE_SERVICES_JSON && { android: null }),
    ...(!process.env.GOOGLE_SERVICES_PLIST && { ios: null }),
  },
};

module.exports = {
  dependencies: {
    // Store purchases exist on iOS only; elsewhere the library would just ask for the right to bill.
    'react-native-purchases': { platforms: { android: null } },
    // Haptics have a module of their own already: the one that comes with the sortable list stays out.
    'react-native-haptic-feedback': { platforms: { android: null, ios: null } },
    '@react-native-firebase/app': firebase,
    '@react-native-firebase/analytics': firebase,
    '@react-native-firebase/crashlytics': firebase,
  },
};
