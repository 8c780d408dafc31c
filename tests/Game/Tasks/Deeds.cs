/*
 * Performs the deeds that tasks ask for, through the game's own rules, so that the tasks notice
 * them as they would in play. A deed first sets up what the rule demands, such as money, hearts,
 * an hour or a company, and then calls the rule. Many deeds assert that the rule accepted them, so
 * a broken preparation fails there and not later at the task. Those that depend on luck go through
 * TryUntil, and those with a contact usually through Friend.
 */
using LanternStreet.Core.DevTools;
using LanternStreet.Core.MiniGames.Boxing;
using LanternStreet.Tests.Bench.Lives;
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Tasks;

/// <summary>The deeds of <see cref="TaskDeedTests"/> that need preparation or several steps.</summary>
static class Deeds
{
    const int Morning = 10;
    const int Evening = 19;
    /// <summary>
    /// Upper limit for deeds that depend on luck, so that a rule which never agrees fails the test
    /// instead of hanging it.
    /// </summary>
    const int MaxTries = 100;

    /// <summary>What a guided task asks for, if the deed is the same for every target. Otherwise null.</summary>
    public static Action<DataManager>? DeedFor(TaskFollow guidedTask)
    {
        // The meaning of the first parameter depends on the action: a contact, a certificate, an
        // amount of wealth, a goods id or, for BuyKindOfGoods, a kind of goods that GoodsOnSale
        // turns into an id.
        var target = guidedTask.actionPara1;
        return guidedTask.action switch
        {
            TaskId.Guided.Greet => life => life.changNpcSayHello(target),
            TaskId.Guided.Chat => life => Chat(life, target),
            TaskId.Guided.GivePresent => life => GivePresent(life, target),
            TaskId.Guided.PlayWithFriend => life => PlayWith(life, target),
            TaskId.Guided.Date => life => Date(life, target),
            TaskId.Guided.ReachHearts => life => WinHearts(life, target, guidedTask.actionPara2),
            TaskId.Guided.BuyGood => life => Buy(life, target),
            TaskId.Guided.BuyKindOfGoods => life => Buy(life, GoodsOnSale(life, target).shopId),
            TaskId.Guided.EarnCertificate => life => life.GetCerById(target),
            TaskId.Guided.ReachWealth => life => life.ChangePlayerPro(target),
            _ => null,
        };
    }

    /// <summary>
    /// Takes the first goods of the kind that are on sale and in stock, and throws if there are
    /// none.
    /// </summary>
    static Shop GoodsOnSale(DataManager life, int kind) =>
        life.GameData.AllGoods.First(goods => goods.shopType == kind && goods is { onSale: 1, amount: > 0 });

    public static void UseHouseTicket(DataManager life)
    {
        life.AddProp2(GoodsId.HouseTicket, 1);
        Assert.True(life.Homes.useTicket(life.Homes.NextHome!));
    }

    public static void RentLargestOffice(DataManager life)
    {
        new CheatRules(life).GiveGameCompany(officeLevel: 2);
        // The office is given at level 2, so the event can offer the third studio. The callback
        // answers 0 to every question.
        EventActions.Play(life, new EventStart(EventKind.Company, BaseEventId.RentThirdStudio), _ => 0);
    }

    public static void FoundGameCompany(DataManager life)
    {
        new CheatRules(life).gameCompanyAttr();
        life.GetCerById(CertificateId.GameCompanyLicence);
        // The licence and the money must both be in place before founding, which returns null when
        // it is refused.
        life.PlayerData.money = DataManager.funds;
        Assert.NotNull(life.Founding.Found(CompanyType.GameCompany));
    }

    /// <summary>
    /// The id, steps and languages of the passed game are overwritten to make it publishable. The
    /// caller's other values remain and can influence the review.
    /// </summary>
    public static void ReviewGame(DataManager life, MyGameProject game)
    {
        OpenGameCompany(life);
        game.id = life.GameData.AllGameProjects[0].id;
        game.steps = StudioRules.LastStage + 2;
        game.hasLanguages = true;
        life.PlayerData.gameCompanyBase.myGameProject = game;
        life.GameReviews.Publish();
    }

    /// <summary>Finishes the engine that the company needs for its next level.</summary>
    public static void FinishEngine(DataManager life)
    {
        OpenGameCompany(life);
        var company = life.PlayerData.gameCompanyBase;
        // The progress is set to exactly what the rules need, so completing the engine counts
        // towards the next level.
        company.engineDevLvProcess = life.EngineDesign.NeededProgress;
        company.myEngineProject = new MyEngineProject { id = 1, degree = StudioRules.Complete };
        Assert.NotNull(life.EngineDesign.Complete());
    }

