using LanternStreet.Core.Save;
using LanternStreet.Tests.Core.Ecommerce;
using LanternStreet.Tests.Core.Events;

namespace LanternStreet.Tests.Core.Save;

/// <summary>The results of luck that have a price or a risk, when the program is killed right after the player has seen them.</summary>
public sealed class SavedLuckTests : IDisposable
{
    const int Slot = 1;
    const int Investment = 10002;
    const int StallGood = 80;
    const int StoryWithTurntable = 70112;
    const int OfferOfStartUp = 55001;
    const int AnyBlueCell = 10;

    /// <summary>Each makes a draw, and returns what leaving its screen does.</summary>
    static readonly Dictionary<string, Func<DataManager, Action>> Draws = new()
    {
        ["sale, a loss"] = life => SaleAfter(PersonalSale(life), SaleOutcome.LargeLoss),
        ["sale, an offer"] = life => SaleAfter(PersonalSale(life), SaleOutcome.DoubleOffer),
        ["sale, no buyer"] = life => SaleAfter(PersonalSale(life), SaleOutcome.NoBuyer, SaleOutcome.NoBuyer),
        ["sale, ruin"] = life => SaleAfter(PersonalSale(life), SaleOutcome.NoBuyer, SaleOutcome.Ruin),
        ["company sale, ruin"] = life => SaleAfter(CompanySale(life), SaleOutcome.Ruin),
        ["rich card"] = life => Spin(new RichCardWheel(life, new MemorySettings())),
        ["house ticket"] = life => Spin(new HouseTicketWheel(life)),
        ["lottery ticket, a prize"] = WinningTicket,
        ["prize draw"] = life => life.Lottery.Draw()!.Collect,
        ["stall, rain"] = life => StallAfter(life, StallOutcome.Rain),
        ["stall, no sale"] = life => StallAfter(life, StallOutcome.NoSale),
        ["lamps of a trip"] = life =>
        {
            life.PlayerData.Diamonds = TravelCardRules.DrawPrice;
            Assert.NotNull(life.TravelCards.DrawLamp());
            return () => { };
        },
        ["reading roll"] = life =>
        {
            life.ReadingBuffs.Roll(AttributeKind.Iq);
            return () => { };
        },
        ["week task"] = life =>
        {
            life.PlayerData.myWeekTasks.Add(new MyWeekTask { id = TaskId.Week.EnterCollege, currValue = 1, maxValue = 1 });
            Assert.NotNull(life.TaskRewards.GetReward(TaskId.Week.EnterCollege, times: 1));
            return () => { };
        },
        ["college test, left"] = life =>
        {
            StartCollegeTest(life);
            return () => { };
        },
        ["college test, failed"] = life =>
        {
            Assert.Null(StartCollegeTest(life).End().Award);
            return () => { };
        },
        ["ride, with what was done before it"] = life =>
        {
            life.PlayerData.Diamonds += 15;
            life.Trips.Ride();
            return () => { };
        },
        ["lots of an employee"] = DrawLots,
        ["share prices"] = life =>
        {
            life.Stocks.StockOpen();
            life.Stocks.OpenMarket();
            life.ChangeDate(0, 0, 0, 23, 0);
            return () => { };
        },
        ["companies on the exchange"] = life =>
        {
            life.Stocks.OpenMarket();
            return () => { };
        },
        ["boxing, left"] = life =>
        {
            var bout = life.Boxing.EnterLogic(life.Boxing.Opponents[0])!;
            return () => life.Boxing.Settle(bout);
        },
        ["boxing, to the end"] = life =>
        {
            var bout = life.Boxing.EnterLogic(life.Boxing.Opponents[0])!;
            while (!bout.Match.IsOver) bout.Match.Step(default);
            life.Boxing.Settle(bout);
            return () => { };
        },
        ["first day of a shop's week"] = life =>
        {
            life.OpenShop();
            life.PlayerData.businessCompanyBase.weekState = ShopWeekState.Working;
            Assert.NotNull(life.OnlineShop.BeginVisit().WorkDay());
            return () => { };
        },
        ["investor of a shop"] = life =>
        {
            life.OpenShop();
            life.ShopFinancing.Spin();
            return () => { };
        },
        ["start-up that a company invests in"] = life =>
        {
            life.PlayerData.gameCompanyBase.funds = 1_000_000;
            life.Events.Start(new EventStart(EventKind.Company, OfferOfStartUp));
            life.Events.PlayToEnd();
            Assert.Equal(2, life.CompanyInvests.Held.Count);
            return () => { };
        },
        ["first contracts of a game company"] = life =>
        {
            Assert.NotEmpty(life.GameContracts.GetOffers());
            return () => { };
        },
        ["first day of a game company's week"] = life =>
        {
            life.GoTo(PlaceId.GameCompany);
            life.PlayerData.SetDate(month: 2, day: 1, hour: 10);
            life.PlayerData.gameCompanyBase.funds = 100_000;
            life.PlayerData.gameCompanyBase.gcInDev = new GameCompanyInDev { id = 1, name = "x", days = 50 };
            var visit = life.Studio.BeginVisit();
            visit.ChooseSchedule(WorkSchedule.FiveDays);
            Assert.NotNull(visit.WorkDay());
            return () => { };
        },
        ["rock, paper, scissors, left"] = life =>
        {
            var match = StartMatch(life);
            life.FriendGames.Play(match, RpsHand.Rock);
            return () => life.FriendGames.GameEnd(match);
        },
        ["rock, paper, scissors, to the end"] = life =>
        {
            var match = StartMatch(life);
            while (!match.IsOver) life.FriendGames.Play(match, RpsHand.Rock);
            return () => { };
        },
        ["refusal of a contact"] = life =>
        {
            while (life.FriendGames.Game(Friend(life)).Agrees) Friend(life).Interacted = false;
            return () => { };
        },
        ["event card of a shift"] = life =>
        {
            var card = life.Work.SettleShift(hours: 1, points: 0, default, WorkRules.NoGame).Card!;
            return () => life.WorkCards.AnswerWithFirstOptions(card);
        },
        ["question of an event card"] = life =>
        {
            WorkCard card;
            do card = life.WorkCards.Deal()!;
            while (!card.AwaitsAnswer);
            return () => life.WorkCards.AnswerWithFirstOptions(card);
        },
        ["turntable of a story"] = life =>
        {
            life.Events.Start(new EventStart(EventKind.Story, StoryWithTurntable));
            life.Events.ReadOn();
            life.Turntable.Spin(successPercent: 50);
            return () => { };
        },
        ["game show"] = life =>
        {
            life.Events.Start(life.StaffTalks.FindCall(StaffTalkKind.ShowBegins)!);
            while (life.Events.IsPlaying) life.Events.Proceed();
            return () => { };
        },
    };

