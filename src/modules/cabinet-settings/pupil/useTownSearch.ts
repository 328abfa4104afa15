import { useRef, useState } from 'react';
import { ApiClient } from '#/core/http/ApiClient';
import { WATCHED } from '#/core/http/requestOptions';
import { getStoreUser } from '#/core/store/selectors';

export interface Town {
  code: string;
  /** As it goes into the field. */
  name: string;
  /** As the list shows it. */
  formattedName: string;
}

async function searchTowns(query: string): Promise<Town[]> {
  const regionId = getStoreUser()?.region?.id ?? 0;
  const options = { ...WATCHED, saveCase: true, params: { query } };
  const { data } = await ApiClient.post<{ list: Town[] }>(`/geo/search/${regionId}`, undefined, options);
  return data.list;
}

/** Towns for what is being typed. A late answer to an earlier text changes nothing, nor does any after a choice. */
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
      // The town can be typed in full.
    }
  };
  const clear = () => {
    latest.current += 1;
    setTowns([]);
  };
  return { towns, search, clear };
}
