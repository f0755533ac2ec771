/** Whom a visitor of the sample world can sign in as. */
export const GUESTS = [
  { email: 'mira@birch.example', who: 'leads a team, is on a streak and has seedlings to plant' },
  { email: 'jonas@birch.example', who: 'is new and signs in for the first time' },
  { email: 'noor@birch.example', who: 'is new too, and was invited to a team' },
  { email: 'oliver@birch.example', who: 'is in a team that waits for the next challenge' },
  { email: 'rosa@quenda.example', who: 'works for the company that restores habitat' },
  { email: 'nils@alder.example', who: 'has no challenge ahead, and trees on an island' },
  { email: 'sam@partner.example', who: 'works for both companies and has to choose' },
];