    readonly string folder = Directory.CreateTempSubdirectory("lives").FullName;

    public static TheoryData<string> DrawNames => [.. Draws.Keys];

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [MemberData(nameof(DrawNames))]
    public void A_killed_program_has_the_same_result_as_one_that_was_closed(string draw)
    {
        var life = CreateLife();
        Assert.True(life.SaveByJson(SaveLabel.Date));
        var before = StandingOf(life);

        var leave = Draws[draw](life);
        var killed = CreateLife();
        Assert.Equal(LoadResult.Loaded, killed.LoadByJson(Slot));

        leave();
        Assert.NotEqual(before, StandingOf(life));
        Assert.Equal(StandingOf(life), StandingOf(killed));
    }

    static string[] StandingOf(DataManager life)
    {
        var player = new PlayerData();
        player.CopyFrom(life.PlayerData);
        (player.quitSettlement, player.dataLabel) = (null, "");
        return [.. SaveTestData.Values(player)];
    }

    static InvestmentSale PersonalSale(DataManager life) =>
        life.Investments.StartSale(life.PlayerData.myInvests.Single(), hasTip: true)!;

    static CompanySale CompanySale(DataManager life) => new(life, life.CompanyInvests.Held.Single());

    static Action SaleAfter(InvestmentSale sale, params SaleOutcome[] outcomes)
    {
        foreach (var outcome in outcomes)
        {
            sale.Accept();
            sale.Spin(sale.Roulette.YellowCells.Index().First(cell => cell.Item == outcome).Index, AnyBlueCell);
            Assert.Equal(outcome, sale.Pending);
        }
        return sale.Leave;
    }

