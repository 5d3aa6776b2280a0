// What the native projects need beyond their packages' own plugins.
const { withAppBuildGradle, withPodfile } = require('expo/config-plugins');
const withFirebase = require('@react-native-firebase/app/app.plugin.js');

/** The template signs releases with a key that everybody has. Without one of the game's own, Gradle refuses them. */
const releaseKey = `
android {
    signingConfigs {
        release {
            storeFile rootProject.file(System.getenv('ANDROID_KEYSTORE') ?: 'ANDROID_KEYSTORE is not set')
            storePassword System.getenv('ANDROID_KEY_PASSWORD')
            keyAlias System.getenv('ANDROID_KEY_ALIAS')
            keyPassword System.getenv('ANDROID_KEY_PASSWORD')
        }
    }
    buildTypes {
        release {
            signingConfig signingConfigs.release
        }
    }
}
`;

/** Firebase's Swift packages don't go with static frameworks. */
const withoutSwiftPackages = '$RNFirebaseDisableSPM = true\n';

/** The plugin refuses a platform without its file. What it does on Android, Expo does too. */
function withFirebaseOnIos(config) {
  const android = { ...config.mods?.android };
  const made = withFirebase(config);
  return { ...made, mods: { ...made.mods, android } };
}

module.exports = config => {
  withAppBuildGradle(config, project => {
    project.modResults.contents += releaseKey;
    return project;
  });
  withPodfile(config, project => {
    project.modResults.contents = withoutSwiftPackages + project.modResults.contents;
    return project;
  });
  return config.ios?.googleServicesFile ? withFirebaseOnIos(config) : config;
};
