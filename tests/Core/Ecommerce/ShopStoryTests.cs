using LanternStreet.Tests.Core.Events;

namespace LanternStreet.Tests.Core.Ecommerce;

public class ShopStoryTests
{
    /// <summary>The step that offers the second warehouse for 5,500,000.</summary>
    const int WarehouseOffer = 110000;

    const int FirstHiring = 100003;
    const int MarketerArrives = 142600;
    const int SecondClock = 142400;
    const int Park = 142500;

    /// <summary>The funds, in thousands, from which stories come as soon as they can be paid, whatever the day.</summary>
    const int LargeFunds = 40_000;

    [Theory]
    [InlineData(5_500_001, 2)]
    [InlineData(5_500_000, 1)] // the price would close the shop
    public void A_move_costs_what_is_offered_and_the_books_name_what_was_paid(int funds, int officeLevel)
    {
        var life = TestShop.Create(funds);
        var shop = life.PlayerData.businessCompanyBase;
        life.Events.Start(new EventStart(EventKind.Company, WarehouseOffer));
        Assert.Contains("5,500,000", life.Events.CurrentPage!.Line.Text);

        life.Events.Answer(0);
        while (life.Events.CurrentPage is { Prompt: null }) life.Events.Advance();

        var price = officeLevel == 2 ? 5_500_000 : 0;
        Assert.Equal((officeLevel, funds - price), (shop.officeLevel, shop.funds));
        Assert.Equal((price, price), (life.ShopReports.Month.Rent, shop.FundFlus.Sum(month => month.rentCost)));
    }

    [Theory]
    [InlineData(8_500_000, false, 12_000_000, "12,000,000")]
    [InlineData(12_000_000, false, 12_000_000, "过几天")] // queued together with the first
    [InlineData(70_000_000, true, 0, "最后一间")]
    public void Whoever_declines_a_larger_office_is_told_when_the_next_is_offered(int funds, bool isLast, long nextFunds, string reply)
    {
        var life = TestShop.Create(funds - 1);
        life.CompanyAccount.EarnOther(1);
        if (isLast) life.PlayerData.waitingBaseEvents = [WarehouseOffer];
        life.Events.Start(new EventStart(EventKind.Company, WarehouseOffer, WarehouseOffer));
        Assert.Equal(nextFunds, ((AnswerPrompt)life.Events.CurrentPage!.Prompt!).FundsForNextOffice);

        life.Events.Answer(1);

        Assert.Contains(reply, life.Events.CurrentPage!.Line.Text);
        Assert.Equal(nextFunds, life.CompanyEventQueue.FundsForNextOffice);
    }

    [Theory]
    [InlineData(5_500_001, true)]
    [InlineData(5_500_000, false)]
    public void A_larger_office_is_offered_once_the_shop_can_pay_for_it(long fundsLeft, bool isDue)
    {
        var life = TestShop.Create(funds: 8_000_000 - 1);
        life.CompanyAccount.EarnOther(1);
        life.PlayerData.waitingBaseEvents.RemoveAll(ruleId => ruleId != WarehouseOffer);
        life.CompanyAccount.PayOther(8_000_000 - fundsLeft);

        Assert.Equal(isDue, life.Events.FindDue(EventKind.Company) != null);
        Assert.Contains(WarehouseOffer, life.PlayerData.waitingBaseEvents);
    }