    public static void TrainStaff(DataManager life)
    {
        OpenGameCompany(life);
        life.PlayerData.gameCompanyBase.staffs =
            [.. Enumerable.Range(0, 4).Select(_ => new GameCompanyStaff { ability = TrainingRules.MaxAbility })];
        // Filling the list by hand reports nothing to the tasks. Moving the date on lets the daily
        // rules find the four fully trained employees.
        life.ChangeDate(0, 0, 1, 0, 0);
    }

    public static void PlaceAdvert(DataManager life)
    {
        OpenGameCompany(life);
        Assert.True(life.GameAdverts.Place(new OnSaleProject(), [life.GameData.AllGCAD[0]], days: 1));
    }

    public static void ListCompany(DataManager life)
    {
        OpenGameCompany(life);
        Assert.NotNull(life.Listing.List());
    }

    public static void PassCourse(DataManager life, int certificateId)
    {
        // The with expression copies the certificate, so the lessons are counted on the copy and
        // the table row stays as it is.
        life.PlayerData.cer = life.GameData.AllCertificates.Find(certificateId)! with { levels = CourseRules.LessonsPerCourse };
        life.Courses.CheckGetCer();
    }

    public static void TakeCommission(DataManager life)
    {
        life.setNpcLevel(ContactId.Librarian, 1);
        life.PlayerData.libraryHour = ManuscriptRules.ReadingHoursForCommission;
        life.Manuscripts.TakeCommission(NovelKind.Game);
    }

    public static void HandIn(DataManager life, int words)
    {
        life.PlayerData.WritingNumber = words;
        life.Manuscripts.HandIn();
    }

    public static void ClaimFirstTitle(DataManager life)
    {
        // The requirements are read from the title itself, so the deed still fits if their numbers
        // change.
        var title = WriterTitle.All[0];
        (life.PlayerData.libraryHour, life.PlayerData.writingSubmissions) = (title.ReadingHours, title.Submissions);
        life.setNpcLevel(ContactId.Librarian, title.Hearts);
        life.Manuscripts.ClaimTitle(title);
    }

    public static void ServeAt(DataManager life, int placeId) => VenueActions.Serve(life, life.Services.At(placeId).First());

    public static void Train(DataManager life, int serviceId) => life.Services.Serve(life.GameData.AllServices.Find(serviceId)!);

    public static void Travel(DataManager life, int travelId)
    {
        life.PlayerData.year++;
        life.TravelClub.useMoney(life.GameData.AllTravels.Find(travelId)!);
        // All cards of a day are answered with the first choice before the next day begins. The
        // journey is over when the destination is null, so a trip that was not booked skips the
        // loop.
        while (life.TravelClub.Destination != null)
        {
            while (life.TravelCards.HasCard) life.TravelCards.btnLogic(0);
            life.TravelClub.NextDay();
        }
    }

    /// <summary>
    /// The two extremes of health and training steer the outcome. The diamonds cover exactly one
    /// bout.
    /// </summary>
    public static void Box(DataManager life, bool isStrong)
    {
        life.PlayerData.healthy = isStrong ? DataManager.MaxHealth : 1;
        life.PlayerData.learnkongfu = isStrong ? GymRules.MaxKungFuLessons : 0;
        life.PlayerData.Diamonds = BoxingRules.BoutPrice;
        life.PlayerData.hour = Morning;
        Assert.True(PastimeActions.Box(life));
    }

    public static void Buy(DataManager life, int goodsId) => Assert.True(life.Purchases.Buy(life.GetGoodsDataById(goodsId)!));

    public static void SellAtStall(DataManager life)
    {
        life.PlayerData.hour = Evening;
        life.AddProp(GoodsId.PaperLantern, 1);
        // The lowest price and a single lantern give one short round of selling.
        StallActions.Sell(life, StallBot.Blind, StallRules.LowestPriceTimes, maxRounds: 1);
    }

    public static void BuyShares(DataManager life)
    {
        life.Stocks.StockOpen();
        life.Stocks.OpenMarket();
        // The market must be open before prices are compared. The cheapest share keeps the
        // purchase affordable.
        life.Stocks.BuyLogic(life.PlayerData.ListedStocks.MinBy(stock => stock.PriceRealTime)!.id, blocks: 1);
    }

    /// <summary>
    /// The credit is set first, because the largest loan is read only afterwards. The result is
    /// returned, not asserted, so the caller must check it.
    /// </summary>
    public static bool TakeLoan(DataManager life)
    {
        life.PlayerData.credit = BankRules.MinCreditForLoan;
        return life.Bank.LoanConfirm(life.Bank.MaxLoan, LoanTurn.All[0]);
    }

    /// <summary>A contact whom the player has met, with the fewest hearts at which an action is offered.</summary>
    public static Npc Friend(DataManager life, int contactId, ActionName action)
    {
        var npc = life.GetNpcById(contactId)!;
        npc.sayHello = true;
        while (npc.Level < ClosenessRules.MaxHearts && life.NpcActions.GetNpcAcitve(npc, action) == null) npc.Level++;
        return npc;
    }

