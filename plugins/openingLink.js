/**
 * Edits the generated MainActivity so that it swaps a stale intent for an empty one before the
 * rest of onCreate runs, and keeps an intent that arrives later as the current one.
 */
const { withMainActivity, withPlugins } = require('expo/config-plugins');

const replacing = require('./replacing');

const IMPORTS = 'import android.os.Build\n';
/**
 * The match includes the brace that closes onCreate, so the replacement can add a method after it.
 */
const START = '    super.onCreate(null)\n  }\n';
const FIRST_START = `    // The system gives an app that it had ended the link or notice that once opened it.
    val isOld = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isOld) intent = Intent()
${START}
  /** What opens an ended app anew can come before its script, which then asks for it. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** Android's app starts with a link or a notice only when somebody has just pressed it. */
module.exports = (config) =>
  withPlugins(config, [
    [withMainActivity, replacing(IMPORTS, `import android.content.Intent\n${IMPORTS}`)],
    [withMainActivity, replacing(START, FIRST_START)],
  ]);
