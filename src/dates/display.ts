export type DateLike = Date | number | string | null | undefined;

/**
 * A date as the app shows it, in the device's time zone: "07/03/2024", or "07/03 às 09:05" by the key
 * "DD/MM HH:MM". No date gives null, an unknown key nothing.
 */
export const formatDate = (value: DateLike, key = 'pt-br') => {
  if (!value) return null;
  const date = new Date(value);
  const dayAndMonth = `${two(date.getDate())}/${two(date.getMonth() + 1)}`;
  if (key === 'pt-br') return `${dayAndMonth}/${date.getFullYear()}`;
  if (key === 'DD/MM HH:MM') {
    return `${dayAndMonth} às ${two(date.getHours())}:${two(date.getMinutes())}`;
  }
};

const two = (part: number) => String(part).padStart(2, '0');
