/**
 * Towns that a child may choose. Profiles store a town's code, which is its place in this list: add new ones at the
 * end.
 */
const NAMES = `Almaty Amsterdam Ankara Astana Athens Atlanta Austin Baku Barcelona Belgrade Berlin Bishkek Bogota Boston
Bratislava Brest Brno Brussels Bucharest Budapest Buenos_Aires Chicago Chisinau Cologne Copenhagen Dallas Denver Dnipro
Dresden Dublin Edinburgh Frankfurt Gdansk Geneva Gomel Graz Grodno Guadalajara Hamburg Helsinki Houston Istanbul Izmir
Kazan Kharkiv Krakow Krasnodar Kyiv Leipzig Lille Lima Limassol Lisbon Ljubljana Lodz London Los_Angeles Lviv Lyon Madrid
Manchester Marseille Mexico_City Miami Milan Minsk Mogilev Monterrey Montreal Moscow Munich Naples New_York Nice Novosibirsk
Odesa Omsk Oslo Ostrava Palermo Paris Perm Porto Poznan Prague Puebla Riga Rio_de_Janeiro Rome Rostov Saint_Petersburg
Salzburg Samara San_Francisco Santiago Sao_Paulo Seattle Shanghai Shenzhen Sofia Stockholm Strasbourg Stuttgart Sydney
Tallinn Tashkent Tbilisi Toronto Toulouse Turin Ufa Valencia Vancouver Vienna Vilnius Vitebsk Volgograd Voronezh Warsaw
Washington Wroclaw Yekaterinburg Yerevan Zagreb Zurich`;

/**
 * The place in the list gives the code: Almaty at 0 becomes '1000', Amsterdam at 1 becomes '1001'.
 * Removing or moving a name would shift the codes of all towns after it. The split takes line
 * breaks like spaces, but a blank at either end of the list would add a nameless town.
 */
export const CITIES = NAMES.split(/\s+/).map((word, index) => {
  // Underscores hold a town of several words together during the split; Rio_de_Janeiro has two, so
  // all must be replaced.
  const name = word.replaceAll('_', ' ');
  return { code: String(1000 + index), name, formattedName: name };
});
