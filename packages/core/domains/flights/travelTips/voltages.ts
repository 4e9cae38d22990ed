/** Ascending, as "110/230". A voltage that is not a number is left out. */
export const joinVoltages = (voltages: (string | number)[]) =>
  voltages
    .map((voltage) => Number.parseInt(String(voltage), 10))
    .filter(Number.isFinite)
    .sort((lower, higher) => lower - higher)
    .join('/');
