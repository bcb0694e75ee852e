/**
 * Changes the Android main activity that Expo generates, while the native project is made. The
 * imports go in first, then each piece of Kotlin is merged below its anchor line, and the result
 * is handed back as the file's new contents.
 */
const { AndroidConfig, CodeGenerator, withMainActivity } = require('expo/config-plugins');

const imports = [
  'android.app.Activity',
  'android.content.Intent',
  'com.bumptech.glide.Glide',
  'com.bumptech.glide.request.RequestOptions',
];

/** What the generated class lacks. Each piece goes below the line that is named. */
const additions = {
  'class MainActivity': `
  // A link that brings back an app which the system had ended comes this way, before the app can listen.
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  'override fun onCreate': `
    // Android brings an app back by the intent that had started it: its link was opened then.
    if (savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent = Intent(Intent.ACTION_MAIN)
    }
`,
  'super.onCreate': `
    // Pictures in the graphics memory can't be captured for a share. As an \`Activity\`, this has the same manager
    // as the views of expo-image.
    Glide.with(this as Activity).setDefaultRequestOptions(RequestOptions().disallowHardwareConfig())
`,
};

module.exports = (config) =>
  withMainActivity(config, (project) => {
    // The false stands for "not Java": Kotlin's imports end without a semicolon.
    let src = AndroidConfig.CodeMod.addImports(project.modResults.contents, imports, false);
    for (const [anchor, lines] of Object.entries(additions)) {
      // The slice takes off the line breaks just inside the backticks, and an offset of 1 means
      // the line after the anchor. The tag marks the piece in the file, so it must differ for each
      // anchor.
      const piece = { tag: `kivo ${anchor}`, anchor, newSrc: lines.slice(1, -1), offset: 1, comment: '//' };
      src = CodeGenerator.mergeContents({ src, ...piece }).contents;
    }
    project.modResults.contents = src;
    return project;
  });
