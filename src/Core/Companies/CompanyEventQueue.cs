namespace LanternStreet.Core.Companies;

/// <summary>
/// Decides which company events are due, and remembers which were played. The demand for the home's rent is such an event too.
/// A due event waits in <see cref="PlayerData.waitingBaseEvents"/> until the player is in one of its scenes.
/// </summary>
public sealed class CompanyEventQueue(DataManager life)
{
    /// <summary>The job in a game company that <see cref="SpecialCondition.HasSpecialist"/> asks for.</summary>
    const int StudioSpecialistJob = 30006;

    static readonly int[] DailyTriggers = [CompanyEventTrigger.Month, CompanyEventTrigger.Date, CompanyEventTrigger.TwiceAMonth];

    /// <summary>The events that offer a larger office.</summary>
    static readonly int[] OfficeOffers =
    [
        BaseEventId.OfferOfSecondStudio, BaseEventId.OfferOfThirdStudio, BaseEventId.OfferOfSecondWarehouse, BaseEventId.OfferOfThirdWarehouse,
    ];

    internal enum Comparison { Equal, Less, LessOrEqual, Greater, GreaterOrEqual }

    internal enum SpecialCondition
    {
        None = 0,
        EventWasPlayed = 1,
        Shareholders = 2,
        Always = 3,
        OfficeLevel = 4,
        TaxableProfit = 5,
        DaysSinceEvent = 6,
        HasAssistant = 7,
        ProfitBelow = 8,
        HasSpecialist = 9,
        IsListed = 10,
        LacksCertificate = 11,
        LacksMarketer = 12,
    }

    PlayerData Player => life.PlayerData;

    /// <summary>The funds with which the player's company is offered the next larger office, or 0 if no offer is left.</summary>
    public long FundsForNextOffice => life.GameData.AllBaseEventControls
        .Where(rule => OfficeOffers.Contains(rule.eventHeadID) && rule.myCompanyType == Player.myCompanyType && checkSpecialCondition(rule))
        .Where(rule => !checkTriggeredBaseEventControl(rule.id) || Player.waitingBaseEvents.Contains(rule.id))
        .Select(rule => rule.mainConditionPara1[0] * CompanyEventEffects.FundsUnit)
        .DefaultIfEmpty()
        .Min();

    /// <summary>The weeks until a marketer comes to the online shop, who arrives some time after the move into the largest office.</summary>
    public int WeeksUntilMarketer => life.GameData.AllBaseEventControls
        .Where(rule => (SpecialCondition)rule.specialCondition == SpecialCondition.LacksMarketer)
        .Select(rule => Math.Max((DaysUntil(rule) + DataManager.DaysPerWeek - 1) / DataManager.DaysPerWeek, 1))
        .First();

    /// <summary>The next sum that the owner can take out of the online shop, or null if there is none left.</summary>
    public ShopPayment? NextShopPayment => (
        from rule in life.GameData.AllBaseEventControls
        where !checkTriggeredBaseEventControl(rule.id) || Player.waitingBaseEvents.Contains(rule.id)
        let payment = PaymentOf(rule)
        where payment != null
        let funds = rule.mainConditionPara1[0] * CompanyEventEffects.FundsUnit
        orderby funds
        select new ShopPayment(payment.money, funds, DaysUntil(rule))).FirstOrDefault();

    /// <summary>The step in which the owner takes a sum out of the online shop, if an event offers that, or null.</summary>
    BaseEvent? PaymentOf(BaseEventControl rule)
    {
        if (rule.myCompanyType != CompanyType.OnlineShop) return null;
        var steps = life.GameData.AllBaseEvents;
        return steps.Find(steps.Find(rule.eventHeadID)?.nextEventId.FirstOrDefault() ?? 0) is { money: > 0, funds: < 0 } payment ? payment : null;
    }

    /// <summary>Whether the offer of a larger office is queued. It then comes once the company can pay for it.</summary>
    public bool IsOfficeOfferWaiting => OfficeOffers.Any(IsWaiting);