    [Theory]
    [InlineData(20_000, true)]
    [InlineData(20_001, false)]
    public void An_answer_whose_price_would_close_the_shop_is_refused(int funds, bool isRefused)
    {
        var life = TestShop.Create(funds);
        life.Events.Start(BaseEventController.triggerBuyServerEvent());
        while (life.Events.CurrentPage is { Prompt: null }) life.Events.Advance();

        Assert.Equal((isRefused, false), (life.Events.RefusalOfAnswer(0) != null, life.Events.RefusalOfAnswer(1) != null));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Each_week_brings_one_story_at_most_and_all_are_told(int answer)
    {
        const int daysUntilLargestWarehouse = 85;
        var life = TestShop.Create(funds: 2_000_000_000);
        var player = life.PlayerData;
        Record(life, FirstHiring);
        foreach (var _ in life.GameData.AllBusinessSupplys) life.AddGoods();

        var weeks = new List<int>();
        var told = new HashSet<int>();
        for (var day = 1; day <= 3 * 112; day++)
        {
            player.energy = 100;
            life.ChangeDate(0, 0, 1, 0, 0);
            if (day == daysUntilLargestWarehouse) Record(life, BaseEventId.RentThirdWarehouse);
            life.CompanyAccount.EarnOther(1);
            foreach (var story in PlannedStories(life).IntersectBy(player.waitingBaseEvents, rule => rule.id).ToList())
            {
                weeks.Add(day / DataManager.DaysPerWeek);
                told.Add(story.id);
                Assert.Empty(EventWalker.Walk(life, new EventStart(EventKind.Company, story.eventHeadID, story.id), answer));
            }
        }

        Assert.Distinct(weeks);
        Assert.InRange(weeks.Count(week => week < 16), 14, 16);

        // A story that returns to an earlier one has a rule for each of its answers.
        var untold = PlannedStories(life).Where(rule => !told.Contains(rule.id));
        Assert.All(untold, rule => Assert.False(life.CompanyEventQueue.checkTriggeredBaseEventTrend(rule.specialConditionPara[0])));
    }

    [Theory]
    [InlineData(39_999_999, new int[0])]
    [InlineData(40_000_000, new[] { 143000 })]
    [InlineData(90_000_000, new[] { 143000, 143100, SecondClock })]
    [InlineData(120_000_000, new[] { 143000, 143100, 143200, SecondClock })]
    [InlineData(130_000_000, new[] { 143000, 143100, 143200, SecondClock, 143300 })]
    public void Large_funds_bring_their_stories_on_any_day(int funds, int[] expected)
    {
        var life = TestShop.Create(funds - 1);
        Record(life, FirstHiring);

        life.CompanyAccount.EarnOther(1);

        Assert.Equal(expected, LargeStories(life).Select(rule => rule.id).Intersect(life.PlayerData.waitingBaseEvents));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_park_follows_the_second_clock_after_25_days(int answer)
    {
        var life = TestShop.Create(funds: 90_000_000);
        Record(life, FirstHiring);
        Assert.Empty(EventWalker.Walk(life, new EventStart(EventKind.Company, SecondClock, SecondClock), answer));

        Assert.False(IsParkDueAfter(days: 24));
        Assert.True(IsParkDueAfter(days: 1));

        bool IsParkDueAfter(int days)
        {
            life.ChangeDate(0, 0, days, 0, 0);
            life.CompanyAccount.EarnOther(1);
            return LargeStories(life).Any(rule => rule.id is Park or Park + 3 && life.PlayerData.waitingBaseEvents.Contains(rule.id));
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_marketer_comes_once_whatever_the_owner_answers(int answer)
    {
        var life = TestShop.Create();
        life.PlayerData.businessCompanyBase.officeLevel = CompanyEventEffects.LargestOffice;
        Record(life, BaseEventId.RentThirdWarehouse);
        life.ChangeDate(0, 0, 42, 0, 0);
        life.CompanyAccount.EarnOther(1);
        Assert.Contains(MarketerArrives, life.PlayerData.waitingBaseEvents);

        EventWalker.Walk(life, new EventStart(EventKind.Company, MarketerArrives, MarketerArrives), answer);

        Assert.Equal(1, life.PlayerData.businessCompanyBase.staffs.Single(staff => staff.jobId == ShopJob.Marketing).num);
    }

    [Fact]
    public void A_shop_that_has_a_marketer_is_not_sent_another()
    {
        var life = TestShop.Create();
        life.Staff.AddStaffById(life.GameData.AllBusinessStaffs.First(kind => kind.jobId == ShopJob.Marketing).id);
        Record(life, BaseEventId.RentThirdWarehouse);
        life.ChangeDate(0, 0, 42, 0, 0);
        life.CompanyAccount.EarnOther(1);
        Assert.DoesNotContain(MarketerArrives, life.PlayerData.waitingBaseEvents);
    }

    [Theory]
    [InlineData(141600, 1, true)] // the funds were tested when it was queued
    [InlineData(141500, 50_000, false)] // both answers would close the shop
    [InlineData(141500, 50_001, true)]
    public void A_queued_story_waits_only_while_no_answer_can_be_paid(int story, int funds, bool begins)
    {
        var life = TestShop.Create(funds);
        life.PlayerData.waitingBaseEvents.Add(story);
        Assert.Equal(begins, life.Events.FindDue(EventKind.Company) != null);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_story_about_a_good_waits_until_the_shop_has_offered_it(bool isOffered)
    {
        const int firstHangerReturns = 140100;
        var life = TestShop.Create();
        Record(life, FirstHiring);
        var hanger = life.AddGoods();
        if (!isOffered) (hanger.state, hanger.sPrice) = (0, hanger.pPrice);

        life.ChangeDate(0, 0, 21, 0, 0);
        life.CompanyAccount.EarnOther(1);

        Assert.Equal(isOffered, life.PlayerData.waitingBaseEvents.Contains(firstHangerReturns));
    }

    [Theory]
    [InlineData(0, 30_000, 0)]
    [InlineData(1, 0, 500)]
    public void An_answer_tells_afterwards_what_the_company_got(int answer, int funds, int fans)
    {
        var life = TestShop.Create();
        life.PlayerData.businessCompanyBase.fans = 10_000;
        life.Events.Start(new EventStart(EventKind.Company, BaseEventControlId.KnocksForSale));
        while (life.Events.CurrentPage is { Prompt: null }) life.Events.Advance();

        life.Events.Answer(answer);
        var change = default(CompanyChange);
        while (life.Events.CurrentPage != null) change = life.Events.Advance().CompanyChange;

        Assert.Equal(new CompanyChange(funds, fans), change);
    }

    [Fact]
    public void Each_answer_to_a_visitor_names_what_it_costs_and_brings()
    {
        var life = TestShop.Create();
        var steps = life.GameData.AllBaseEvents;
        foreach (var step in Stories(life).Select(rule => steps.Find(rule.eventHeadID)!).Where(step => step.optionIds.Length > 0))
        {
            foreach (var (textId, end) in step.optionIds.Zip(step.nextEventId, (textId, id) => (textId, steps.Find(id)!)))
            {
                var text = life.GetCommonContentById(textId);
                if (end.funds != 0) Assert.Contains($"{Math.Abs(end.funds * CompanyEventEffects.FundsUnit):#,0}", text);
                if (end.rewardType != 0) Assert.Contains($"+{end.rewardValue}", text);
            }
        }
    }

    static void Record(DataManager life, int stepId) =>
        life.CompanyEventQueue.AddTriggeredBaseEventTrendID(life.GameData.AllBaseEvents.Find(stepId)!);

    static IEnumerable<BaseEventControl> PlannedStories(DataManager life) =>
        Stories(life).Where(rule => rule.mainConditionPara1[0] < LargeFunds);

    static IEnumerable<BaseEventControl> LargeStories(DataManager life) =>
        Stories(life).Where(rule => rule.mainConditionPara1[0] >= LargeFunds);

    static IEnumerable<BaseEventControl> Stories(DataManager life) =>
        life.GameData.AllBaseEventControls.Where(rule => rule is { myCompanyType: CompanyType.OnlineShop, id: >= 140_000 });
}
