/*
 * Lists the categories in two groups, with a picture for each title. Shops name their main
 * category by the same text, so a title renamed here has to be changed there too.
 */
import { picture } from '../pictures';

export interface Category {
  title: string;
  icon: string;
}

/**
 * `thing` must be the name of a picture file, as it goes straight into the path.
 */
const category = (title: string, thing: string): Category => ({ title, icon: picture(thing) });

/** By what they are asked for with. */
export const categories: Record<'Physical Products' | 'Entertainment', Category[]> = {
  'Physical Products': [
    category('Books & Stationery', 'books'),
    category('Electronics', 'mobile-phone'),
    category('Fashion', 'sari'),
    category('Fruits & Vegetables', 'leafy-green'),
    category('Gifts & Flowers', 'bouquet'),
    category('Grocery', 'shopping-cart'),
    category('Home & Kitchen', 'toolbox'),
    category('Sweets & Snacks', 'candy'),
    category('Others', 'package'),
  ],
  Entertainment: [
    category('Comedy', 'face-with-tears-of-joy'),
    category('Cooking', 'cooking'),
    category('Dance', 'woman-dancing'),
    category('Music', 'musical-notes'),
  ],
};