    /// <summary>Whether an event that begins with this step is queued.</summary>
    internal bool IsWaiting(int firstStepId) =>
        Player.waitingBaseEvents.Exists(ruleId => life.GameData.AllBaseEventControls.Find(ruleId)?.eventHeadID == firstStepId);

    /// <summary>Whether an event that begins with this step comes every year when this month begins.</summary>
    internal bool ComesWith(int month, int firstStepId) => life.GameData.AllBaseEventControls.Any(rule =>
        rule.eventHeadID == firstStepId && rule.mainCondition == CompanyEventTrigger.Month && rule.mainConditionPara1[0] == month);

    /// <summary>Whether an event begins with the offer of a larger office.</summary>
    internal static bool IsOfficeOffer(int stepId) => OfficeOffers.Contains(stepId);

    /// <summary>Whether an event takes what a studio owes once a year: the tax, or the annual meeting.</summary>
    internal static bool IsYearlyPayment(BaseEventControl rule) => rule.eventHeadID is BaseEventId.YearlyTax or BaseEventId.AnnualMeeting;

    /// <summary>
    /// The queued rules of a scene, in the order in which their events are played. What a studio owes comes before anything is spent. The
    /// offer of a larger office and what a shop pays its owner are next, because the player is told to expect them, and one event a day could
    /// hold them up for weeks.
    /// </summary>
    internal IEnumerable<BaseEventControl> WaitingRulesIn(int sceneId)
    {
        // A loop, because the clock asks this at every step, and most queued events belong to another scene.
        var rules = new List<BaseEventControl>();
        foreach (var ruleId in Player.waitingBaseEvents)
        {
            if (life.GameData.AllBaseEventControls.Find(ruleId) is { } rule && rule.senceID.Contains(sceneId)) rules.Add(rule);
        }
        return rules.OrderByDescending(IsYearlyPayment)
            .ThenByDescending(rule => OfficeOffers.Contains(rule.eventHeadID))
            .ThenByDescending(rule => PaymentOf(rule) != null);
    }

    /// <summary>Whether the owner has put this event off, which only the listing allows, within the last week.</summary>
    internal bool IsPutOff(int ruleId) => ruleId == BaseEventControlId.Listing
        && Player.triggeredBaseEventTrends.FindLast(trend => trend.id == BaseEventId.ListingPostponed) is { } answer
        && life.GetDaysFromOldDate(answer.triggerDate) < DataManager.DaysPerWeek;

    /// <summary>The step with which an event begins. A listing that was put off is not explained a second time.</summary>
    internal int FirstStepOf(BaseEventControl rule) =>
        rule.id == BaseEventControlId.Listing && checkTriggeredBaseEventTrend(BaseEventId.ListingPostponed)
            ? BaseEventId.ListingOfferedAgain
            : rule.eventHeadID;

    /// <summary>Queues the events that are due on certain dates.</summary>
    internal void StartDay()
    {
        foreach (var trigger in DailyTriggers) CheckWaitingBaseEvents(trigger, 0);
    }

    /// <summary>Queues the events whose rule fires.</summary>
    /// <param name="trigger">The <see cref="CompanyEventTrigger"/> to test.</param>
    /// <param name="value">The new amount, such as the funds; 0 for the triggers that depend on the date.</param>
    public void CheckWaitingBaseEvents(int trigger, long value)
    {
        foreach (var rule in life.GameData.AllBaseEventControls)
        {
            if (!AppliesToPlayer(rule)) continue;
            var fires = checkMainCondition(rule, value, trigger) && !checkTriggeredBaseEventControl(rule.id)
                && checkSpecialCondition(rule) && checkSpecialCondition2(rule) && (rule.goods == 0 || life.ShopStock.HasOffered(rule.goods));
            if (fires) Player.waitingBaseEvents.Add(rule.id);
            if (fires && rule.saveControlID == 1) Player.triggeredBaseEventControlID.Add(rule.id);

            // A yearly event can fire again after the month that its rule names. Only the daily check may decide that: in a step of several days,
            // the salaries of a new month are paid before the last days of the old one are checked.
            if (trigger == CompanyEventTrigger.Month && rule.mainCondition == trigger
                && rule.mainConditionPara2.FirstOrDefault() == life.BookingDate.Month)
                Player.triggeredBaseEventControlID.Remove(rule.id);
        }
    }

