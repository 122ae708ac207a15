export const GPS = { gcj_encrypt: (lat: number, lon: number) => ({ lat, lon }) };
