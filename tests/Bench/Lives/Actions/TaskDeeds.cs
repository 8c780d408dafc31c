/*
 * Maps task ids to deeds that a caller can run again and again until the task is finished or a
 * deed returns false. Most deeds check the game's refusals first and then go through At, which
 * makes the ride and runs the action, so that a refused deed costs no trip. True mostly means that
 * the ride was made, not that the action succeeded or the task moved on. Some deeds spend a call
 * on preparation, such as a greeting or buying a phone, and reach their real aim in a later call.
 */
using LanternStreet.Core.MiniGames.Leisure;

namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>
/// What a simulated player does for a task, through the real rules. A deed returns false if it is not possible now. Tasks without
/// a deed are finished by the daily routines: shifts, investments, stories, trips, hearts and the stall.
/// </summary>
static class TaskDeeds
{
    /// <summary>
    /// Money that must remain after the price when CanSpend is asked. Buy and Serve don't look at
    /// it.
    /// </summary>
    const int CashReserve = 600;

    /// <summary>The bird game ends after a random number of chimneys below this.</summary>
    const int MaxChimneys = 16;

    /// <summary>
    /// Null means that there is no deed, and callers filter on it. The lambdas look up their friend
    /// when they run, so a repeated deed sees the current state and not that of the first call.
    /// </summary>
    public static Func<DataManager, bool>? OfWeekTask(int taskId) => taskId switch
    {
        TaskId.Week.Greet => life => Meet(life, FreeFriend(life), npc => life.NpcActions.Hello(npc)),
        TaskId.Week.Chat => life => Chat(life, FreeFriend(life, ActionName.Chat)),
        TaskId.Week.ChatWithCafeOwner => life => Chat(life, life.GetNpcById(ContactId.CafeOwner)),
        TaskId.Week.GivePresents => life => GivePresent(life, FreeFriend(life, ActionName.GiveGift)),
        TaskId.Week.PlayWithFriend => PlayWithFriend,
        TaskId.Week.TreatToMidnightSnack => TreatToMidnightSnack,
        TaskId.Week.SeeFilms => life => Visit(life, PlaceId.Cinema),
        TaskId.Week.DrinkAtCafe => life => Visit(life, PlaceId.Cafe),
        TaskId.Week.DrinkAtBar => life => Visit(life, PlaceId.Bar),
        TaskId.Week.DanceLessons => life => Train(life, ServiceId.DanceLesson),
        TaskId.Week.KungFuLessons => life => Train(life, ServiceId.KungFuLesson),
        TaskId.Week.ReadThreeHours or TaskId.Week.ReadSixHours => ReadInLibrary,
        TaskId.Week.HandInManuscript or TaskId.Week.HandInTwoManuscripts => WriteAndHandIn,
        TaskId.Week.BuyLotteryTicket => PlayLottery,
        TaskId.Week.BuyStallGoods or TaskId.Week.BuyManyStallGoods => BuyStallGoods,
        TaskId.Week.BuyDevice => life => Buy(life, life.GetGoodsDataById(GoodsId.BrickPhone)!),
        TaskId.Week.BuyShares => BuyShares,
        TaskId.Week.BrowseAtNetCafe => Browse,
        TaskId.Week.WinBout => PastimeActions.Box,
        TaskId.Week.SolveSudoku => life => PastimeActions.PlayPuzzle(life, LeisurePuzzle.Sudoku),
        TaskId.Week.PushBoxes => PushBoxes,
        TaskId.Week.DyeCloth => life => PastimeActions.PlayPuzzle(life, LeisurePuzzle.ColourPattern),
        TaskId.Week.FitPolygons => life => PastimeActions.PlayPuzzle(life, LeisurePuzzle.Polygons),
        TaskId.Week.DrawOneLine => life => PastimeActions.PlayPuzzle(life, LeisurePuzzle.OneLine),
        TaskId.Week.PlayMatch3 => PastimeActions.PlayMatch3,
        _ => null,
    };

