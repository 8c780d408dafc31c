using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Companies.Founding;

/// <summary>
/// The registration desk's form: the kinds of company, what the player lacks for the chosen one, and what founding it costs.
/// </summary>
public sealed class FoundingPanel : HeaderSheet
{
    const float PanelWidth = 1800;
    const float CardColumnWidth = 440;
    const float TermsWidth = 560;
    const float ChartSize = 430;
    const float BodyHeight = 780;
    const double TipSeconds = 3;

    static readonly SKColor HeaderColor = Colors.Rgb(0x3f8fd0);

    readonly GameStage game;
    readonly Action<FoundedCompany> founded;
    readonly Radar chart;
    readonly Column cards = new Column(Gap.Block).FixedWidth(CardColumnWidth);
    readonly Column requirements = new(Gap.Inner);
    readonly Column terms = new Column(Gap.Block).FixedWidth(TermsWidth);
    readonly TextField nameField;
    int selected = CompanyType.GameCompany;

    /// <param name="game">The stage that it opens on.</param>
    /// <param name="founded">Called after the panel has closed, when a company was founded.</param>
    public FoundingPanel(GameStage game, Action<FoundedCompany> founded)
        : base(null, game.Text(Txt.Title), "", HeaderColor)
    {
        this.game = game;
        this.founded = founded;
        FixedWidth = PanelWidth;
        nameField = new TextField(Player.myCompanyName, InputLimit.COMPANYNAME_LIMIT, InputLimit.GetLength, InputLimit.AllowsInTitle)
        {
            Name = "founding.name",
            Submitted = Register,
        };
        chart = new Radar(ChartSize, Axes()) { ComparisonColor = Theme.Info };
        Add(new Row(Gap.Wide)
        {
            cards,
            new Column(Gap.Block) { chart.AlignSelf(Alignment.Center), requirements }.Grow(),
            terms,
        }.AlignChildren(Alignment.Stretch).FixedHeight(BodyHeight));
        Refresh();
    }

    PlayerData Player => game.PlayerData;

    FoundingRules Rules => game.DataManager.Founding;

    void Refresh()
    {
        ShowPurse(new Purse(WalletView.FormatMoney(game, Player.money + Player.bankAccount)), new Purse($"{Player.Diamonds}", gems: true));
        cards.Clear();
        cards.WithChildren(Rules.OfferedTypes.Select(type =>
            new CompanyTypeCard(game, type) { Name = $"founding.{type}", IsSelected = type == selected, Pressed = () => Select(type) }.Grow()));
        requirements.Clear();
        requirements.Add(new FoundingRequirementsView(game, selected, isBesideChart: true));
        terms.Clear();
        terms.Add(new FoundingTermsView(game, selected));
        terms.Add(new InvestorFacesView(game, selected));
        terms.Add(new Space());
        terms.Add(new LabeledField(game.Text(Txt.CompanyName), nameField));
        terms.Add(RegisterButton());
    }

    internal void Select(int companyType)
    {
        selected = companyType;
        chart.AnimateTo(Axes());
        Refresh();
    }

    /// <summary>The player's attributes, as parts of what the company requires.</summary>
    RadarAxis[] Axes()
    {
        var required = Rules.AttributesFor(selected) ?? default;
        var current = Player.Attributes;
        float scale = Attributes.Kinds.Max(kind => Math.Max(current[kind], required[kind]));
        return [.. AttributeStyle.All.Select(style => new RadarAxis(
            game.Text(style.NameTextId).Trim(),
            current[style.Kind] / scale,
            $"{current[style.Kind]:#,0}/{required[style.Kind]:#,0}",
            required[style.Kind] / scale))];
    }

    Button RegisterButton()
    {
        // Diamonds can be earned at once, so that alone does not lock the button.
        var refusal = Rules.RefusalOfFounding(selected);
        var isLocked = refusal != null && refusal != FoundingRules.TooFewDiamonds;
        return new Button(game.Text(Txt.Register))
        {
            Name = "founding.register",
            Large = true,
            Kind = isLocked ? ButtonKind.Locked : ButtonKind.Gem,
            Price = isLocked ? null : $"{FoundingRules.FeeFor(selected)}",
            Pressed = Register,
        }.AlignSelf(Alignment.Stretch);
    }

