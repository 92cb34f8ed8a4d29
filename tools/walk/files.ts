// Files that the page has asked for and not got yet.
const ask = window.fetch.bind(window);
let underWay = 0;

window.fetch = async (...given) => {
  underWay++;
  try {
    return await ask(...given);
  } finally {
    underWay--;
  }
};

export const isFetching = (): boolean => underWay > 0;
