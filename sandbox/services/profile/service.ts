import { defineService } from '../../frame/service';
import { endpointOperations } from './endpoints';
import { membershipOperations } from './membership';
import { userOperations } from './user';

export default defineService({
  operations: { ...userOperations, ...endpointOperations, ...membershipOperations },
});
