/**
 * Holds the table of countries and cities that the earnings are worked out from. Compact seed rows
 * go through `country`, which derives the link name, copies the country's name into each city and
 * splits the areas into a list. `countries` keeps the cities grouped, while `cities` is the same
 * objects in one flat list, for searches across borders. Both are built once on loading and
 * shared, so they are to be read and not changed.
 */
export interface City {
  name: string;
  /**
   * The key by which `cityEarnings` finds a city; it has to be unique across all countries, as the
   * first match wins.
   */
  city_link_name: string;
  /** What the geo service calls it, where that differs. */
  geoName?: string;
  state: string;
  /**
   * Also the key into `money` in earnings.ts: a new country needs an entry there, or working out
   * its earnings throws.
   */
  country: string;
  /**
   * In degrees; south of the equator it is negative, as for Jakarta.
   */
  lat: number;
  lng: number;
  /**
   * Their number matters beyond display: `demandIn` raises the prices of a city by 5 points for
   * each area.
   */
  areas: string[];
}

interface Country {
  name: string;
  iso_code: string;
  cities: City[];
}

/**
 * Latitude comes before longitude. Both are plain numbers, so the type checker won't notice a
 * swap.
 */
type Seed = [name: string, state: string, lat: number, lng: number, areas: string];

/**
 * "Ho Chi Minh City" becomes "ho-chi-minh-city". It must stay in lower case, because
 * `cityEarnings` lowers what it is asked for and then compares exactly.
 */
const linkName = (name: string) => name.toLowerCase().replaceAll(' ', '-');

/**
 * Areas are cut at a comma with a space, so "T. Nagar" stays whole; a comma without the space
 * would glue two areas together and lower the demand.
 */
const country = (name: string, iso_code: string, seeds: Seed[]): Country => ({
  name,
  iso_code,
  cities: seeds.map(([city, state, lat, lng, areas]) => ({
    name: city,
    city_link_name: linkName(city),
    geoName: city === 'Bangalore' ? 'Bengaluru' : undefined,
    state,
    country: name,
    lat,
    lng,
    areas: areas.split(', '),
  })),
});

/** The countries and cities in which hosts can share their cars. */
export const countries: Country[] = [
  country('India', 'IN', [
    [
      'Bangalore',
      'Karnataka',
      12.9784,
      77.6408,
      'Indiranagar, Koramangala, Jayanagar, HSR Layout, Whitefield, Malleshwaram, Hebbal, Marathahalli',
    ],
    [
      'Mumbai',
      'Maharashtra',
      19.076,
      72.8777,
      'Bandra West, Andheri East, Powai, Colaba, Dadar, Borivali, Chembur, Worli',
    ],
    [
      'Delhi NCR',
      'Delhi',
      28.6139,
      77.209,
      'Connaught Place, Saket, Dwarka, Karol Bagh, Hauz Khas, Rohini, Lajpat Nagar',
    ],
    [
      'Pune',
      'Maharashtra',
      18.5204,
      73.8567,
      'Kothrud, Viman Nagar, Hinjawadi, Baner, Camp, Hadapsar, Aundh',
    ],
    [
      'Hyderabad',
      'Telangana',
      17.385,
      78.4867,
      'Banjara Hills, Gachibowli, Madhapur, Secunderabad, Kukatpally, Begumpet',
    ],
    [
      'Chennai',
      'Tamil Nadu',
      13.0827,
      80.2707,
      'Adyar, T. Nagar, Velachery, Anna Nagar, Mylapore, Guindy',
    ],
    [
      'Kolkata',
      'West Bengal',
      22.5726,
      88.3639,
      'Park Street, Salt Lake, Alipore, New Town, Ballygunge',
    ],
    [
      'Jaipur',
      'Rajasthan',
      26.9124,
      75.7873,
      'Malviya Nagar, Vaishali Nagar, C-Scheme, Mansarovar',
    ],
  ]),
  country('Egypt', 'EG', [
    [
      'Cairo',
      'Cairo Governorate',
      30.0444,
      31.2357,
      'Zamalek, Maadi, Heliopolis, Nasr City, Garden City, New Cairo',
    ],
    [
      'Alexandria',
      'Alexandria Governorate',
      31.2001,
      29.9187,
      'Smouha, Stanley, Montaza, Gleem, Sidi Gaber',
    ],
    [
      'Giza',
      'Giza Governorate',
      30.0131,
      31.2089,
      'Dokki, Mohandessin, Haram, Sheikh Zayed, 6th of October',
    ],
  ]),
  country('Vietnam', 'VN', [
    [
      'Ho Chi Minh City',
      'Ho Chi Minh City',
      10.7769,
      106.7009,
      'District 1, Thao Dien, Phu My Hung, Binh Thanh, Tan Binh, Go Vap',
    ],
    ['Hanoi', 'Hanoi', 21.0278, 105.8342, 'Hoan Kiem, Ba Dinh, Tay Ho, Cau Giay, Dong Da'],
    ['Da Nang', 'Da Nang', 16.0544, 108.2022, 'Hai Chau, Son Tra, Ngu Hanh Son, Thanh Khe'],
  ]),
  country('Indonesia', 'ID', [
    [
      'Jakarta',
      'DKI Jakarta',
      -6.2088,
      106.8456,
      'Menteng, Kemang, Kelapa Gading, Senayan, Kuningan, Pluit',
    ],
    ['Bandung', 'West Java', -6.9175, 107.6191, 'Dago, Cihampelas, Buahbatu, Lembang'],
    ['Bali', 'Bali', -8.6705, 115.2126, 'Seminyak, Ubud, Canggu, Sanur, Denpasar'],
  ]),
  country('Philippines', 'PH', [
    ['Manila', 'Metro Manila', 14.5995, 120.9842, 'Ermita, Malate, Intramuros, Binondo, Sampaloc'],
    ['Quezon City', 'Metro Manila', 14.676, 121.0437, 'Diliman, Cubao, Eastwood, Fairview'],
    ['Cebu City', 'Cebu', 10.3157, 123.8854, 'Lahug, Mabolo, Guadalupe, Talamban'],
  ]),
];

/**
 * Keeps the order of the table, which decides between two equally near cities in `earningsAt`: the
 * earlier one wins.
 */
export const cities = countries.flatMap((one) => one.cities);
