namespace LanternStreet.Core.GameCompany;

/// <summary>
/// The yearly game show. A company with a well-known game is invited in the third month, and the show is held in the fourth.
/// Each award is drawn among ten rivals and the company's games with a fitting score.
/// </summary>
public sealed class GameShowRules(DataManager life)
{
    const int InvitationMonth = 3;
    const int ShowMonth = 4;
    const int SalesForInvitation = 10_000;
    const int RivalsPerYear = 10;

    static readonly Category[] Categories =
    [
        new(GameCommonTxt.WorstGame, MinScore: 0, MaxScore: 3, FansPercent: -20, Prize: 0),
        new(GameCommonTxt.BestSound, MinScore: 7, MaxScore: 10, FansPercent: 6, Prize: 50_000),
        new(GameCommonTxt.BestLooks, MinScore: 7, MaxScore: 10, FansPercent: 6, Prize: 50_000),
        new(GameCommonTxt.BestStory, MinScore: 7, MaxScore: 10, FansPercent: 6, Prize: 50_000),
        new(GameCommonTxt.GameOfTheYear, MinScore: 9, MaxScore: 10, FansPercent: 15, Prize: 200_000),
    ];

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>Whether the organisers call when the player enters the office.</summary>
    public bool IsInvited => life.PlayerData.month == InvitationMonth
        && Company.gameShowProcess == GameShowProcess.NotInvited && HasKnownGame;

    /// <summary>
    /// Whether the show that the player has accepted begins when the player enters the office, or is free there after work.
    /// </summary>
    public bool IsToday => life.PlayerData.month == ShowMonth && Company.gameShowProcess == GameShowProcess.Accepted;

    bool HasKnownGame => Company.soldProjects.Exists(game => game.totalSales >= SalesForInvitation)
        || Company.onSaleProjects.Exists(game => game.salesList.Sum(sales => (long)sales) >= SalesForInvitation);

    IEnumerable<(GameShowNominee Game, int Score)> Games => Company.soldProjects
        .Select(game => (new GameShowNominee(game.name, game.name_style, game.projectId), game.score))
        .Concat(Company.onSaleProjects.Select(game =>
            (new GameShowNominee(game.name, game.name_style, game.projectId), game.score)));

    /// <summary>Holds the show and gives the company its prizes.</summary>
    public GameShow Hold()
    {
        Company.gameShowProcess = GameShowProcess.Over;
        List<GameShowAward> awards = [];
        foreach (var category in Categories) awards.Add(Award(category));
        return new GameShow(awards);
    }

    GameShowAward Award(Category category)
    {
        var year = Math.Clamp(Company.years - 1, 0, GameCommonTxt.Rivals.Count / RivalsPerYear - 1);
        var rivals = Enumerable.Range(year * RivalsPerYear, RivalsPerYear).Select(RivalOf);
        var ownGames = Games.Where(game => game.Score >= category.MinScore && game.Score <= category.MaxScore).Select(game => game.Game);
        var nominees = rivals.Concat(ownGames).ToList();
        var winner = life.Random.Next(nominees.Count);
        if (!nominees[winner].IsOwn) return new GameShowAward(category.NameTextId, nominees, winner, FansChange: 0, Prize: 0, category.MinScore);

        if (category.Prize > 0) life.StudioAccount.Earn(category.Prize, month => ref month.awardIncome);
        var fansChange = life.Studio.RefreshFansByPer(category.FansPercent);
        return new GameShowAward(category.NameTextId, nominees, winner, fansChange, category.Prize, category.MinScore);
    }

    /// <summary>A rival's game. It looks the same in every award.</summary>
    GameShowNominee RivalOf(int index)
    {
        var rivalId = GameCommonTxt.Rivals[index];
        var styleId = GraphicStyle.All[index % GraphicStyle.All.Count];
        return new GameShowNominee(life.GetGameCommonById(rivalId), styleId, RivalId: rivalId);
    }

    sealed record Category(int NameTextId, int MinScore, int MaxScore, int FansPercent, int Prize);

    static class GameCommonTxt
    {
        public const int WorstGame = 43079;
        public const int BestSound = 43080;
        public const int BestLooks = 43081;
        public const int BestStory = 43082;
        public const int GameOfTheYear = 43083;
        public static readonly TextRange Rivals = new(70001, 190);
    }
}