    /// <summary>
    /// The meaning of actionPara1 depends on the action: a contact, a good, a kind of goods or a
    /// certificate. Certificates and calls that match no guard fall through to null.
    /// </summary>
    public static Func<DataManager, bool>? OfGuidedTask(TaskFollow task) => task.action switch
    {
        TaskId.Guided.Greet => life => Meet(life, life.GetNpcById(task.actionPara1), npc => life.NpcActions.Hello(npc)),
        TaskId.Guided.GivePresent => life => GivePresent(life, life.GetNpcById(task.actionPara1)),
        TaskId.Guided.ReachHearts => life => Chat(life, life.GetNpcById(task.actionPara1)),
        TaskId.Guided.TreatToMidnightSnack => TreatToMidnightSnack,
        TaskId.Guided.PlayColourReflex => life => PastimeActions.PlayColourReflex(life, new ReflexBot().Play(life.Random)),
        TaskId.Guided.SeeFilm => life => Visit(life, PlaceId.Cinema),
        TaskId.Guided.DrinkAtCafe => life => Visit(life, PlaceId.Cafe),
        TaskId.Guided.DrinkAtBar => life => Visit(life, PlaceId.Bar),
        TaskId.Guided.TrainAtGym => life => Train(life, ServiceId.KungFuLesson),
        TaskId.Guided.EarnCertificate when task.actionPara1 == CertificateId.KungFu1 =>
            life => Train(life, ServiceId.KungFuLesson),
        TaskId.Guided.EarnCertificate when task.actionPara1 == CertificateId.Dance => life => Train(life, ServiceId.DanceLesson),
        TaskId.Guided.PlayBirdGame => PlayBirdGame,
        TaskId.Guided.BuyBook => BuyBook,
        TaskId.Guided.ReadAtHome => ReadAtHome,
        TaskId.Guided.TakeCommission or TaskId.Guided.Write or TaskId.Guided.HandInManuscript => WriteAndHandIn,
        TaskId.Guided.BuyGood => life => VenueActions.Eat(life, task.actionPara1),
        TaskId.Guided.BuyKindOfGoods => life => Buy(life, CheapestGood(life, task.actionPara1)),
        TaskId.Guided.BuyStallGoods => BuyStallGoods,
        TaskId.Guided.BuyShares => BuyShares,
        TaskId.Guided.PushBoxes => PushBoxes,
        TaskId.Guided.WinMatch3 => PastimeActions.PlayMatch3,
        TaskId.Guided.Box => PastimeActions.Box,
        TaskId.Guided.Call when task.actionPara1 == CallRules.AnyMother => CallMother,
        TaskId.Guided.LookAtHomes => life => At(life, PlaceId.EstateAgent, life.Homes.LookAtHomes),
        _ => null,
    };

    /// <summary>
    /// Returns false only if the trip fails. Whatever the action itself returns or refuses is lost
    /// here.
    /// </summary>
    static bool At(DataManager life, int place, Action act)
    {
        if (!TripActions.TryGoTo(life, place)) return false;
        act();
        return true;
    }

    /// <summary>
    /// With a price of 100 the player needs at least 700.
    /// </summary>
    static bool CanSpend(DataManager life, long price) => life.PlayerData.money >= price + CashReserve;

    /// <summary>
    /// The first contact who hasn't been met and has this action open, or null, which Meet turns
    /// into false.
    /// </summary>
    static Npc? FreeFriend(DataManager life, ActionName action = ActionName.Hello) => life.PlayerData.npcs.Find(npc =>
        !npc.Interacted && life.NpcActions.OffersOf(npc).Any(offer => offer.Action == action && offer.State == OfferState.Open));

    /// <summary>
    /// The friend is checked before the ride, so a missing or already met one costs no trip.
    /// </summary>
    static bool Meet(DataManager life, Npc? npc, Action<Npc> act) =>
        npc is { Interacted: false } && At(life, PlaceId.Cafe, () => act(npc));

    /// <summary>
    /// Without a chat to continue, this call only greets, and chatting is left to a later one.
    /// </summary>
    static bool Chat(DataManager life, Npc? npc) => Meet(life, npc, friend =>
    {
        if (life.Chats.ChatOf(friend) == null) life.NpcActions.Hello(friend);
        else FriendActions.Chat(life, friend, knowsTastes: true);
    });

    /// <summary>
    /// Greets instead if the friend has no gift action yet. The present is the cheapest one, since
    /// the task counts and not the liking.
    /// </summary>
    static bool GivePresent(DataManager life, Npc? npc) => Meet(life, npc, friend =>
    {
        if (life.NpcActions.GetNpcAcitve(friend, ActionName.GiveGift) == null) life.NpcActions.Hello(friend);
        else FriendActions.Give(life, friend, CheapestGood(life, GoodsKind.Present));
    });

    static bool PlayWithFriend(DataManager life) => Meet(life, FreeFriend(life, ActionName.Game), friend =>
    {
        // A friend who declines ends the deed here, but it still returns true because the ride was
        // made.
        if (!life.FriendGames.Game(friend).Agrees || life.FriendGames.RefusalOfStart(friend) != null) return;
        // Plays the same hand each round, so the other side alone decides how the match goes.
        var match = life.FriendGames.GameStart(friend);
        while (!match.IsOver) life.FriendGames.Play(match, Enum.GetValues<RpsHand>()[0]);
    });

    /// <summary>
    /// The snack is checked before a friend is sought, and the invitation can still be refused on
    /// the spot.
    /// </summary>
    static bool TreatToMidnightSnack(DataManager life) => life.Outings.RefusalOf(OutingKindId.MidnightSnack) == null
        && Meet(life, FreeFriend(life, ActionName.Treat), friend =>
        {
            if (life.Outings.Treat(friend).Refusal == null) life.Outings.Choose(friend, OutingKindId.MidnightSnack);
        });

    /// <summary>
    /// Takes the cheapest service, so the place must offer at least one.
    /// </summary>
    static bool Visit(DataManager life, int place) => Serve(life, life.Services.At(place).MinBy(row => row.servicePrice)!);

