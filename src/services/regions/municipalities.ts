const MUNICIPALITIES = ['北京', '天津', '上海', '重庆'];

/** Whether a place is a province and a city in one. */
export const isMunicipality = (name: string): boolean => MUNICIPALITIES.includes(name);
