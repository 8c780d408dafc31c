using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Newspaper;

/// <summary>The visit to the investment that today's newspaper offers: its host shows it, and the player invests or declines.</summary>
sealed class InvestVisitScene : TipScene
{
    readonly Core.Data.Invest offer;
    readonly InvestVisit visit;

    NewspaperRules Rules => Game.DataManager.Newspaper;

    public InvestVisitScene(GameStage game, Core.Data.Invest offer) : this(game, offer, VisitTo(game, offer)) { }

    InvestVisitScene(GameStage game, Core.Data.Invest offer, InvestVisit visit)
        : base(game, offer.picture, Wardrobe.Shared.GetPerson(visit.host))
    {
        this.offer = offer;
        this.visit = visit;
    }

    protected override void OnAppear()
    {
        Talk.ShowNarration(Pick(visit.arrival, visit.arrival_cht, visit.arrival_eng));
        Talk.NextRequested = () =>
        {
            LetHostSay(Pick(visit.words, visit.words_cht, visit.words_eng));
            Talk.NextRequested = Decide;
        };
    }

    protected override void SkipLines() => Decide();

    static InvestVisit VisitTo(GameStage game, Core.Data.Invest offer) => game.GameData.AllInvestVisits.Find(offer.id) ?? new InvestVisit();

    string Pick(string simplified, string traditional, string english) => Game.GameData.Pick(simplified, traditional, english);

    void LetHostSay(string text) =>
        Talk.ShowOtherLine(HostView!.Figure.Person, Pick(visit.hostName, visit.hostName_cht, visit.hostName_eng), text);

    /// <summary>Asks whether to invest. Without enough cash, the visit was only a walk.</summary>
    void Decide()
    {
        Talk.NextRequested = null;
        if (!Rules.CanPayOffer)
        {
            var costs = CostsOf(amount: 0);
            Rules.buyInvestFail();
            Talk.ShowNarration(Game.DataManager.GetInvestFailContent(offer));
            End(costs);
            return;
        }
        var buy = new Button(Game.Text(Txt.Invest)) { Name = "news.invest", Price = $"{Rules.OfferAmount:#,0}", Pressed = Buy };
        var decline = new Button(Game.Text(Txt.Decline)) { Name = "news.decline", Kind = ButtonKind.Secondary, Pressed = Decline };
        var invest = InvestTermsText.OfToday(Game, offer);
        var terms = new Column(Gap.Block)
        {
            new Label(Rules.WithAmount(Game.DataManager.GetInvestSuccessContent(offer)), TextStyle.Lead).Centered(),
            new InvestTermsView(Game, invest, OverspendingWarning.ChipsOf(Game, Rules.OfferAmount)).AlignChildren(Alignment.Center),
            new Row(Gap.Tight) { new Label(Game.Text(Txt.EitherWay), TextStyle.Note, Theme.Soft) }
                .WithChildren(InvestTermsText.CostsOfVisit(Game, offer))
                .AlignSelf(Alignment.Center),
        };
        var title = Game.DataManager.GetInvestName(offer.id);
        new ConfirmDialog("coin", Theme.Gold, title, "", terms, decline, buy) { RequiresAnswer = true }.Open(Game);
        if (Game.PlayerData.FirstNewsInvest == NewsLessonStep.Decide) new Pointer(buy, Game.Text(Txt.DecisionLesson)).Show(Game);
    }

    void Buy()
    {
        var costs = CostsOf(Rules.OfferAmount);
        if (!Rules.buyInvestSuccess())
        {
            Close();
            return;
        }
        Game.Sound.Play(Sfx.Cash);
        LetHostSay(Pick(visit.bought, visit.bought_cht, visit.bought_eng));
        PlayerView.Play("cheer", 2);
        HostView!.Play("happy", 2);
        End(costs);
    }

    void Decline()
    {
        var costs = CostsOf(amount: 0);
        Rules.buyInvestFail();
        LetHostSay(Pick(visit.declined, visit.declined_cht, visit.declined_eng));
        End(costs);
    }

    /// <summary>Lists what the visit costs. Call it before the rule runs, which can end the day and with it the offer.</summary>
    Chip[] CostsOf(int amount) =>
    [
        .. amount > 0 ? [new Chip($"−{amount:#,0}", Theme.Price, "coin")] : Array.Empty<Chip>(),
        .. InvestTermsText.CostsOfVisit(Game, offer),
    ];

    static class Txt
    {
        public const int Invest = 752008;
        public const int Decline = 752009;
        public const int DecisionLesson = 752015;
        public const int EitherWay = 752024;
    }
}
