/*
 * Repeats searches over the loaded tables and reports those that would find nothing. Each Missing
 * method is a query that yields one message for each gap, and Run pairs it with the table that
 * lacks the row. As there is no row to point at, the fault goes to the table, not to the row that
 * needs the missing one. The queries only read the data and don't depend on each other, so their
 * order decides only the order of the faults.
 */
namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports missing rows that the rules find by a search instead of by id, such as the tip that sells an investment.</summary>
sealed class RelatedRowCheck : IContentCheck
{
    const int MaxExamScore = 750;
    /// <summary>
    /// The width of the range that a university accepts from its score up: 600 covers 600 to 649.
    /// </summary>
    const int ScoresPerUniversity = 50;
    /// <summary>
    /// The exact number of events for a day, so 2 and 4 are both reported.
    /// </summary>
    const int UniversityPaths = 3;
    const int PlatformYears = 10;

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        var data = content.Data;
        // The first argument is the table that needs a new row, which often differs from the one
        // whose rows ask for it.
        return
        [
            .. Faults(data.AllNews, MissingOffers(data)),
            .. Faults(data.AllInvestVisits, MissingVisits(data)),
            .. Faults(data.AllPets, MissingPets(data)),
            .. Faults(data.AllJobs, MissingJobs(data)),
            .. Faults(data.AllWeekTaskConfigs, MissingWeeks(data)),
            .. Faults(data.AllUniversities, MissingUniversities(data)),
            .. Faults(data.AllCommonEvents, MissingUniversityEvents(data)),
            .. Faults(data.AllNpcActives, MissingActions(data)),
            .. Faults(data.AllGameProjects, MissingProjects(data)),
            .. Faults(data.AllGamingPlatforms, MissingPlatforms(data)),
        ];

        IEnumerable<ContentFault> Faults(ITable table, IEnumerable<string> messages) =>
            messages.Select(message => content.TableFault(table.Name, message + " Add the missing row."));
    }

    /// <summary>
    /// Only the first id of an article counts. One with the ids 7 and 9 offers investment 7, so 9
    /// still needs an article of its own.
    /// </summary>
    static IEnumerable<string> MissingOffers(GameData data) =>
        from invest in data.AllInvests
        where invest.sellType == InvestSellType.Newspaper
        where !data.AllNews.Any(news => news.newsType == NewsType.InvestOffer && news.InvestIdArray.FirstOrDefault() == invest.id)
        select $"No article of type {NewsType.InvestOffer} offers investment {invest.id}.";

    /// <summary>
    /// A visit is found by the id of its investment, so the two rows must share it.
    /// </summary>
    static IEnumerable<string> MissingVisits(GameData data) =>
        from invest in data.AllInvests
        where invest.sellType == InvestSellType.Newspaper && data.AllInvestVisits.Find(invest.id) is null
        select $"Nobody shows investment {invest.id} to a player who follows the newspaper's offer.";

    /// <summary>
    /// The id of a pet must equal the shopId of the good that sells it.
    /// </summary>
    static IEnumerable<string> MissingPets(GameData data) =>
        from good in data.AllGoods
        where good.shopType is GoodsKind.Dog or GoodsKind.Cat && data.AllPets.Find(good.shopId) is null
        select $"No pet is sold as good {good.shopId}.";

    // A promotion leads to the next level.
    static IEnumerable<string> MissingJobs(GameData data) =>
        from job in data.AllJobs
        where job.jobLevel > 1 && !data.AllJobs.Any(row => row.jobType == job.jobType && row.jobLevel == job.jobLevel - 1)
        select $"Career line {job.jobType} has a job of level {job.jobLevel} but none of level {job.jobLevel - 1}.";

    /// <summary>
    /// Tries as many weeks as there are rows, starting at 0. With the rows 0, 1 and 3 it tries 0 to
    /// 2 and reports 2. If a week below the count is missing, some row must have a higher id.
    /// </summary>
    static IEnumerable<string> MissingWeeks(GameData data) =>
        from week in Enumerable.Range(0, data.AllWeekTaskConfigs.Count)
        where data.AllWeekTaskConfigs.Find(week) is null
        select $"Week {week} has no tasks, but a later week does.";

    /// <summary>
    /// Tries each score from 0 to 750 inclusive, hence the + 1, and gives a message for each one
    /// that no range covers.
    /// </summary>
    static IEnumerable<string> MissingUniversities(GameData data) =>
        from score in Enumerable.Range(0, MaxExamScore + 1)
        where !data.AllUniversities.Any(row => row.score <= score && score < row.score + ScoresPerUniversity)
        select $"No university accepts an exam score of {score}.";

    // A student can reach each day on any of the paths.
    static IEnumerable<string> MissingUniversityEvents(GameData data) =>
        from day in data.AllCommonEvents.Where(row => row.mode == UniversityRules.EventMode).CountBy(row => row.head)
        where day.Key > 0 && day.Value != UniversityPaths
        select $"Day {day.Key} at university has {day.Value} events and needs {UniversityPaths}.";

    /// <summary>
    /// An action needs a row that matches in contact, level and action together; the same action at
    /// another level doesn't count. Entries of 0 or less ask for no row.
    /// </summary>
    static IEnumerable<string> MissingActions(GameData data)
    {
        var existing = data.AllNpcActives.Select(row => (row.NpcId, row.closeLevel, row.behavorID)).ToHashSet();
        return from contact in data.AllContacts
               from actions in ActionsByLevel(contact).Index()
               let level = actions.Index + 1
               from action in actions.Item
               where action > 0 && !existing.Contains((contact.id, level, action))
               select $"Contact {contact.id} offers action {action} at level {level}.";
    }

    /// <summary>
    /// The order matters: MissingActions takes the level from the position, so behavorID3 at index
    /// 2 is level 3.
    /// </summary>
    static int[][] ActionsByLevel(Contact contact) =>
    [
        contact.behavorID1, contact.behavorID2, contact.behavorID3, contact.behavorID4,
        contact.behavorID5, contact.behavorID6, contact.behavorID7,
    ];

    /// <summary>
    /// Genres and themes are rows of the same table, told apart by kind. Each pair needs a project:
    /// 4 genres and 5 themes need 20.
    /// </summary>
    static IEnumerable<string> MissingProjects(GameData data) =>
        from genre in data.AllGCTechTrees
        where genre.kind == (int)ResearchKind.GameType
        from theme in data.AllGCTechTrees
        where theme.kind == (int)ResearchKind.GameContent
        where !data.AllGameProjects.Any(row => row.typeId == genre.id && row.contentId == theme.id)
        select $"No project combines genre {genre.id} with theme {theme.id}.";

    /// <summary>
    /// Each year from 1 to 10 needs at least one platform whose years equals it.
    /// </summary>
    static IEnumerable<string> MissingPlatforms(GameData data) =>
        from year in Enumerable.Range(1, PlatformYears)
        where !data.AllGamingPlatforms.Any(row => row.years == year)
        select $"No platform is new in year {year}.";
}
