/*
 * Reads remote configurations by id and gives each caller the type that belongs to its id. The
 * general hook builds the request from the backend language and the id, and mends the answer in
 * `select` before a component sees it. The named hooks only fix the id, and the lazy ones also
 * switch off the automatic fetch. Readers of one id in one language share a cache entry, whether
 * lazy or eager.
 */
import type { UseQueryOptions } from '@tanstack/react-query';
import { mendAs } from '@tarvo/api/mend';
import { contentfulControllerFindRemoteConfigByIdOptions } from '@tarvo/api/queries';
import type { RemoteConfigs, ResponseStatus } from '@tarvo/api/records';
import { usePayloadQuery } from '../../../http/payloadHooks';
import { useBackendLanguage } from '../../../language/useBackendLanguage';
import { CONFIG_IDS, type ConfigId } from '../ids/configs';

/** The `json` of the configuration with this id. */
export type ConfigJson<Id extends ConfigId> = RemoteConfigs[Id];

interface ConfigAnswer<Id extends ConfigId> {
  status: ResponseStatus;
  data?: { json?: ConfigJson<Id> };
}

type ConfigOptions<Id extends ConfigId> = UseQueryOptions<ConfigAnswer<Id>>;

/**
 * An answer without data keeps `data` undefined instead of turning into an object with an empty
 * `json`, so callers can still tell the two apart.
 */
function mendedConfig<Id extends ConfigId>(id: Id, { status, data }: ConfigAnswer<Id>): ConfigAnswer<Id> {
  // The json is put under its own id because mending works on the whole RemoteConfigs record,
  // where the key decides which shape applies.
  const configs: RemoteConfigs = { [id]: data?.json };
  // The return value is dropped and `configs[id]` is read afterwards, so this has to run before
  // the return.
  mendAs('RemoteConfigs')(configs);
  return { status, data: data && { json: configs[id] } };
}

export function useMetaContentfulConfigQuery<Id extends ConfigId>(id: Id, enabled = true) {
  const lang = useBackendLanguage();
  // Widened to `object` so that the assertion below can replace the generated answer type.
  const options: object = contentfulControllerFindRemoteConfigByIdOptions({ query: { lang, id } });
  // OpenAPI cannot say that the id decides the shape of the answer, so the two are tied together here.
  return usePayloadQuery({
    ...(options as ConfigOptions<Id>),
    enabled,
    select: (answer) => mendedConfig(id, answer),
  });
}

/**
 * Fetches only on `refetch`, but still shows what an eager reader of the same id has loaded.
 */
export function useMetaContentfulConfigLazyQuery<Id extends ConfigId>(id: Id) {
  return useMetaContentfulConfigQuery(id, false);
}

export const useMetaContentfulLuggoProConfigQuery = () => useMetaContentfulConfigQuery(CONFIG_IDS.LUGGO_PRO);

export const useMetaContentfulLuggoConfigQuery = () => useMetaContentfulConfigQuery(CONFIG_IDS.LUGGO);

export const useMetaContentfulFlightInfoConfigQuery = () =>
  useMetaContentfulConfigQuery(CONFIG_IDS.FLIGHT_INFO);

export const useMetaContentfulFlightInfoBannerConfigQuery = () =>
  useMetaContentfulConfigQuery(CONFIG_IDS.FLIGHT_INFO_BANNER);

export const useMetaContentfulNoApmTimeConfigQuery = () =>
  useMetaContentfulConfigQuery(CONFIG_IDS.NO_APM_TIME_CONFIG);

export const useMetaContentfulFlightStatusConfigQuery = () =>
  useMetaContentfulConfigQuery(CONFIG_IDS.FLIGHT_STATUS_CONFIG);

export const useMetaContentfulOperationalStatusConfigQuery = () =>
  useMetaContentfulConfigQuery(CONFIG_IDS.OPERATIONAL_STATUS_CONFIG);

export const useMetaContentfulFlightFilterDisplayConfigQuery = () =>
  useMetaContentfulConfigQuery(CONFIG_IDS.FLIGHT_FILTER_DISPLAY);

export const useMetaContentfulFlightCountConfigLazyQuery = () =>
  useMetaContentfulConfigLazyQuery(CONFIG_IDS.FLIGHT_COUNT);

/**
 * Unlike its neighbours, it hands out the `json` itself, and only two items. `as const` keeps the
 * pair a tuple, so that destructuring keeps both types.
 */
export function useMetaContentfulDigitalWalletAirlineRedirectionConfigQuery() {
  const [config, query] = useMetaContentfulConfigQuery(CONFIG_IDS.DIGITAL_WALLET_AIRLINE_REDIRECTION);
  return [config?.json, query] as const;
}
