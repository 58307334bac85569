/**
 * Holds the text of the seller agreement as an ordered list of clauses, each made of a heading
 * with either a paragraph or a list of points. AgreementModal derives the numbers from the order,
 * so adding, removing or moving a clause renumbers those after it: "Term and termination" is
 * sixth, and its second point is shown as 6.2. Clauses refer to one another by subject and not by
 * number, as "Survival" does with confidentiality, non-disclosure and intellectual property, so a
 * reordering leaves such references valid, but dropping or renaming one of those clauses calls for
 * a change there too.
 */
interface Clause {
  /**
   * Must differ from the other headings, because the modal uses it as the React key of the clause.
   * It is written without a number, since the modal puts one in front: the first heading appears
   * as "1. Listing and visibility".
   */
  heading: string;
  /**
   * A paragraph that stands on its own line below the heading, without a number. When it is absent
   * or empty, the modal leaves the line out, so no gap appears. If a clause had points as well,
   * they would follow it.
   */
  text?: string;
  /**
   * Shown one to a line, each with the clause's number and its own, so the texts carry none
   * themselves. The third point under "Payment and settlement", the tenth clause, appears as 10.3.
   * A clause without points counts as having an empty list.
   */
  points?: string[];
}

/** The operator's terms for sellers. Lawyers have the last word on them: have them read before a release. */
export const clauses: Clause[] = [
  {
    heading: 'Listing and visibility',
    points: [
      'The Company lists the Seller’s shop on its platform and features it on the ONDC network.',
      'The Seller keeps the shop’s name, address, opening hours and pictures correct.',
      'The order in which shops are shown to buyers is for the Company to decide.',
    ],
  },
  {
    heading: 'Product listing',
    points: [
      'The Seller lists only products that it has in stock and may sell by law.',
      'Each product carries its true description, quantity, maximum retail price and taxes.',
      'The Company may take down a product that breaks the law or the rules of the network.',
    ],
  },
  {
    heading: 'Exclusive partnership',
    text: 'During this Agreement the Company is the Seller’s only partner for selling on the ONDC network.',
  },
  {
    heading: 'Restrictions on other platforms',
    points: [
      'The Seller does not list the same shop on the ONDC network through another seller app.',
      'The Seller ends any such listing that exists within thirty days of accepting this Agreement.',
      'Sales in the shop itself and on the Seller’s own web site stay free.',
    ],
  },
  {
    heading: 'Compensation',
    text: 'If the Seller lists the shop through another seller app all the same, it repays what the Company has spent on setting the shop up and on promoting it.',
  },
  {
    heading: 'Term and termination',
    points: [
      'This Agreement begins when the Seller accepts it and runs until either party ends it.',
      'Either party may end it with thirty days’ notice in writing.',
      'The Company may end it at once after fraud or a serious breach.',
    ],
  },
  {
    heading: 'Survival',
    text: 'Open orders, refunds and payments are settled after the end, and the clauses on confidentiality, non-disclosure and intellectual property stay in force.',
  },
  {
    heading: 'Miscellaneous',
    points: [
      'The parties are independent businesses; neither acts in the name of the other.',
      'The Seller may not hand this Agreement on to others without the Company’s consent.',
      'If one clause proves invalid, the others stay in force.',
    ],
  },
  {
    heading: 'Commission and fees',
    points: [
      'The Company keeps a fee from each order; its rate is shown in the app.',
      'Delivery charges and taxes are added as they are shown with each order.',
      'The Company announces a change of its fees fifteen days before it takes effect.',
    ],
  },
  {
    heading: 'Payment and settlement',
    points: [
      'What buyers have paid, less fees and refunds, goes to the bank account that the Seller has named.',
      'Settlements follow the calendar of the ONDC network.',
      'The Seller reports a wrong settlement within seven days.',
    ],
  },
  {
    heading: 'Non-compliance',
    text: 'If the Seller breaks this Agreement, the Company may hide the shop, hold payments back until the matter is settled, and claim its loss.',
  },
  {
    heading: 'Intellectual property',
    text: 'Each party keeps its names, marks and pictures, and allows the other to use them for the purposes of this Agreement.',
  },
  {
    heading: 'Confidentiality',
    points: [
      'Each party keeps secret what it learns of the other’s business.',
      'Buyers’ names, numbers and addresses are used to fulfil their orders and for nothing else.',
      'What the law asks to be disclosed is exempt.',
    ],
  },
  {
    heading: 'Non-disclosure',
    text: 'The Seller does not pass the terms of this Agreement on to others, its advisers excepted.',
  },
  {
    heading: 'Governing law',
    text: 'The laws of India govern this Agreement; the courts at the Company’s registered office decide disputes.',
  },
];
