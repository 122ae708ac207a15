const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's database engine.
config.resolver.assetExts.push('wasm');
// The log of page views names tab modules by their class.
config.transformer.minifierConfig.keep_classnames = true;

// A module runs when something of it is first used, so that the start runs only what it shows.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// Settings are written into the modules, so those of one build must not serve another.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
