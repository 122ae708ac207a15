const { getDefaultConfig } = require('expo/metro-config');

const publicSettings = require('./scripts/lib/publicSettings');

const config = getDefaultConfig(__dirname);

// The browser's database engine.
config.resolver.assetExts.push('wasm');
// The log of page views names tab modules by their class.
config.transformer.minifierConfig.keep_classnames = true;

// A module runs when something of it is first used, so that the start runs only what it shows.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// The navigator tells the toolkit of its movements, which nothing here waits for. For that, it would run the whole toolkit.
config.resolver.resolveRequest = (context, name, platform) => {
  const isUnneeded = name === '../InteractionManager' && context.originModulePath.includes('@react-navigation');
  return platform === 'web' && isUnneeded ? { type: 'empty' } : context.resolveRequest(context, name, platform);
};

// Settings are written into the modules, so those of one build must not serve another.
config.cacheVersion = publicSettings();

module.exports = config;
