/*
 * Runs failEachOperation over the scenes in which a traveller handles tags.
 */
import { failEachOperation } from '../failEachOperation';
import { TAGS } from './tags';

failEachOperation(TAGS);
