/*
 * Records a press on the named control under the detail screen's name.
 */
import { logUserAction } from '@tarvo/core/logging/crashLog';

export const logPress = (control: string) => logUserAction(`Pressed ${control}`, 'ArtAndCultureDetailScreen');
