import { useRef, useState } from 'react';
import { ApiClient } from '#/core/http/ApiClient';
import { WATCHED } from '#/core/http/requestOptions';
import { getStoreUser } from '#/core/store/selectors';

export interface Town {
  code: string;
  /** The name that goes into the field. */
  name: string;
  /** The name that the list shows. */
  formattedName: string;
}

async function searchTowns(query: string): Promise<Town[]> {
  const regionId = getStoreUser()?.region?.id ?? 0;
  const options = { ...WATCHED, saveCase: true, params: { query } };
  const { data } = await ApiClient.post<{ list: Town[] }>(`/geo/search/${regionId}`, undefined, options);
  return data.list;
}

/** Finds towns for the typed text. An answer is ignored if the text has changed meanwhile or a town was chosen. */
export function useTownSearch() {
  const [towns, setTowns] = useState<Town[]>([]);
  const latest = useRef(0);

  const search = async (text: string) => {
    latest.current += 1;
    const own = latest.current;
    try {
      const found = await searchTowns(text);
      if (own === latest.current) setTowns(found);
    } catch {
      // The family can still type the whole name of its town.
    }
  };
  const clear = () => {
    latest.current += 1;
    setTowns([]);
  };
  return { towns, search, clear };
}
