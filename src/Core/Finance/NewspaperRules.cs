namespace LanternStreet.Core.Finance;

/// <summary>
/// Reading the day's newspaper and following its two tips: an investment on offer, and a buyer for the player's investments.
/// Following a tip takes time and energy, whatever comes of it.
/// </summary>
public sealed class NewspaperRules(DataManager life)
{
    public static readonly Refusal NotReadingHours = Refusal.Of(Txt.NotReadingHours);

    public const int HoursOfDeal = 4;
    public const int EnergyOfSale = 4;

    // Going to a buyer who wants nothing that the player owns.
    public const int HoursInVain = 1;
    public const int EnergyInVain = 2;
    public const int PressureInVain = 10;

    const int FirstHour = 7;
    const int LastHourToRead = 19;
    const int LastHourToTrade = 21;

    PlayerData Player => life.PlayerData;

    /// <summary>The first column: a headline or a selling tip.</summary>
    public News? FirstArticle => Article(0);

    public News? Weather => Article(1);

    /// <summary>Whether it rains now. The weather does what the newspaper says.</summary>
    public bool IsRainHour => Weather is { rainHour: > 0 and var firstHour } && Player.hour >= firstHour;

    /// <summary>Whether clouds or fog hide the sun now.</summary>
    public bool IsGreyHour => IsRainHour || Player.hour < Weather?.greyUntilHour;

    /// <summary>The third column: a small ad or an offer.</summary>
    public News? ThirdArticle => Article(2);

    /// <summary>Whether the newspaper lies at home. It does as long as it can be read, and not during the first day's tutorial.</summary>
    public bool LiesAtHome => !life.FirstDay.IsRunning && Player.newsIds.Count > 0 && RefusalOfReading() == null;

    /// <summary>Whether the paper has a tip that the player has not seen and can follow.</summary>
    public bool HasUnreadTip => Player.NewsInvest == NewsTipState.Unread && (Offer != null || Wanted.Count > 0);

    /// <summary>The investment that today's paper offers, or null.</summary>
    public Invest? Offer => ThirdArticle is { newsType: NewsType.InvestOffer, InvestIdArray: [var id, ..] }
        ? life.GameData.AllInvests.Find(id)
        : null;

    /// <summary>What today's offer costs now, which follows the player's wealth, or what the player has already paid for it.</summary>
    public int OfferAmount => Player.myInvests.Find(invest => invest.id == Offer?.id) is { } bought
        ? life.Investments.CostOf(bought)
        : life.GetInvestAmount();

    /// <summary>Whether the paper offers an investment that the player can still buy today, at home.</summary>
    public bool HasOffer => Offer != null && IsWithinReach && RefusalOfOffer() == null;

    public bool CanPayOffer => Player.money >= OfferAmount;

    /// <summary>What the ticker at home says. It is empty without a paper, and if the player has bought the offer.</summary>
    public string TickerText => LiesAtHome && ThirdArticle is { } article && !IsOfferBought ? TextOf(article) : "";

    bool IsOfferBought => Offer is { } offer && life.checkMyInvest(offer.id);

    /// <summary>The ids of the player's investments that today's buyer wants.</summary>
    public IReadOnlyList<int> Wanted =>
        FirstArticle is { newsType: NewsType.SellingTip } tip ? [.. tip.InvestIdArray.Where(life.checkMyInvest2)] : [];

    /// <summary>The sale to today's buyer that brings most on average, or null.</summary>
    public PersonalSale? BestSale => Player.myInvests.Where(invest => Wanted.Contains(invest.id))
        .Select(invest => new PersonalSale(life, invest))
        .MaxBy(sale => sale.AverageGain);

    /// <summary>What today's buyer is sure to pay for an investment, or 0 if that is left to luck.</summary>
    public long SureOffer => BestSale is { IsTripleOfferFree: true } sale ? sale.PriceOf(SaleOutcome.TripleOffer) : 0;

    /// <summary>Whether the paper names a buyer of something that the player owns, and can still be read today, at home.</summary>
    public bool HasBuyer => Wanted.Count > 0 && IsWithinReach && RefusalOfSale() == null;

    public bool HasBuyerOf(int investId) => HasBuyer && Wanted.Contains(investId);

    /// <summary>How many investments can be sold today, but only to the paper's buyer, who is gone after any other sale.</summary>
    public int SalesOnlyAtBuyer => HasBuyer
        ? Player.myInvests.Count(invest => Wanted.Contains(invest.id) && life.Investments.SaleStatusOf(invest) != SaleStatus.Ready)
        : 0;

