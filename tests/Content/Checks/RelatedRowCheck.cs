namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports missing rows that the rules find by a search instead of by id, such as the lines of a film.</summary>
sealed class RelatedRowCheck : IContentCheck
{
    const int MinLinesPerFilm = 4;
    const int MaxExamScore = 750;
    const int ScoresPerUniversity = 50;
    const int UniversityPaths = 3;
    const int PlatformYears = 10;

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        var data = content.Data;
        return
        [
            .. Faults(data.AllNews, MissingOffers(data)),
            .. Faults(data.AllPets, MissingPets(data)),
            .. Faults(data.AllMovieLines, MissingFilmLines(data)),
            .. Faults(data.AllUniversities, MissingUniversities(data)),
            .. Faults(data.AllCommonEvents, MissingUniversityEvents(data)),
            .. Faults(data.AllNpcActives, MissingActions(data)),
            .. Faults(data.AllGameProjects, MissingProjects(data)),
            .. Faults(data.AllGamingPlatforms, MissingPlatforms(data)),
        ];

        IEnumerable<ContentFault> Faults(ITable table, IEnumerable<string> messages) =>
            messages.Select(message => content.TableFault(table.Name, message + " Add the missing row."));
    }

    static IEnumerable<string> MissingOffers(GameData data) =>
        from invest in data.AllInvests
        where invest.sellType == InvestSellType.Newspaper
        where !data.AllNews.Any(news => news.newsType == NewsType.InvestOffer && news.InvestIdArray.FirstOrDefault() == invest.id)
        select $"No article of type {NewsType.InvestOffer} offers investment {invest.id}.";

    static IEnumerable<string> MissingPets(GameData data) =>
        from good in data.AllGoods
        where good.shopType is GoodsKind.Dog or GoodsKind.Cat && data.AllPets.Find(good.shopId) is null
        select $"No pet is sold as good {good.shopId}.";

    static IEnumerable<string> MissingFilmLines(GameData data) =>
        from film in data.AllServices
        where film.serviceType == PlaceId.Cinema && data.AllMovieLines.Count(line => line.movieId == film.id) < MinLinesPerFilm
        select $"Film {film.id} needs {MinLinesPerFilm} lines or more.";

    static IEnumerable<string> MissingUniversities(GameData data) =>
        from score in Enumerable.Range(0, MaxExamScore + 1)
        where !data.AllUniversities.Any(row => row.score <= score && score < row.score + ScoresPerUniversity)
        select $"No university accepts an exam score of {score}.";

    // A student can reach each day on any of the paths.
    static IEnumerable<string> MissingUniversityEvents(GameData data) =>
        from day in data.AllCommonEvents.Where(row => row.mode == UniversityRules.EventMode).CountBy(row => row.head)
        where day.Key > 0 && day.Value != UniversityPaths
        select $"Day {day.Key} at university has {day.Value} events and needs {UniversityPaths}.";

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

    static int[][] ActionsByLevel(Contact contact) =>
    [
        contact.behavorID1, contact.behavorID2, contact.behavorID3, contact.behavorID4,
        contact.behavorID5, contact.behavorID6, contact.behavorID7,
    ];

    static IEnumerable<string> MissingProjects(GameData data) =>
        from genre in data.AllGCTechTrees
        where genre.kind == (int)ResearchKind.GameType
        from theme in data.AllGCTechTrees
        where theme.kind == (int)ResearchKind.GameContent
        where !data.AllGameProjects.Any(row => row.typeId == genre.id && row.contentId == theme.id)
        select $"No project combines genre {genre.id} with theme {theme.id}.";

    static IEnumerable<string> MissingPlatforms(GameData data) =>
        from year in Enumerable.Range(1, PlatformYears)
        where !data.AllGamingPlatforms.Any(row => row.years == year)
        select $"No platform is new in year {year}.";
}