    static Action Spin(PrizeWheel wheel)
    {
        Assert.NotNull(wheel.Spin());
        return () => { };
    }

    static Action WinningTicket(DataManager life)
    {
        while (true)
        {
            foreach (var stock in life.PlayerData.shopGoods) stock.amount = 1;
            var ticket = life.Lottery.BuyTicket()!;
            if (ticket.Prize > 0) return ticket.Collect;
            ticket.Collect();
        }
    }

    static Action StallAfter(DataManager life, StallOutcome outcome)
    {
        var session = life.Stall.CreateSession();
        session.clickPend(life.Stall.Goods.Single());
        session.StartSpin();
        var yellow = Enumerable.Range(0, StallRing.YellowCellCount).First(cell => StallRing.OutcomeOf(cell) == outcome);
        Assert.Equal(outcome, session.stopLogic(yellow, AnyBlueCell)!.Outcome);
        return session.delAllLogic;
    }

    static JobTest StartCollegeTest(DataManager life)
    {
        Assert.True(life.Courses.Enrol(life.GameData.AllCertificates.First(course => life.Courses.RefusalOf(course) == null)));
        return new JobTest(life);
    }

    static RpsMatch StartMatch(DataManager life)
    {
        var match = life.FriendGames.GameStart(Friend(life));
        Assert.False(match.IsOver);
        return match;
    }

    /// <summary>Somebody who plays for a stake, and sometimes refuses.</summary>
    static Npc Friend(DataManager life)
    {
        var row = life.GameData.AllNpcActives.First(row => row.behavorID == (int)ActionName.Game);
        var friend = life.GetNpcById(row.NpcId)!;
        friend.Level = row.closeLevel - 1;
        return friend;
    }

    static Action DrawLots(DataManager life)
    {
        const int Greeting = 3001;
        const int Lots = 3002;
        life.Events.Start(new EventStart(EventKind.Staff, Greeting, EventSteps.StaffWhoTalks));
        while (life.PlayerData.runningEvent!.stepId is Greeting or Lots) life.Events.Proceed();
        return () => { };
    }

    DataManager CreateLife()
    {
        var life = EventLife.Create(slots: new SaveSlots(folder, new MemorySettings()));
        life.saveNum = Slot;
        life.GoTo(PlaceId.Street);
        life.OpenCashFlow();
        var player = life.PlayerData;
        (player.money, player.Diamonds, player.lotteries, player.hour) = (2_000_000, 3, LotteryRules.TicketsPerDraw, 17);
        player.AgentHouseTicket = HouseTicketWheel.Offered;
        player.UnlockStall = UnlockState.Open;
        life.AddInvest(Investment, cost: 20_000);
        life.AddProp(StallGood, 5);
        player.myCompanyType = CompanyType.GameCompany;
        player.gameCompanyBase.MyCompanyInvests.Add(new MyCompanyInvestData { id = life.GameData.AllMyCompanyInvests[0].id });
        life.Staff.AddStaffById(EventSteps.StaffWhoTalks);
        life.Hiring.Employ(life.GameData.AllJobs[0]);
        player.journey = new Journey { travelId = life.GameData.AllTravels[0].id, eventId = 45341, dealtCards = [45341] };
        return life;
    }
}
