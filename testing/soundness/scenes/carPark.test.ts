/*
 * Hands the car park scenes to failEachOperation, nothing else.
 */
import { failEachOperation } from '../failEachOperation';
import { CAR_PARK } from './carPark';

failEachOperation(CAR_PARK);