    /// <summary>
    /// Whether the day's lesson can go on now. It waits while following the tip would cost a part of today's wage. Who owns nothing
    /// that the buyer wants is not taught to sell.
    /// </summary>
    public bool IsLessonDue => Player.FirstNewsInvest switch
    {
        NewsLessonStep.None => false,
        NewsLessonStep.OpenForSellingTip or NewsLessonStep.FollowSellingTip when Wanted.Count == 0 => false,
        _ => life.Work.PayLostIn(HoursOfDeal).IsNone,
    };

    /// <summary>Whether a task asks the player to go to a buyer. It counts also if the buyer wants nothing that the player owns.</summary>
    public bool IsTaskToVisitBuyer =>
        (life.GetMyWeekTaskById(TaskId.Week.SellInvestment) != null && !life.CheckMyWeekTaskFinished(TaskId.Week.SellInvestment))
        || life.TaskRewards.GuidedTask is ({ action: TaskId.Guided.FollowSellingTip }, false);

    /// <summary>Whether a player who would be late for work now can still follow a tip after the shift.</summary>
    public bool CanWaitForEndOfShift => !life.Work.PayLostIn(HoursOfDeal).IsNone && Player.job!.EndWorkHour <= LastHourToRead;

    /// <summary>The text of an article. That of an offer names no amount, because that changes with the player's wealth.</summary>
    public string TextOf(News article) => article == ThirdArticle && Offer is { } offer
        ? life.GetInvestContent(offer)
        : life.GetNewsContent(article);

    public string WithAmount(string text) => text.Replace("XXX", $"{OfferAmount:#,0}");

    /// <summary>Marks today's tip as seen. It counts also at an hour at which the paper cannot be read.</summary>
    public void PickUp()
    {
        if (Player.NewsInvest != NewsTipState.Unread) return;
        Player.NewsInvest = NewsTipState.Seen;
        life.RaisePlayerChanged();
    }

    /// <summary>The reason why the paper cannot be read now, or null.</summary>
    public Refusal? RefusalOfReading() => Player.hour is < FirstHour or > LastHourToRead ? NotReadingHours : null;

