import { Config } from './Config';
import { ConfigApi } from './ConfigApi';

export const ConfigService = new (class ConfigService {
  async loadConfig(): Promise<Config> {
    return new Config(await ConfigApi.config());
  }
})();
