/*
 * Runs the app's content reads against a local cloud and checks both the request that leaves the
 * app and the entries that come back. A spy on `fetch` gives the first test the address and
 * headers that were sent. The next two tests look at the answers, and the last one makes the
 * service refuse.
 */
import type { ContentEntry } from '../../../../local-cloud/cloud';
import { withApp } from '../test-app';

const my = withApp({ isShared: true });

/**
 * The spy has no implementation of its own, so requests still reach the cloud and are merely
 * recorded.
 */
const fetched = jest.spyOn(global, 'fetch');

it('asks for what is live for everyone and for the reader’s groups', async () => {
  const { data } = await my.app.data.getArticles({ groupId: ['birch', 'owls'], timestamp: 3000 });
  // The limit of 3000 ms lies three seconds into 1970, so articles with a present-day `liveDate`
  // are left out.
  expect(data).toEqual([]);
  const [url, init] = fetched.mock.calls.at(-1)!;
  // Gives the address first, then one parameter per element. The comparison is by position, so it
  // also fixes the order in which `read` and `getArticles` name their parameters.
  expect(decodeURIComponent(String(url)).split(/[?&]/)).toEqual([
    `${my.cloud.url}/api/articles`,
    'publicationState=preview',
    'filters[$and][0][visibility][groupId][$in][0]=everyone',
    'filters[$and][0][visibility][groupId][$in][1]=birch',
    'filters[$and][0][visibility][groupId][$in][2]=owls',
    'filters[$and][1][$or][0][exclude][groupId][$null]=true',
    'filters[$and][1][$or][1][exclude][groupId][$notIn][0]=everyone',
    'filters[$and][1][$or][1][exclude][groupId][$notIn][1]=birch',
    'filters[$and][1][$or][1][exclude][groupId][$notIn][2]=owls',
    'filters[$and][2][liveDate][$lte]=3000',
    'populate[0]=image',
    'populate[1]=seedlingReward',
    'populate[2]=seedlingReward.customer',
    'populate[3]=localizations',
    'sort=liveDate:desc',
    'pagination[pageSize]=35',
    'pagination[page]=1',
  ]);
  expect(init?.headers).toEqual({ 'Content-Type': 'application/json', Authorization: 'Bearer local' });
});

it('finds an article, also a draft, and says when there is none', async () => {
  const [first] = my.cloud.state.content.articles as [ContentEntry];
  // Without `publishedAt` the entry is a draft, which is found because `read` asks for the preview
  // state.
  first.attributes.publishedAt = null;
  expect(await my.app.data.fetchArticleByID(first.id)).toMatchObject({
    attributes: { title: first.attributes.title },
  });
  await expect(my.app.data.fetchArticleByID(999)).rejects.toThrow('Article not found');
});

it('brings a challenge with all its parts', async () => {
  const { data } = await my.app.data.getChallengeContent('climateLunch');
  expect(data).toMatchObject([
    {
      attributes: {
        uid: 'climateLunch',
        intro: [{}, {}, {}, {}],
        review: { daily: expect.any(String) },
        image: { data: { attributes: { url: expect.any(String) } } },
        localizations: { data: [{ attributes: { locale: 'de', review: { daily: expect.any(String) } } }] },
      },
    },
  ]);
});

it('throws when the service answers with an error', async () => {
  const { getProjectProvider, getAuthProviders, getCustomerMetadataForIDs } = my.app.data;
  my.refuse(undefined, 500, { data: null });
  for (const call of [getProjectProvider('zuze'), getAuthProviders(), getCustomerMetadataForIDs(['birch'])])
    await expect(call).rejects.toThrow('500: Internal Server Error');
});
