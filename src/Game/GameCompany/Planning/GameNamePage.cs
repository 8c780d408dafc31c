using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>The last page of a plan: the game's name, the button that begins the game, and how the reviewers will count.</summary>
sealed class GameNamePage : Column
{
    const int MaxLength = 24;

    readonly GameStage game;
    readonly Action<string> rename;
    readonly Action begin;
    readonly LabeledField nameWithRule;
    readonly Row footer = new(Gap.Block);
    GamePlan plan = new();

    public TextField NameField { get; }

    /// <param name="game">The stage.</param>
    /// <param name="rename">Called with the name as it is typed.</param>
    /// <param name="begin">Begins the game.</param>
    public GameNamePage(GameStage game, Action<string> rename, Action begin) : base(Gap.Block)
    {
        this.game = game;
        this.rename = rename;
        this.begin = begin;
        NameField = new TextField(room: MaxLength, weigh: InputLimit.GetLength, accepts: InputLimit.AllowsInTitle)
        {
            Name = "plan.name",
            Style = TextStyle.Title,
            Changed = Rename,
        };

        // The second number is the limit in Chinese characters.
        nameWithRule = new LabeledField(string.Format(game.Text(Txt.NameRule), MaxLength, MaxLength / 2), NameField);

        // Room for the ring of the first game's hint.
        Padding = new Padding(0, Gap.Inner, 0, 0);
    }

    long Cost => game.DataManager.GamePlans.Preview(plan)?.TotalCost ?? 0;

    Refusal? Refusal => game.DataManager.GamePlans.RefusalOfGame(plan);

    /// <summary>Whether more is missing than the price says, because an engine's licence price must be at hand, even if it is paid.</summary>
    bool LacksReserve => Refusal == StudioAccountRules.NotEnoughFunds
        && game.DataManager.GamePlans.Preview(plan) is { } forecast && forecast.NeededFunds > forecast.TotalCost;

    public void Show(GamePlan changed)
    {
        plan = changed;
        Clear();
        Add(nameWithRule);
        Add(footer);
        Add(new ScoreRecipeView(game, plan));
        RefreshFooter();
    }

    void Rename(string name)
    {
        plan = plan with { Name = name };
        rename(name);
        RefreshFooter();
    }

    /// <summary>Begins the game, but asks first if it would leave too little for what is due soon.</summary>
    void Begin()
    {
        if (DuesCheck.WarningOf(game, Cost) is { } warning) game.GlobalTip.ShowOffer(warning, cost: null, begin, Txt.Begin);
        else begin();
    }

    void RefreshFooter()
    {
        footer.Clear();
        footer.Add(new Button(game.Text(Txt.Begin))
        {
            Name = "plan.begin",
            Large = true,

            // The reason takes its place. The cost also stands below the box.
            Price = LacksReserve ? null : WalletView.FormatMoney(game, Cost),
            Kind = Refusal == null ? ButtonKind.Main : ButtonKind.Locked,
            Pressed = Begin,
        });
        if (Refusal != null) footer.Add(new Label(Obstacle(), TextStyle.Note.Strong, Theme.Bad).Grow());
    }

    /// <summary>Names the missing sum, and why it is more than the price.</summary>
    string Obstacle() => Refusal == StudioAccountRules.NotEnoughFunds
        ? string.Format(
            game.Text(LacksReserve ? Txt.ReserveMissing : SharedTxt.CoinsMissing),
            game.DataManager.GamePlans.Preview(plan)!.NeededFunds - game.PlayerData.gameCompanyBase.funds)
        : game.Text(Refusal);

    static class Txt
    {
        public const int Begin = 765114;
        public const int NameRule = 765136;

        /// <summary>{0} is the missing sum.</summary>
        public const int ReserveMissing = 765137;
    }
}
