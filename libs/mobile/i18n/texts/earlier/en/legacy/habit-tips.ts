/** Texts of the oldest screens: no lookup finds them. */

export const habitTips = {
  'modal-cleanPersonalFiles':
    'Start with the files that belong only to you: on your desktop, in your downloads folder and in your personal cloud storage. Sort them by size or date, and you will quickly find what can go. Move anything that others need as well to your team’s shared storage.',
  'modal-sharedResponsibility':
    'Shared folders belong to everyone, and so it is often no one who tidies them up. Decide in your team who looks after which folder. Agree on a fixed date, once a quarter for example, to tidy up together.',
  'modal-preventManyVersions':
    'Often there are many versions of the same document in a folder, and nobody knows which one is valid. Save it only once, in your team’s cloud storage. Older versions are kept there automatically, and you can restore them from the version history at any time.',
  'modal-cleanFiles':
    'Large files take up a lot of storage. Make pictures smaller before you add them to a document or a presentation, and remove slides and pages that nobody needs any more. That keeps your files lean, and they are quicker to open and share.',
  'modal-deleteFiles':
    'Delete files that are duplicate, outdated or no longer needed. Check first whether they have to be kept by law, and ask your team if in doubt. Remember to empty the recycle bin afterwards, because only then is the storage free again.',
  'modal-sharedDocuments':
    'Keep documents that several people need in one shared place, for example in your team’s cloud storage or in your company’s internal storage. Then nobody has to save a copy of their own. Agree on a simple folder structure so that everyone knows where to find what.',
  'modal-collaborate':
    'Work together in one document instead of sending copies back and forth. With the programs of your office suite, you can write at the same time, leave comments and follow changes. Discuss open questions directly in your team’s chat.',
  'modal-beSmart':
    'Not every file has to be saved. Think for a moment whether you will need it later and whether it is already kept somewhere else. Give your files clear names so that you and your colleagues can find them again quickly. Your company’s learning platform may have a course that helps you with this.',
  'modal-useCloud':
    'Save your work files in your company’s cloud storage instead of on your computer, on USB sticks and in emails at the same time. Then there is only one version, and you can get to it from anywhere. Your IT department can tell you which storage is meant for which files.',
  'modal-stopAttachments':
    'An attachment is saved again for every recipient. Put the file in your team’s cloud storage instead and send only the link. Then everyone always sees the latest version, and your inboxes stay small.',
  'modal-btw0':
    'The shortest way is not always the best. Look for cycle paths, side streets and ways through parks, where there are fewer cars. Many map apps suggest routes made for bikes. The nicer route often takes only a few minutes longer.',
  'modal-btw1':
    'Ride to work once at the weekend, when there is no hurry. You will find out how long it takes and get to know difficult junctions in peace. Even so, allow ten extra minutes on your first working day.',
  'modal-btw2':
    'Check the tyres, brakes, chain and lights before you set off. With well-inflated tyres, you ride more easily and get fewer punctures. If you are not sure about something, have your bike checked at a workshop, ideally once a year.',
  'modal-btw3':
    'Wear bright clothes and something reflective, above all in autumn and winter. Turn your lights on as soon as it starts to get dark. Keep your distance from parked cars, because a door may suddenly open. And wear a helmet: it protects you if you fall.',
  'modal-btw4':
    'If you take it easy, you will hardly break into a sweat. For warm or wet days, keep a fresh shirt and a towel at work. A waterproof pannier keeps your things dry on the way. And ask whether there is a shower that you can use.',
  'modal-btw5':
    'Lock the frame of your bike to something that cannot be moved, and use a sturdy lock. Write down the frame number: it helps the police if the bike is stolen. If there is no good place for bikes at work, ask your employer for one, ideally with a roof.',
  'modal-btw6':
    'Riding is more fun in company. Ask your colleagues who lives near you, and agree on a fixed day and a meeting point. If it is pouring with rain, just take the bus or train: every day by bike counts, and nobody has to ride every day.',
  'modal-reducePlacticKEM':
    'Until 2015, shops in the Netherlands gave away an estimated three billion plastic bags a year. Most of them were thrown away after a short time. Since 2016, plastic carrier bags may no longer be free, and far fewer are used.<br /><br />You do not need a new one at all if you always have a bag with you. Put one in your coat or your rucksack, and use it for as long as it lasts.',
  'modal-avoidCupsKEM':
    'In the Netherlands, an estimated 19 million disposable cups and food containers with plastic in them are thrown away every day. Paper cups are often among them: a thin layer of plastic keeps them from leaking and makes them hard to recycle.<br /><br />At KEM, you can do without them. Keep a mug at your desk and take it with you when you get a coffee.',
  'modal-recycleFirstExplKEM':
    'Each person in the Netherlands produces roughly 500 kilograms of household waste a year. More than half of it is collected separately and can be recycled. The rest is mostly burned.<br /><br />Yet much of what is in the residual waste does not belong there, above all kitchen waste, but also paper and packaging. If you sort it, it can become compost, paper or new products.',
  'modal-recycleSecondExplKEM':
    'In many Dutch municipalities, packaging made of plastic and metal is collected together with drinks cartons. Paper, glass and kitchen waste are collected separately. Your municipality can tell you what applies where you live.<br /><br />Empty packaging before you throw it away, but do not rinse it. At KEM, too, look at the signs on the bins: a single wrong item can spoil the paper of a whole day.',
  'modal-resuseKEM':
    'A sturdy bag or box takes more material and energy to make than a disposable one. It pays off for the environment only when you use it often. So the best one is the one that you already have.<br /><br />Use it until it falls apart. Jam jars are good for storing food, and a plastic bag can be used many times as well.',
  'modal-stayHydratedKEM':
    'In the Netherlands, hundreds of millions of drinks are sold in small plastic bottles every year. Many of these bottles used to end up in the streets and in nature. That is why there has been a deposit of 15 cents on them since July 2021.<br /><br />It is even better not to buy any. Dutch tap water is of very good quality, and a litre costs less than one cent. Fill your own bottle in the morning and drink enough throughout the day.',
};
