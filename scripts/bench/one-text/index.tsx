/** The smallest app that the toolkit makes: the yardstick for how fast ours starts. */
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

registerRootComponent(() => <Text>首页</Text>);