    public static void Chat(DataManager life, int contactId)
    {
        var npc = Friend(life, contactId, ActionName.Chat);
        // A chat may come up without topics, so it is started again until it has some.
        TryUntil(() => life.Chats.StartChat(npc).Topics.Length > 0);
    }

    public static void GivePresent(DataManager life, int contactId)
    {
        life.AddProp(GoodsId.Jasmine, 1);
        life.NpcActions.AcceptGift(Friend(life, contactId, ActionName.GiveGift), GoodsId.Jasmine);
    }

    public static void PlayWith(DataManager life, int contactId)
    {
        var npc = Friend(life, contactId, ActionName.Game);
        TryUntil(() => life.FriendGames.Game(npc).Agrees);
        // The game starts only after the friend has agreed, which can take several requests.
        life.FriendGames.GameStart(npc);
    }

    public static void TreatToMidnightSnack(DataManager life)
    {
        life.PlayerData.hour = Evening;
        // Not everyone has texts for this outing. A contact without a row in the table yields
        // null, which is not greater than 0 and is passed over.
        var host = life.GameData.AllContacts
            .First(contact => life.GameData.AllTreats.Find(contact.id)?.TextsOf(OutingKindId.MidnightSnack).Length > 0);
        life.Outings.Choose(Friend(life, host.id, ActionName.Treat), OutingKindId.MidnightSnack);
    }

    public static void Date(DataManager life, int contactId) =>
        life.Outings.Choose(Friend(life, contactId, ActionName.Date), life.GetContactById(contactId)!.datePres[0]);

    public static void CallMother(DataManager life)
    {
        // The phone must be owned before the call, or there would be nothing to call with.
        life.AddProp2(GoodsId.BrickPhone, 1);
        Assert.NotNull(life.Calls.Call(life.GetNpcById(ContactId.Mum)!));
    }

    public static void Marry(DataManager life)
    {
        // A listed company, a home and a partner in the state Together are all prepared before the
        // wedding, which returns null if it cannot be held.
        new CheatRules(life).ListGameCompany();
        life.PlayerData.hasHome = true;
        life.PlayerData.myHouse.id = HouseId.Lighthouse;
        var partner = life.GetNpcById(ContactId.Librarian)!;
        partner.gfState = RomanceState.Together;
        Assert.NotNull(life.Romance.HoldWedding(partner));
    }

    public static void Flirt(DataManager life)
    {
        // Asked for by the owner of the café.
        life.AddProp2(GoodsId.BrickPhone, 1);
        var npc = Friend(life, ContactId.CafeOwner, ActionName.Flirt);
        Assert.IsType<FinishedFlirt>(life.Romance.Flirt(npc));
    }

    /// <summary>Fills the hearts one by one, then looks at the week's tasks.</summary>
    public static void WinHearts(DataManager life, int contactId, int hearts)
    {
        // Each entry of closeLevel is the size of one heart, so 3 hearts add the first three sizes
        // in three separate calls.
        foreach (var size in life.GetContactById(contactId)!.closeLevel.Take(hearts)) life.changeNpcCloseById(contactId, size);
        life.TaskRewards.CheckNpcHeartWeekTask();
    }

    /// <summary>Buys an investment that today's newspaper offers.</summary>
    public static void BuyOffer(DataManager life)
    {
        var offer = life.GameData.AllNews.First(news => news.newsType == NewsType.InvestOffer);
        // The offer takes the third place of the day's news, and the other two are left at 0.
        life.PlayerData.newsIds = [0, 0, offer.newsId];
        Assert.True(life.Newspaper.buyInvestSuccess());
    }

    /// <summary>Starts the story that an open week task makes due.</summary>
    public static void StartStoryOf(DataManager life, int weekTask)
    {
        life.PlayerData.myWeekTasks.RemoveAll(task => task.id != weekTask);
        (life.PlayerData.day, life.PlayerData.hour) = (2, Evening); // the first day of a season has a story of its own
        // The story of a waiting contact goes first. Only when nobody waits is the trigger check
        // asked for a story.
        var waiting = life.StoryEvents.WaitingContacts.Select(contact => contact.Story).FirstOrDefault();
        life.Events.Start(waiting ?? life.StoryEvents.checkTrigger()!);
    }

    static void OpenGameCompany(DataManager life)
    {
        new CheatRules(life).GiveGameCompany(officeLevel: 1);
        // Set after the company is given, so that later deeds are not limited by the funds it came
        // with.
        life.PlayerData.gameCompanyBase.funds = DataManager.funds;
    }

    /// <summary>
    /// Assert.Contains stops at the first success, so nothing is repeated after it, and fails after
    /// MaxTries attempts.
    /// </summary>
    static void TryUntil(Func<bool> succeeds) => Assert.Contains(Enumerable.Range(0, MaxTries), _ => succeeds());
}
