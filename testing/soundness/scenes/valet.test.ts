/*
 * Runs failEachOperation over the scenes of booking and changing valet parking.
 */
import { failEachOperation } from '../failEachOperation';
import { VALET } from './valet';

failEachOperation(VALET);
