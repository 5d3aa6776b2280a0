// Store purchases exist on iOS only; elsewhere the library would just ask for the right to bill.
// Haptics have a module of their own already: the one that comes with the sortable list stays out.
module.exports = {
  dependencies: {
    'react-native-purchases': { platforms: { android: null } },
    'react-native-haptic-feedback': { platforms: { android: null, ios: null } },
  },
};
