import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';
import { replaced } from './replaced';

const ON_CREATE = `  override fun onCreate(savedInstanceState: Bundle?) {
`;

const WITH_LINKS = `  override fun onNewIntent(intent: android.content.Intent) {
    intent.data?.let { expo.modules.linking.ExpoLinkingModule.initialURL = it }
    super.onNewIntent(intent)
  }

${ON_CREATE}    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null
`;

/**
 * Android ends apps in the background, and later starts them with the link that first opened them. If a new link does so,
 * that one follows at once, before the libraries listen. These lines drop the old link and keep the new one.
 */
export const withLinks: ConfigPlugin = (config) =>
  withMainActivity(config, (project) => {
    const file = project.modResults;
    file.contents = replaced(file.contents, ON_CREATE, WITH_LINKS);
    return project;
  });
