// Store purchases exist on iOS only; elsewhere the library would just ask for the right to bill.
module.exports = { dependencies: { 'react-native-purchases': { platforms: { android: null } } } };
