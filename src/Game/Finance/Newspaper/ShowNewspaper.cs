using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Newspaper;

/// <summary>Today's newspaper: three columns. The first may name a buyer, the third may offer an investment.</summary>
public sealed class ShowNewspaper : Paper
{
    const float PageWidth = 1784;
    const double TipSeconds = 2;

    /// <summary>The investments that the note on a buyer names. It only counts the others.</summary>
    const int MaxNames = 3;

    readonly GameStage game;
    Button? sellButton;
    Button? buyButton;

    DataManager Life => game.DataManager;
    NewspaperRules Rules => Life.Newspaper;

    public ShowNewspaper(GameStage game) : base(PageWidth)
    {
        this.game = game;
        Add(Masthead());
        Add(Divider(5));
        Add(new Row(Gap.Edge) { FirstColumn(), VerticalDivider(), WeatherColumn(), VerticalDivider(), ThirdColumn() }
            .AlignChildren(Alignment.Stretch));
        Closed = Rules.StopReading;
    }

    /// <summary>Picks the paper up at home and opens it, or says at which hours it can be read.</summary>
    public static void PickUp(GameStage game)
    {
        if (game.Events.StartIfDue(resume: () => PickUp(game))) return;
        game.DataManager.Newspaper.PickUp();
        if (game.DataManager.Newspaper.RefusalOfReading() is { } refusal)
            game.GlobalTip.showTips(game.Text(refusal), TipSeconds);
        else InitNewspaper(game);
    }

    /// <summary>Opens the paper at any hour.</summary>
    public static void InitNewspaper(GameStage game)
    {
        game.DataManager.Newspaper.Read();
        new ShowNewspaper(game).Open(game);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        ShowGuideEffect();
    }

    void ShowGuideEffect()
    {
        if (!Rules.IsLessonDue) return;
        var (button, hint) = game.PlayerData.FirstNewsInvest switch
        {
            NewsLessonStep.FollowOffer => (buyButton, Txt.OfferLesson),
            NewsLessonStep.FollowSellingTip => (sellButton, Txt.SellingLesson),
            _ => (null, 0),
        };
        if (button != null) new Pointer(button, game.Text(hint)).Show(game);
    }

    Row Masthead()
    {
        var priceAndHours = PrintedLabel(game.Text(Txt.PriceAndHours), TextStyle.Body.Size);
        priceAndHours.TextAlign = Align.Right;
        return new Row(Gap.Edge)
        {
            PrintedLabel(DateText.Today(game), TextStyle.Body.Size).FixedWidth(380),
            PrintedLabel(game.Text(SharedTxt.Newspaper), 72, bold: true).Centered().Grow(),
            priceAndHours.FixedWidth(380),
        }.AlignChildren(Alignment.End);
    }

    ArticleColumn? FirstColumn()
    {
        if (Rules.FirstArticle is not { } article) return null;
        if (article.newsType != NewsType.SellingTip) return new ArticleColumn(game, article, Txt.StreetNews, isHeadline: true);

        var wanted = Rules.Wanted;
        var column = new ArticleColumn(game, article, Txt.TimeToSell);
        if (Rules.RefusalOfSale() is { } refusal) return column.WithNote(game.Text(refusal));
        if (wanted.Count == 0 && !Rules.IsTaskToVisitBuyer) return column.WithNote(game.Text(Txt.OwnsNothingWanted));
        var hours = wanted.Count > 0 ? NewspaperRules.HoursOfDeal : NewspaperRules.HoursInVain;
        var (bestSale, sureGain) = (Rules.BestSale, Rules.SureOffer);
        sellButton = TipButton("news.sell", Txt.Sell, sureGain > 0 || bestSale is { AverageGain: > 0 }, hours, VisitBuyer, sureGain);
        if (bestSale == null)
        {
            var wasted = InvestTermsText.Costs(
                game, NewspaperRules.HoursInVain, NewspaperRules.EnergyInVain, NewspaperRules.PressureInVain);
            return column.WithNote(game.Text(Txt.OnlyForTask)).WithNote(AdviceToWait())
                .WithAction([.. wasted, .. LostPay(hours)], sellButton);
        }
        var names = string.Join(game.Text(SharedTxt.ListSeparator), wanted.Take(MaxNames).Select(Life.GetInvestName));
        var textId = wanted.Count > MaxNames ? Txt.CanSellMore : Txt.CanSell;
        column.WithNote(string.Format(game.Text(textId), names, wanted.Count - MaxNames));
        column.WithTerms(InvestTermsView.OfSale(game, bestSale)).WithNote(sureGain > 0 ? game.Text(Txt.TripleToday) : null);
        return column.WithNote(AdviceToWait()).WithAction(
            [InvestedIn(wanted), .. InvestTermsText.Costs(game, hours, NewspaperRules.EnergyOfSale), .. LostPay(hours)],
            sellButton);
    }

    /// <summary>What the player paid for the investments that can be sold, of which the buyer takes one.</summary>
    Chip InvestedIn(IReadOnlyCollection<int> wanted)
    {
        var amounts = game.PlayerData.myInvests.Where(invest => wanted.Contains(invest.id)).Select(Life.Investments.CostOf).ToList();
        var range = string.Join("–", new[] { amounts.Min(), amounts.Max() }.Distinct().Select(amount => $"{amount:#,0}"));
        return new Chip(string.Format(game.Text(Txt.Invested), range), Theme.Info, "coin");
    }

    ArticleColumn? WeatherColumn() => Rules.Weather is { } article
        ? new ArticleColumn(game, article, Txt.WeatherAndStars).WithByline(ContactId.RadioHost)
        : null;

