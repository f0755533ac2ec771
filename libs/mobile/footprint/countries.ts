/*
 * Joins separate tables of national figures into one row per country and hands the footprint
 * formulas a set without gaps. The rows are built once, when the module loads, and hold just the
 * figures that are known. `figuresOf` then lays a row over the stored means, so its callers can
 * calculate without checking for missing figures. This works only while the tables, the rows and
 * the means use the same property names.
 */
import { CountryCode, UnitSystem } from '@sylva/types';

/** What is known of a country. A missing figure is absent, never 0. */
export interface CountryType {
  /**
   * The one property that each row has: a country outside `CUSTOMARY` counts as metric.
   */
  measurementSystem: UnitSystem;
  /** Grams of CO2 per kWh of electricity. */
  electricityEmissions2013gco2eKwh?: number;
  /** Kilograms of food wasted per person and year. */
  consumerFoodWaste2011KgA?: number;
  /** Kilocalories eaten per person and day. */
  caloriesConsumedKcalcapita?: number;
  /**
   * Persons per household, as a mean and so rarely whole: 2.12 for DE.
   */
  averageHouseholdSize?: number;
}

/**
 * Adding a code here is enough to switch that country, as the rows below look it up in this list.
 */
const CUSTOMARY: CountryCode[] = ['AU', 'CA', 'GB', 'HK', 'LR', 'MM', 'NZ', 'US', 'ZA'];

// prettier-ignore
const ELECTRICITY: Partial<Record<CountryCode, number>> = {
  AT: 165.6296, AU: 798.3807, BE: 199.2138, BR: 134.2919, CA: 158.42, CH: 23.8828, CL: 481.8024,
  CN: 711.3686, CO: 182.0526, CR: 80.5059, CZ: 516.4458, DE: 486.0729, DK: 299.9249, EE: 1016.1824,
  ES: 247.3011, FI: 174.6221, GB: 458.8533, GR: 649.4168, HU: 292.6103, ID: 761.2125, IE: 435.4817,
  IL: 693.6556, IN: 791.4504, IS: 0.1741, IT: 342.7991, JP: 571.5443, LT: 204.303, LU: 306.3046,
  LV: 133.609, MX: 506.4289, NL: 452.1357, NO: 8.2894, NZ: 155.569, PL: 769.0398, PT: 281.3588, RU: 439.374,
  SE: 13.0197, SI: 319.1209, SK: 175.9159, TR: 442.4821, US: 489.4282, XK: 535.8532, ZA: 926.412,
};

// prettier-ignore
const FOOD_WASTE: Partial<Record<CountryCode, number>> = {
  AT: 95, AU: 126, BE: 27, CA: 122, CN: 80, DE: 38.4, DK: 42, EE: 61, ES: 49, FI: 41, FR: 20, GB: 49.64,
  GR: 37, HU: 39, IE: 69, JP: 80, KR: 80, MX: 10.8405, NL: 44, NO: 46.3, NZ: 110, PT: 36, SE: 57, SK: 25,
  US: 123.92063109,
};

// prettier-ignore
const CALORIES: Partial<Record<CountryCode, number>> = {
  AE: 3170, AG: 2330, AL: 2890, AM: 2260, AO: 1960, AR: 3030, AT: 3750, AU: 3220, AZ: 3020, BA: 3080,
  BB: 3020, BD: 2270, BE: 3690, BF: 2690, BG: 2760, BI: 1680, BJ: 2510, BM: 2650, BN: 2980, BO: 2100,
  BR: 3120, BS: 2710, BW: 2230, BY: 3150, BZ: 2710, CA: 3530, CD: 2570, CF: 1960, CH: 3450, CI: 2500,
  CL: 2960, CM: 2240, CN: 2990, CO: 2690, CR: 2820, CU: 3420, CV: 2530, CY: 3190, CZ: 3280, DE: 3540,
  DJ: 2300, DK: 3410, DM: 3090, DO: 2270, DZ: 3090, EC: 2300, EE: 3140, EG: 3160, ER: 1590, ES: 3260,
  ET: 1950, FI: 3220, FJ: 3000, FR: 3530, GA: 2710, GB: 3450, GD: 2400, GE: 2730, GH: 2900, GM: 2330,
  GN: 2550, GR: 3710, GT: 2150, GW: 2270, GY: 2740, HN: 2610, HR: 2990, HT: 1850, HU: 3470, ID: 2550,
  IE: 3590, IL: 3530, IN: 2360, IR: 3050, IS: 3260, IT: 3650, JM: 2840, JO: 3000, JP: 2800, KE: 2030,
  KG: 2660, KH: 2180, KI: 2820, KM: 1840, KN: 2460, KP: 2110, KR: 3040, KW: 3030, KZ: 3510, LA: 2240,
  LB: 3090, LC: 2710, LK: 2370, LR: 2200, LS: 2460, LT: 3430, LU: 3680, LV: 2990, LY: 3150, MA: 3260,
  MD: 2850, ME: 2700, MF: 2860, MG: 2130, MK: 3060, ML: 2590, MN: 2240, MR: 2810, MT: 3600, MU: 2930,
  MV: 2550, MW: 2150, MX: 3260, MY: 2890, MZ: 2070, NA: 2360, NC: 3150, NE: 2390, NG: 2710, NI: 2420,
  NL: 3000, NO: 3450, NP: 2340, NZ: 2810, PA: 2450, PE: 2410, PF: 2880, PH: 2580, PK: 2280, PL: 3410,
  PT: 3580, PY: 2660, RO: 3490, RS: 2700, RU: 3320, RW: 2090, SA: 3120, SB: 2400, SC: 2400, SD: 2280,
  SE: 3110, SI: 3220, SK: 2900, SL: 2120, SN: 2280, SR: 2460, ST: 2660, SV: 2580, SY: 3040, TD: 2010,
  TG: 2150, TH: 2540, TJ: 2190, TL: 2020, TM: 2740, TN: 3330, TR: 3500, TT: 2700, TZ: 2020, UA: 3290,
  UG: 2220, US: 3800, UY: 2840, UZ: 2560, VE: 2650, VN: 2780, VU: 2950, WS: 2890, YE: 2050, ZA: 3000,
  ZM: 1880, ZW: 2210,
};

