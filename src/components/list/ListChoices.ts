import { createContext } from 'react';

/** Counts the choices in the filters around a list, which loads its rows again even after one that changes nothing. */
export const ListChoices = createContext(0);