    /// <summary>
    /// Collects a certificate as soon as a lesson has made one due. The lesson counts as done with
    /// or without it.
    /// </summary>
    static bool Train(DataManager life, int serviceId)
    {
        if (!Serve(life, life.GameData.AllServices.Find(serviceId)!)) return false;
        if (life.Gym.CertificateToCollect is { } certificate) life.Gym.CollectCertificate(certificate);
        return true;
    }

    /// <summary>
    /// The row's serviceType doubles as the id of the place to ride to.
    /// </summary>
    static bool Serve(DataManager life, Services row) =>
        VenueActions.CanServe(life, row) && At(life, row.serviceType, () => VenueActions.Serve(life, row));

    static bool ReadInLibrary(DataManager life)
    {
        var book = life.Reading.LibraryBooks.Last();
        return StudyActions.CanRead(life, book) && At(life, PlaceId.Library, () => life.Reading.ReadInLibrary(book));
    }

    /// <summary>
    /// Needs no ride. Only the first owned book is tried, so a refusal of that one ends the deed.
    /// </summary>
    static bool ReadAtHome(DataManager life)
    {
        if (life.Bookshelf.OwnedBooks.FirstOrDefault() is not { } book || life.HomeReading.RefusalOf(book) != null) return false;
        life.HomeReading.Read(book);
        return true;
    }

    static bool WriteAndHandIn(DataManager life)
    {
        // Writes only while there is nothing to hand in.
        var hasWritten = life.Manuscripts.RefusalOfHandIn() != null && WritingActions.Write(life, units: 2, TileBot.Casual) != null;
        // Asked after writing, because the new pages may have made a manuscript ready.
        var needsEditor = life.Manuscripts.RefusalOfHandIn() == null || life.Manuscripts.RefusalOfCommission() == null;
        // The visit stands first so that it is tried even after writing. Writing alone still
        // counts as success if the ride fails.
        return (needsEditor && At(life, PlaceId.Library, () => WritingActions.VisitEditor(life))) || hasWritten;
    }

    static bool CallMother(DataManager life)
    {
        // Without a phone, this call buys one and the call to the mother waits for the next.
        if (!life.checkPhone()) return Buy(life, life.GetGoodsDataById(GoodsId.BrickPhone)!);
        var mother = life.GetNpcById(life.PlayerData.mode == Mode.富人 ? ContactId.Mother : ContactId.Mum)!;
        return life.Calls.Call(mother) != null;
    }

    /// <summary>
    /// Goods with a price of 0 are left out. The kind must have at least one priced good.
    /// </summary>
    static Shop CheapestGood(DataManager life, int kind) =>
        life.GameData.AllGoods.Where(good => good.shopType == kind && good.shopPrice > 0).MinBy(good => good.shopPrice)!;

    static bool Buy(DataManager life, Shop good) =>
        life.Purchases.RefusalOf(good) == null && At(life, PlaceId.Shop, () => life.Purchases.Buy(good));

    static bool BuyBook(DataManager life) =>
        life.Bookshelf.BooksForSale.FirstOrDefault() is { } book && At(life, PlaceId.Shop, () => life.Bookshelf.Buy(book));

    static bool PlayLottery(DataManager life) =>
        CanSpend(life, life.Lottery.TicketGood.shopPrice) && At(life, PlaceId.Shop, () => PastimeActions.PlayLottery(life));

    /// <summary>
    /// A price of 0 asks only for the reserve. The limit is the whole inventory, which Restock cuts
    /// to the free space.
    /// </summary>
    static bool BuyStallGoods(DataManager life) =>
        life.StallStock.IsUnlocked && CanSpend(life, 0) && StallActions.Restock(life, life.getInventoryMax());

    static bool BuyShares(DataManager life)
    {
        // The account and about as much again, so that a block can be bought.
        if (!life.PlayerData.stockAccount && !CanSpend(life, 2 * StockRules.AccountPrice)) return false;
        // The account and the market are opened before a price is read or a block bought.
        return At(life, PlaceId.OfficeTower, () =>
        {
            life.Stocks.StockOpen();
            life.Stocks.OpenMarket();
            var stockId = life.PlayerData.ListedStocks.MinBy(stock => stock.PriceRealTime)!.id;
            // Sells the block at once, so the deed leaves no new holding, and only if the purchase
            // went through.
            if (life.Stocks.BuyLogic(stockId, blocks: 1)) life.Stocks.SellLogic(stockId, blocks: 1);
        });
    }

    static bool Browse(DataManager life) => life.Browsing.RefusalOf(ComputerPlace.NetCafe) == null
        && At(life, PlaceId.NetCafe, () => life.Browsing.Turn(ComputerPlace.NetCafe, BrowsingKind.Web));

    /// <summary>
    /// Passes 0 to 15 chimneys, as the bound is exclusive.
    /// </summary>
    static bool PlayBirdGame(DataManager life) => PastimeActions.PlayBirdGame(life, life.Random.Next(MaxChimneys));

    /// <summary>
    /// Serves both the week task and the guided one, so the guided action is reported in either
    /// case.
    /// </summary>
    static bool PushBoxes(DataManager life) => PastimeActions.PlayPuzzle(life, LeisurePuzzle.BoxPushing, TaskId.Guided.PushBoxes);
}
