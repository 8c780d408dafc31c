namespace LanternStreet.Core.Data.Checks;

/// <summary>Rows that lead nowhere, because the row which belongs to them is not there.</summary>
sealed class MissingPartners : IContentChecker
{
    const int Film = 9;
    const int LinesOfFilm = 4;
    const int BestExam = 750;
    const int ScoresOfUniversity = 50;
    const int UniversityLife = 1;
    const int Roads = 3;

    public IEnumerable<ContentFault> Check(CheckedContent content)
    {
        var tables = content.Tables;
        return
        [
            .. Offers(tables), .. Pets(tables), .. Films(tables), .. Universities(tables), .. UniversityDays(tables),
            .. Actions(tables), .. Projects(tables), .. Platforms(tables),
        ];
    }

    static IEnumerable<ContentFault> Offers(GameData tables) =>
        from invest in tables.AllInvests
        where invest.sellType == 0
        where !tables.AllNews.Any(news => news.newsType == 2 && news.InvestIdArray.FirstOrDefault() == invest.id)
        select Gap(tables.AllNews, $"No article of type 2 offers investment {invest.id}.");

    static IEnumerable<ContentFault> Pets(GameData tables) =>
        from good in tables.AllGoods
        where good.shopType is 18 or 19 && tables.AllPets.Find(good.shopId) is null
        select Gap(tables.AllPets, $"No pet is sold as good {good.shopId}.");

    static IEnumerable<ContentFault> Films(GameData tables) =>
        from film in tables.AllServices
        where film.serviceType == Film && tables.AllMovieLines.Count(line => line.movieId == film.id) < LinesOfFilm
        select Gap(tables.AllMovieLines, $"Film {film.id} needs {LinesOfFilm} lines or more.");

    static IEnumerable<ContentFault> Universities(GameData tables) =>
        from score in Enumerable.Range(0, BestExam + 1)
        where !tables.AllUniversities.Any(row => row.score <= score && score < row.score + ScoresOfUniversity)
        select Gap(tables.AllUniversities, $"No university takes an exam of {score} points.");

    // A student can come back to any of these days, on any of the roads.
    static IEnumerable<ContentFault> UniversityDays(GameData tables) =>
        from day in tables.AllCommonEvents.Where(row => row.mode == UniversityLife).CountBy(row => row.head)
        where day.Key > 0 && day.Value != Roads
        select Gap(tables.AllCommonEvents, $"Day {day.Key} at university has {day.Value} events and needs {Roads}.");

    static IEnumerable<ContentFault> Actions(GameData tables)
    {
        var offered = tables.AllNpcActives.Select(row => (row.NpcId, row.closeLevel, row.behavorID)).ToHashSet();
        return from contact in tables.AllContacts
               from level in Buttons(contact).Index()
               from action in level.Item
               where action > 0 && !offered.Contains((contact.id, level.Index + 1, action))
               select Gap(tables.AllNpcActives, $"Contact {contact.id} offers action {action} at level {level.Index + 1}.");
    }

    static int[][] Buttons(Contact contact) =>
    [
        contact.behavorID1, contact.behavorID2, contact.behavorID3, contact.behavorID4,
        contact.behavorID5, contact.behavorID6, contact.behavorID7,
    ];

    static IEnumerable<ContentFault> Projects(GameData tables) =>
        from genre in tables.AllGCTechTrees
        where genre.kind == 1
        from theme in tables.AllGCTechTrees
        where theme.kind == 2 && !tables.AllGameProjects.Any(row => row.typeId == genre.id && row.contentId == theme.id)
        select Gap(tables.AllGameProjects, $"Nobody can make a game of type {genre.id} with content {theme.id}.");

    static IEnumerable<ContentFault> Platforms(GameData tables) =>
        from year in Enumerable.Range(1, 10)
        where !tables.AllGamingPlatforms.Any(row => row.years == year)
        select Gap(tables.AllGamingPlatforms, $"No platform is new in year {year}.");

    static ContentFault Gap(ITable table, string message) => new(table.File, 0, message + " Write that row.");
}
