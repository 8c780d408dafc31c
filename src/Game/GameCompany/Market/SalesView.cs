namespace LanternStreet.Game.GameCompany.Market;

/// <summary>
/// The games on sale at the edge of the office. After each day, their bars grow and their income flies to the funds. They are
/// hidden while a panel is open.
/// </summary>
sealed class SalesView : Column
{
    const int MaxCards = 3;
    const float CardWidth = 330;
    const float CoinSize = 34;
    const int FewCoins = 2;
    const int ManyCoins = 6;

    const float FirstDayGrowth = .2f;
    const float FirstDaySeconds = .8f;
    const int FirstDayStars = 24;

    static readonly SKColor CoinColor = Colors.Rgb(0xffc94d);

    readonly GameStage game;
    readonly Node funds;
    readonly List<SalesCard> cards = [];

    /// <param name="game">The stage.</param>
    /// <param name="funds">The node to which the income flies.</param>
    public SalesView(GameStage game, Node funds) : base(Gap.Tight)
    {
        this.game = game;
        this.funds = funds;
        this.FixedWidth(CardWidth);
        ShowGames();
    }

    /// <summary>The newest games, the latest first.</summary>
    IReadOnlyList<OnSaleProject> Games =>
        [.. Enumerable.Reverse(game.PlayerData.gameCompanyBase.onSaleProjects).Take(MaxCards)];

    protected override void Update(float seconds)
    {
        if (!Games.SequenceEqual(cards.Select(card => card.Project))) ShowGames();
        Opacity = game.Popups.Top == null ? 1 : 0;
        if (Opacity == 0) return;
        foreach (var card in cards.Where(card => card.Refresh())) SendIncome(card);
    }

    void ShowGames()
    {
        var shown = cards.Select(card => card.Project).ToList();
        Clear();
        cards.Clear();
        foreach (var project in Games)
        {
            var card = new SalesCard(game, project)
            {
                Name = "sales.card",
                Pressed = () => new GameCompanyADPanel(game, project).Open(game),
            };
            cards.Add(AddChild(card));
            if (OnStage && !shown.Contains(project)) card.Pop();
        }
        var areGood = cards.Count > 0 && cards.TrueForAll(card => card.Project.score >= GameSalesRules.LowestScoreForFans);
        if (areGood && game.PlayerData.gameCompanyBase is { fans: 0, soldProjects.Count: 0 }) Add(FanNote());
    }

    /// <summary>Says why the first game has brought no fans yet.</summary>
    Column FanNote() => new Column { new Label(game.Text(Txt.FansComeLater), TextStyle.Note, SKColors.White) }
        .WithSurface(Surfaces.Dark, (Gap.Block, Gap.Tight));

    static void CelebrateFirstDay(SalesCard card)
    {
        card.Pop(FirstDayGrowth, FirstDaySeconds);
        card.Burst(ParticleStyle.Stars, FirstDayStars);
        card.Stage.Sound.Play(Sfx.Cheers);
    }

    void SendIncome(SalesCard card)
    {
        if (card.Project.soldDays == 1) CelebrateFirstDay(card);
        var isGoodDay = card.Project.salesList[^1] * 2 >= card.Project.daySalesBase;
        Stage.Sound.Play(Sfx.Cash);
        var coins = isGoodDay ? ManyCoins : FewCoins;
        card.SendSprites(funds, ParticleShapes.Icon("coin"), CoinColor, coins, CoinSize, landed: () => funds.Pop(.05f));
    }

    static class Txt
    {
        public const int FansComeLater = 769709;
    }
}
