export * from './generated/client.gen';
