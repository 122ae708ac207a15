/** The sections of the trade by the numbers that the server gives them. */
export const MINOR_METALS = 9;
export const BUILDING_STEEL = 11;
export const SCRAP_STEEL = 21;
export const BILLETS = 22;
export const IRON_ORE = 36;
export const PIG_IRON = 37;
export const WASTE_PAPER = 98;
