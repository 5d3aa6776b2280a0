import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RouteParams } from './routes';

export const Stack = createNativeStackNavigator<RouteParams>();