    /// <summary>
    /// Takes a rule off the queue once. It may be queued several times. A tax or an annual meeting that has waited for years is played once,
    /// because its figures are those of the last year.
    /// </summary>
    public void RemoveWaitingBaseEvent(int ruleId)
    {
        Player.waitingBaseEvents.Remove(ruleId);
        var rules = life.GameData.AllBaseEventControls;
        if (rules.Find(ruleId) is { } rule && IsYearlyPayment(rule))
            Player.waitingBaseEvents.RemoveAll(otherId => rules.Find(otherId)?.eventHeadID == rule.eventHeadID);
    }

    /// <summary>
    /// Yearly: drops an annual meeting that was never held. Only the last year's accounts are kept, and the next meeting is about them.
    /// </summary>
    internal void DropLateMeeting() => Player.waitingBaseEvents.RemoveAll(ruleId =>
        life.GameData.AllBaseEventControls.Find(ruleId)?.eventHeadID == BaseEventId.AnnualMeeting);

    /// <summary>
    /// Drops the queued events that were meant for the office before a move. The offer of a larger one can be queued twice, and
    /// would move the company twice.
    /// </summary>
    internal void DropEventsOfFormerOffice() => Player.waitingBaseEvents.RemoveAll(ruleId =>
        life.GameData.AllBaseEventControls.Find(ruleId) is { specialCondition: (int)SpecialCondition.OfficeLevel } rule
        && !checkSpecialCondition(rule));

    /// <summary>Records that a step was played today, if its row asks for that.</summary>
    public void AddTriggeredBaseEventTrendID(BaseEvent step)
    {
        if (step.saveEventTrend != 1) return;
        Player.triggeredBaseEventTrends.Add(new BaseEventTrend { id = step.id, triggerDate = Today });
    }

    public bool checkTriggeredBaseEventTrend(int stepId) => Player.triggeredBaseEventTrends.Exists(trend => trend.id == stepId);

    /// <summary>Whether the rent of the company's office is due, and the landlady can call to ask for it.</summary>
    public bool checkCompanyRent() => life.checkPhone() && Player.myCompanyType switch
    {
        CompanyType.GameCompany => !Player.gameCompanyBase.payRent && HasReached(Player.gameCompanyBase.payRentDate),
        CompanyType.OnlineShop => !Player.businessCompanyBase.payRent && HasReached(Player.businessCompanyBase.payRentDate),
        _ => false,
    };

    int[] Today => [Player.year, Player.month, Player.day];

    bool HasReached(int[] monthAndDay) => (Player.month, Player.day).CompareTo((monthAndDay[0], monthAndDay[1])) >= 0;

    bool checkTriggeredBaseEventControl(int ruleId) => Player.triggeredBaseEventControlID.Contains(ruleId);

    /// <summary>The date on which a step was first played; today if it never was.</summary>
    int[] GetTriggeredBaseEventTrendDate(int stepId) =>
        Player.triggeredBaseEventTrends.Find(trend => trend.id == stepId)?.triggerDate ?? Today;

    /// <summary>The days until an event can come that waits for some time after another one, or 0.</summary>
    int DaysUntil(BaseEventControl rule) => (SpecialCondition)rule.specialCondition2 == SpecialCondition.DaysSinceEvent
        ? Math.Max(rule.specialCondition2Para[0] - life.GetDaysFromOldDate(GetTriggeredBaseEventTrendDate(rule.specialConditionPara[0])), 0)
        : 0;

