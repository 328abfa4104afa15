import { Config } from './Config';
import { ConfigApi } from './ConfigApi';

export const ConfigService = {
  async loadConfig(): Promise<Config> {
    return new Config(await ConfigApi.config());
  },
};