    void Register()
    {
        var refusal = Rules.RefusalOfFounding(selected);
        if (refusal == FoundingRules.TooFewDiamonds)
        {
            OfferPuzzle();
        }
        else if (refusal != null)
        {
            game.GlobalTip.showTips(game.Text(refusal), TipSeconds);
        }
        else if (NamingRules.RefusalOfCompanyName(nameField.Text) is { } nameRefusal)
        {
            game.Sound.Play(Sfx.Wrong);
            game.GlobalTip.showTips(game.Text(nameRefusal), TipSeconds);
            nameField.Refuse();
        }
        else
        {
            CreateQuestion(InputLimit.JoinWords(nameField.Text)).Open(game);
        }
    }

    /// <summary>Asks whether to found the company, and says what that costs now and later.</summary>
    internal ConfirmDialog CreateQuestion(string name)
    {
        var (fromCash, fromSavings) = Rules.SourcesOfPaymentFor(selected);
        var canRide = Player.money - fromCash >= TripRules.RidePrice;
        var costs = new Column(Gap.Inner)
        {
            new Row(Gap.Tight)
            {
                new Chip($"{game.Text(Txt.Cash)} {-fromCash:+#,0;−#,0;0}", Theme.Price, "coin"),
                fromSavings == 0 ? null : new Chip($"{game.Text(Txt.Savings)} −{fromSavings:#,0}", Theme.Price, "coin"),
                new Chip($"{game.Text(SharedTxt.Diamonds)} −{FoundingRules.FeeFor(selected)}", Theme.Gem, "gem"),
            }.AlignSelf(Alignment.Center),
            OverspendingWarning.LabelOf(game, Rules.OwnPaymentFor(selected)),
            canRide ? null : new Label(game.Text(Txt.RidesCostDiamonds), TextStyle.Note.Strong, Theme.Bad).Centered(),
            selected == CompanyType.GameCompany ? new Label(NeedsOfFirstWeeks(), TextStyle.Note.Strong).Centered() : null,
        };
        return new ConfirmDialog("contract", Theme.Info, string.Format(game.Text(Txt.AskToRegister), name), DatesOfPayment(), costs,
            new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(game.Text(Txt.Register)) { Name = "founding.confirm", Pressed = () => Found(name) });
    }

    /// <summary>Says when the office's rent is due again, and when the people are paid.</summary>
    string DatesOfPayment()
    {
        var rent = $"{FoundingRules.RentFor(selected):#,0}";
        if (!FoundingRules.IsRentYearly(selected)) return string.Format(game.Text(Txt.RentIsPaidOnce), rent);
        return string.Format(game.Text(Txt.RentIsYearly), rent, game.DataManager.getMonth(Player.month), Player.day);
    }

    /// <summary>Says what is left to the player, until the company pays for the first time, and what needs diamonds.</summary>
    string NeedsOfFirstWeeks()
    {
        var (fromCash, fromSavings) = Rules.SourcesOfPaymentFor(selected);
        return string.Format(game.Text(Txt.NeedsOfFirstWeeks),
            Player.money - fromCash, Player.bankAccount - fromSavings, Player.Diamonds - FoundingRules.FeeFor(selected),
            GameAdvertRules.Diamonds, StudioVisit.DiamondsForNextWeek);
    }

    void Found(string name)
    {
        game.DataManager.Naming.NameCompany(name);
        if (Rules.Found(selected) is not { } company) return;
        Close();
        founded(company);
    }

    /// <summary>Offers to earn the missing diamonds with a pipe puzzle.</summary>
    void OfferPuzzle() => game.GlobalTip.ShowTipsAddEvent(
        game.Text(FoundingRules.TooFewDiamonds), () => new PipeOutPanel(game).LoadGame(PipeOutType.Company, Refresh));

    static class Txt
    {
        public const int Title = 11142;
        public const int CompanyName = 760516;
        public const int Register = 760517;
        public const int AskToRegister = 760565;
        public const int Savings = 14064;
        public const int Cash = 760566;
        public const int NeedsOfFirstWeeks = 764104;
        public const int RidesCostDiamonds = 760597;
        public const int RentIsYearly = 764902;
        public const int RentIsPaidOnce = 764903;
    }
}