    bool AppliesToPlayer(BaseEventControl rule)
    {
        if (rule.myCompanyType > 0 && rule.myCompanyType != Player.myCompanyType) return false;
        if (rule.mode > 0 && rule.mode != (int)Player.mode) return false;

        // The first month is paid, and a demand that the player has not heard yet is not made again.
        var isRent = rule.id == BaseEventControlId.HomeRent;
        if (isRent && (life.Homes.IsSeasonRentFree || Player.waitingBaseEvents.Contains(rule.id))) return false;
        var needsTenant = rule.id is >= BaseEventControlId.HomeRent and < BaseEventControlId.Eviction;
        return !needsTenant || Player is { hasHome: false, rentHome: true, myHouse.id: > 0 };
    }

    bool checkMainCondition(BaseEventControl rule, long value, int trigger) => trigger == rule.mainCondition && trigger switch
    {
        CompanyEventTrigger.GameCompanyFunds or CompanyEventTrigger.OnlineShopFunds =>
            Compare(rule, value, rule.mainConditionPara1[0] * CompanyEventEffects.FundsUnit),
        CompanyEventTrigger.FinishedGame => Compare(rule, value, rule.mainConditionPara1[0]),
        CompanyEventTrigger.Month => rule.mainConditionPara1[0] == life.BookingDate.Month,
        CompanyEventTrigger.Date => rule.mainConditionPara1.SequenceEqual(Today),
        CompanyEventTrigger.TwiceAMonth =>
            life.IsNewDay(HomeRules.FirstRentDay, DataManager.DaysPerMonth) || life.IsNewDay(HomeRules.SecondRentDay, DataManager.DaysPerMonth),
        _ => false,
    };

    static bool Compare(BaseEventControl rule, long value, long threshold) => (Comparison)rule.mainConditionPara1Check switch
    {
        Comparison.Equal => value == threshold,
        Comparison.Less => value < threshold,
        Comparison.LessOrEqual => value <= threshold,
        Comparison.Greater => value > threshold,
        Comparison.GreaterOrEqual => value >= threshold,
        _ => false,
    };

    bool checkSpecialCondition(BaseEventControl rule) => Holds(rule.specialCondition, rule.specialConditionPara, rule);

    bool checkSpecialCondition2(BaseEventControl rule) => Holds(rule.specialCondition2, rule.specialCondition2Para, rule);

    // Two conditions read a fixed list of the rule, whichever of the two columns they stand in.
    bool Holds(int condition, int[] arguments, BaseEventControl rule) => (SpecialCondition)condition switch
    {
        SpecialCondition.None or SpecialCondition.Always => true,
        SpecialCondition.EventWasPlayed => checkTriggeredBaseEventTrend(arguments[0]),
        SpecialCondition.Shareholders => arguments.Length > 0 && arguments.All(life.GetRaiseStatuByNpcId),
        SpecialCondition.OfficeLevel => OfficeLevel is { } level && arguments.Contains(level),
        SpecialCondition.TaxableProfit => life.CompanyTax.HasFullYear && life.CompanyTax.countTax(arguments[0]),
        SpecialCondition.DaysSinceEvent =>
            life.GetDaysFromOldDate(GetTriggeredBaseEventTrendDate(rule.specialConditionPara[0])) >= arguments[0],
        SpecialCondition.HasAssistant =>
            Player.gameCompanyBase.AssistantStatus is AssistantState.FirstWorks or AssistantState.SecondWorks,
        SpecialCondition.ProfitBelow => life.CompanyTax.HasFullYear && life.CompanyTax.countTax2(arguments[0]),
        SpecialCondition.HasSpecialist => life.GetStaffByType(
            Player.myCompanyType == CompanyType.GameCompany ? StudioSpecialistJob : ShopJob.QualityChecker),
        SpecialCondition.IsListed => Player.gameCompanyBase.Listing,
        SpecialCondition.LacksCertificate => !life.CheckCerById(rule.specialCondition2Para[0]),
        SpecialCondition.LacksMarketer => !life.GetStaffByType(ShopJob.Marketing),
        _ => false,
    };

    int? OfficeLevel => Player.myCompanyType switch
    {
        CompanyType.GameCompany => Player.gameCompanyBase.officeLevel,
        CompanyType.OnlineShop => Player.businessCompanyBase.officeLevel,
        _ => null,
    };
}