    /// <summary>Opens the paper. A lesson that was interrupted starts again.</summary>
    public void Read()
    {
        Player.daysWithoutNews = 0;
        if (IsLessonDue)
        {
            Player.FirstNewsInvest = Player.FirstNewsInvest <= NewsLessonStep.Decide
                ? NewsLessonStep.FollowOffer
                : NewsLessonStep.FollowSellingTip;
            life.GuidedTasks.Open(TaskId.Guided.ReadNewspaper);
        }

        // The player may follow the offer also while the lesson waits for the end of the shift.
        if (Player.FirstNewsInvest is NewsLessonStep.OpenForOffer or NewsLessonStep.FollowOffer) life.GuidedTasks.Open(TaskId.Guided.BuyInvestment);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.ReadNewspaper, 0);
    }

    /// <summary>Closes the paper, which ends a lesson. One that waits for the end of the shift stays.</summary>
    public void StopReading()
    {
        if (IsLessonDue) life.Investments.EndGuide();
    }

    /// <summary>The reason why the player cannot go to see today's offer, or null.</summary>
    public Refusal? RefusalOfOffer() => Player switch
    {
        _ when !IsTradingHour => Refusal.Of(Txt.TooLate),
        _ when IsOfferBought => Refusal.Of(Txt.AlreadyInvested),
        { newsInvestBuy: true } => Refusal.Of(Txt.OnePurchaseADay),
        _ => null,
    };

    /// <summary>
    /// Goes to see the offer. <see cref="buyInvestSuccess"/> or <see cref="buyInvestFail"/> ends the visit, and takes its time and energy.
    /// A life that is loaded before goes on there.
    /// </summary>
    public void VisitOffer()
    {
        life.Shell.TrackEvent("#BuyInvest");
        Player.visitedOffer = Offer?.id ?? 0;
        if (!CanPayOffer) return;
        if (Player.FirstNewsInvest is NewsLessonStep.OpenForOffer or NewsLessonStep.FollowOffer)
            Player.FirstNewsInvest = NewsLessonStep.Decide;
    }

    /// <summary>Buys today's offer. Returns false, and changes nothing, if it is refused or the cash is not enough.</summary>
    public bool buyInvestSuccess()
    {
        if (Offer is not { } offer || RefusalOfOffer() != null || !CanPayOffer) return false;
        var amount = OfferAmount;
        life.Pay(amount, Booking.Investment);
        life.AddInvest(offer.id, amount);
        Player.myNewsInvests.RemoveAll(waiting => waiting.id == offer.id);
        Player.myNewsInvests2.RemoveAll(declined => declined.id == offer.id);
        Player.newsInvestBuy = true;
        life.SyncMyWeekTaskById(TaskId.Week.InvestFromNewspaper, 1);
        life.SyncMyWeekTaskById(TaskId.Week.BuyInvestment, 1);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.BuyInvestment, 0);
        EndVisit(offer);
        return true;
    }

    /// <summary>Declines today's offer. It is made again after all the others.</summary>
    public void buyInvestFail()
    {
        if (Offer is not { } offer) return;
        if (!MoveOffer(offer.id, Player.myNewsInvests, Player.myNewsInvests2))
            MoveOffer(offer.id, Player.myNewsInvests2, Player.myNewsInvests);
        EndVisit(offer);
    }

    /// <summary>The offer that the player is visiting, or null.</summary>
    public Invest? VisitedOffer => Offer is { } offer && offer.id == Player.visitedOffer ? offer : null;

    /// <summary>Who buys what today's tip names: a person of content/art/people/people.json.</summary>
    public string Buyer => (FirstArticle ?? new News()).buyer;

    /// <summary>Whether the player is at a buyer, and still has what the buyer wants.</summary>
    public bool IsAtBuyer => Player.investsForBuyer.Exists(life.checkMyInvest2);

    /// <summary>The reason why the player cannot go to today's buyer, or null.</summary>
    public Refusal? RefusalOfSale()
    {
        if (!IsTradingHour) return Refusal.Of(Txt.TooLate);
        return Player.newsInvestSell ? Refusal.Of(Txt.OneSaleADay) : null;
    }

    /// <summary>
    /// Goes to today's buyer, until <see cref="LeaveBuyer"/>. Returns the investments that can now be sold; none if the way was in vain.
    /// </summary>
    public IReadOnlyList<int> VisitBuyer()
    {
        if (Player.FirstNewsInvest is NewsLessonStep.OpenForSellingTip or NewsLessonStep.FollowSellingTip)
            Player.FirstNewsInvest = NewsLessonStep.ChooseSale;
        life.SyncMyWeekTaskById(TaskId.Week.SellInvestment, 1);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.FollowSellingTip, 0);

        var wanted = Wanted;
        if (wanted.Count == 0)
        {
            life.Investments.EndGuide();
            life.ChangePlayerPro(0, 0, press: PressureInVain, energy: -EnergyInVain);
            life.ChangeDate(0, 0, 0, HoursInVain, 0);
            return wanted;
        }
        life.Shell.TrackEvent("#SellInvest");
        Player.investsForBuyer = [.. wanted];
        life.ChangePlayerPro(0, 0, energy: -EnergyOfSale);
        life.ChangeDate(0, 0, 0, HoursOfDeal, 0);
        return wanted;
    }

    public void LeaveBuyer()
    {
        Player.investsForBuyer.Clear();
        life.Investments.EndGuide();
    }

    /// <summary>Whether the paper is at home now, or when a player who is out gets there.</summary>
    internal bool IsWithinReach
    {
        get
        {
            var minutesAway = life.IsAtHome ? 0 : life.Trips.CostOfRide.Minutes;
            return Player.hour + (Player.minute + minutesAway) / DataManager.MinutesPerHour is >= FirstHour and <= LastHourToRead;
        }
    }

    bool IsTradingHour => Player.hour is >= FirstHour and <= LastHourToTrade;

    News? Article(int column) => life.GetNewsById(Player.newsIds.ElementAtOrDefault(column));

    static bool MoveOffer(int investId, List<MyInvest> from, List<MyInvest> to)
    {
        if (from.FindLast(offer => offer.id == investId) is not { } moved) return false;
        from.Remove(moved);
        to.Add(moved);
        return true;
    }

    void EndVisit(Invest offer)
    {
        Player.visitedOffer = 0;
        life.Investments.EndGuide();
        life.ChangePlayerPro(0, 0, energy: -offer.costEnergy);
        life.ChangeDate(0, 0, 0, HoursOfDeal, 0);
    }

    static class Txt
    {
        public const int OneSaleADay = 15084;
        public const int AlreadyInvested = 15090;
        public const int OnePurchaseADay = 15208;
        public const int TooLate = 15310;
        public const int NotReadingHours = 15364;
    }
}