    ArticleColumn? ThirdColumn()
    {
        if (Rules.ThirdArticle is not { } article) return null;
        if (article.newsType == NewsType.Report) return new ArticleColumn(game, article, Txt.StreetNews, isHeadline: true);
        if (Rules.Offer is not { } offer)
        {
            var ad = new ArticleColumn(game, article, Txt.SmallAds);
            return article.contactId == 0 ? ad : ad.WithByline(article.contactId);
        }

        var column = new ArticleColumn(game, article, Txt.TimeToBuy);
        if (Rules.RefusalOfOffer() is { } refusal) return column.WithNote(game.Text(refusal));
        var offered = InvestTermsText.OfToday(game, offer);
        var sale = new PersonalSale(Life, offered);
        var pays = Life.Investments.DividendOf(offered) != null || sale.LaterAverageGain > 0;
        // Whoever can come back after work loses no pay then.
        var sureGain = sale.IsTripleOfferFreeTomorrow && !Rules.CanWaitForEndOfShift ? sale.GainOf(SaleOutcome.TripleOffer) : 0;
        buyButton = TipButton(
            "news.buy", Txt.SeeOffer, pays && Rules.CanPayOffer, NewspaperRules.HoursOfDeal, () => VisitOffer(offer), sureGain);
        var shortage = Rules.CanPayOffer
            ? null
            : string.Format(game.Text(Txt.CashIsShort), Rules.OfferAmount - game.PlayerData.money, NewspaperRules.HoursOfDeal);
        return column.WithTerms(new InvestTermsView(game, offered))
            .WithNote(shortage ?? AdviceToWait(Txt.CanBuyAfterWork))
            .WithAction(
                [
                    .. InvestTermsText.CostsOfVisit(game, offer),
                    .. OverspendingWarning.ChipsOf(game, Rules.OfferAmount),
                    .. LostPay(NewspaperRules.HoursOfDeal),
                ],
                buyButton);
    }

    /// <summary>
    /// Creates the button that follows a tip. One that leads to a loss does not invite the player, and pay is lost unless the tip is sure to
    /// bring more.
    /// </summary>
    Button TipButton(string name, int textId, bool isPromising, int hours, Action pressed, long sureGain = 0)
    {
        var lostPay = Life.Work.PayLostIn(hours);
        var isInviting = isPromising && (lostPay.IsNone || sureGain > lostPay.Won);
        return new(game.Text(isInviting ? textId : Txt.GoAnyway))
        {
            Name = name,
            Kind = isInviting ? ButtonKind.Main : ButtonKind.Secondary,
            IsCostly = true,
            Pressed = pressed,
        };
    }

    Chip[] LostPay(int hours) => DurationText.LostPayChips(game, Life.Work.PayLostIn(hours));

    /// <summary>Says how to follow a tip without a loss of pay, or null.</summary>
    string? AdviceToWait(int textId = Txt.CanGoAfterWork) => Rules.CanWaitForEndOfShift ? game.Text(textId) : null;

    /// <summary>Leads back to where a tip had led the player when the life was saved.</summary>
    public static void ResumeVisit(GameStage game)
    {
        var rules = game.DataManager.Newspaper;
        if (rules.VisitedOffer is { } offer) new InvestVisitScene(game, offer).OpenFirst();
        if (rules.IsAtBuyer) new BuyerVisitScene(game, [.. game.PlayerData.investsForBuyer]).OpenFirst();
    }

    /// <summary>Leaves for the place of the offer.</summary>
    void VisitOffer(Core.Data.Invest offer)
    {
        Rules.VisitOffer();

        // The lesson goes on at that place.
        Closed = null;
        Close();
        new InvestVisitScene(game, offer).OpenFirst();
    }

    void VisitBuyer()
    {
        var wanted = Rules.VisitBuyer();

        // The lesson goes on in the list of investments.
        Closed = null;
        Close();
        if (wanted.Count == 0)
        {
            var text = string.Format(game.Text(Txt.WithCosts), game.Text(Txt.WentInVain), game.Text(Txt.CostsInVain));
            new WastedTripScene(game, text).OpenFirst();
            return;
        }
        var costs = InvestTermsText.Costs(game, NewspaperRules.HoursOfDeal, NewspaperRules.EnergyOfSale);
        new BuyerVisitScene(game, wanted, costs).OpenFirst();
    }

    public static class Txt
    {
        public const int TimeToSell = 11381;
        public const int StreetNews = 11382;
        public const int WeatherAndStars = 11383;
        public const int SmallAds = 11384;
        public const int TimeToBuy = 11385;
        public const int WentInVain = 15087;
        public const int OfferLesson = 15207;
        public const int CostsInVain = 53007;
        public const int Invested = 750025;
        public const int PriceAndHours = 752000;
        public const int Sell = 752001;
        public const int SeeOffer = 752002;
        public const int GoAnyway = 752003;
        public const int OwnsNothingWanted = 752004;
        public const int CanSell = 752005;
        public const int CanSellMore = 754213;
        public const int CashIsShort = 752007;
        public const int WithCosts = 752014;
        public const int SellingLesson = 752016;
        public const int OpenLesson = 752017;
        public const int Read = 752018;
        public const int TripleToday = 754825;
        public const int OnlyForTask = 752022;
        public const int CanGoAfterWork = 752025;

        /// <summary>The wage changes what the paper suggests to invest.</summary>
        public const int CanBuyAfterWork = 752026;
    }
}