// prettier-ignore
const HOUSEHOLD_SIZE: Partial<Record<CountryCode, number>> = {
  AF: 8.04, AL: 3.86, AM: 4.34, AO: 4.98, AU: 2.5, AW: 2.89, BE: 2.36, BG: 2.69, BI: 4.26, BM: 2.47,
  CA: 2.55, CU: 3.14, CY: 3.06, DE: 2.12, EE: 2.35, FI: 2.07, GA: 4.1, GB: 2.4, GE: 3.52, GY: 3.8, HR: 2.99,
  IM: 2.28, IT: 2.59, JO: 5.37, JP: 2.67, LI: 2.32, LR: 5.11, LT: 2.55, LU: 2.51, LV: 2.66, ME: 3.21,
  MM: 4.22, MU: 3.48, MV: 5.33, NA: 5.06, NC: 2.7, NE: 6.09, NG: 4.41, NL: 2.31, NO: 2.29, NP: 4.84,
  NZ: 2.7, OM: 8.02, PF: 3.45, RS: 2.97, RU: 2.71, SC: 3.78, SD: 5.59, SG: 3.58, SI: 2.63, SL: 5.99,
  SR: 3.94, SS: 5.95, ST: 3.84, SX: 2.58, TD: 5.36, TJ: 6.27, TL: 4.71, UA: 2.67, UZ: 5.24, WS: 6.75,
  ZW: 4.46,
};

/** Every country but "AC", of which nothing is known. */
export const countries = Object.fromEntries(
  Object.values(CountryCode)
    .filter((code) => code !== CountryCode.AC)
    .map((code) => {
      // The tables cover different countries, so a lookup may give undefined. AF is only in the
      // last one and ends up with a household size of 8.04 and its measurement system. The keys
      // must match `CountryType` and `countriesAvg`; the cast below would hide a misspelt one.
      const figures = {
        electricityEmissions2013gco2eKwh: ELECTRICITY[code],
        consumerFoodWaste2011KgA: FOOD_WASTE[code],
        caloriesConsumedKcalcapita: CALORIES[code],
        averageHouseholdSize: HOUSEHOLD_SIZE[code],
      };
      // An undefined figure must lose its key too. Spread in `figuresOf`, it would overwrite the
      // mean, and the amounts worked out from it would become NaN.
      const known = Object.entries(figures).filter(([, figure]) => figure !== undefined);
      const measurementSystem = CUSTOMARY.includes(code) ? UnitSystem.customary : UnitSystem.metric;
      return [code, { measurementSystem, ...Object.fromEntries(known) }];
    }),
) as Partial<Record<CountryCode, CountryType>>;

/** Stands in where a country's own figure is missing. */
export const countriesAvg = {
  electricityEmissions2013gco2eKwh: 391.4404604651163,
  electricityConsumption2014kwhCapitaA: 4270.28991550024,
  consumerFoodWaste2011KgA: 60.364045243599996,
  caloriesConsumedKcalcapita: 2760.2906976744184,
  averageHouseholdSize: 3.824262295081968,
  carbonFootprintPerCapita: 4980706.852,
};

/**
 * Derived from the function, so it also has the two figures that exist only as means, such as
 * `carbonFootprintPerCapita`.
 */
export type Figures = ReturnType<typeof figuresOf>;

/** A country's figures, the mean in place of those that are missing. */
export function figuresOf(country?: CountryCode | '') {
  // An empty or absent country is allowed and gets the means alone, without a `measurementSystem`.
  const own = country ? countries[country] : {};
  // Reached for a code without a row, such as AC. The footprint functions do not catch it, so it
  // ends the whole calculation.
  if (!own) throw new Error(`Nothing is known of ${country}`);
  // The order matters: the country's own figures come last and win. FR has 20 kg of food waste and
  // 3530 kcal of its own, but takes 391.44 g per kWh and a household of 3.82 from the means.
  return { ...countriesAvg, ...own };
}
