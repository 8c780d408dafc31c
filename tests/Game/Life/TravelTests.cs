using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Game.Life.Travel;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Tests.Life;

/// <summary>The travel club, the trip and its cards, with the real tables.</summary>
public sealed class TravelTests : IDisposable
{
    const int TripToIsland = 25;
    const int Kite = 45331;
    const int KiteIsSinged = 45332;
    const int LotusLanterns = 45341;

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern");
    readonly GameStage game;

    DataManager Life => game.DataManager;
    PlayerData Player => game.PlayerData;

    public TravelTests()
    {
        game = TestGame.Create(slots: new SaveSlots(folder.FullName, new MemorySettings()));
        Player.gameStatus = FirstDayStep.Over;
        Player.seasonTip = int.MaxValue;
        Player.money = 20_000;
        Life.Homes.dealRent(game.GameData.AllHouses[0]);
        Life.Birth.MoveToStreet(1);
        Player.month = 3;
        Player.day = 8;
        Player.hour = 10;
        Life.changNpcSayHello(ContactId.TravelGuide);
        game.LoadScene(SceneName.Map);
    }

    public void Dispose() => folder.Delete(recursive: true);

    [Theory]
    [InlineData(TravelId.MistIsland, TripToIsland, ContactId.Angler)]
    [InlineData(TravelId.SnowSprings, TaskId.Week.TravelToSprings, ContactId.TeaLady)]
    public void A_trip_on_a_ticket_finishes_its_task_and_ends_in_the_club(int travelId, int taskId, int contactId)
    {
        Player.myWeekTasks.Add(new MyWeekTask { id = taskId, maxValue = 1 });
        Life.AddProp2(GoodsId.TravelTicket, 1);
        game.Doors.Enter(PlaceId.TravelClub);

        game.Press($"travel.{travelId}");
        game.Press("travel.ticket");
        TravelToTheEnd();

        Assert.IsType<TravelClubPanel>(game.Front());
        Assert.Equal((0, 0), (Life.TravelClub.Tickets, Player.moneyFluList.Sum(week => week.travelCost)));
        Assert.True(Life.CheckMyWeekTaskFinished(taskId) && Life.getNpcHelloStatus(contactId));
    }

    [Fact]
    public void A_trip_goes_on_from_the_automatic_save_with_the_same_card()
    {
        game.Doors.Enter(PlaceId.TravelClub);
        game.Press($"travel.{TravelId.BambooSea}");
        game.Press("travel.money");
        game.Press("travel.next");
        var before = (Player.money, Player.day, Player.energy, Life.TravelCards.Event);

        Life.initPlayerData();
        Life.LoadByJson(1);
        game.LoadingPanel.CheckToSence();
        game.WaitUntil(() => game.Front() is Traveling && !game.Curtain.IsDown);
        game.PressKey(Key.Escape);

        Assert.Equal(before, (Player.money, Player.day, Player.energy, Life.TravelCards.Event));
        Assert.Single(game.Popups.All<Traveling>());
        TravelToTheEnd();
        Assert.Equal(before.day + 1, Player.day);
    }

    [Fact]
    public void Leaving_a_hungry_pet_asks_first_and_names_it()
    {
        Player.pet_dog = new MyPet { id = GoodsId.DumplingTheDog, type = GoodsKind.Dog, hp = 2, status = PetStatus.Hungry };
        game.Doors.Enter(PlaceId.TravelClub);

        game.Press($"travel.{TravelId.MirrorLake}");

        Assert.Contains(game.Front().Texts(), text => text.Contains(Life.GetPropName(GoodsId.DumplingTheDog)));
        Assert.Null(Player.journey);
        game.Press("travel.money");
        TravelToTheEnd();
        Assert.Null(Player.pet_dog);
    }

    [Fact]
    public void The_draw_offers_a_clip_and_its_prize_survives_quitting()
    {
        (Player.Diamonds, Player.weeks) = (0, 1);
        OpenCard(LotusLanterns);
        game.Press("travel.play");

        game.Press("travel.draw");
        game.PressClipButton();
        game.WaitUntil(() => Player.Diamonds > 0, timeout: 30);
        game.Press("travel.draw");
        var prize = Life.TravelCards.Reward!;
        game.SaveProgress();
        Life.LoadByJson(1);
        game.LoadScene(SceneName.Home);
        game.Press("travel.card");

        Assert.Equal(DataManager.DiamondsForClip - TravelCardRules.DrawPrice, Player.Diamonds);
        Assert.Contains(Life.GetRewardDes(prize.id), game.Front().Texts());
    }

    [Fact]
    public void The_light_stops_on_the_prize_that_the_card_then_shows()
    {
        OpenCard(LotusLanterns);
        game.Press("travel.play");
        var ring = game.Front().All<LampRing>().Single();

        game.Press("travel.draw");
        game.PressKey(Key.Escape);
        game.WaitUntil(() => !ring.IsRunning);
        var color = ring.Cells.Single(cell => cell.IsSelected).Face.Color;
        game.WaitUntil(() => game.Front() is Traveling);

        Assert.Equal(RewardStyle.Of(Life.TravelCards.Reward!).Color, color);
        Assert.Contains(game.Text(Life.TravelCards.Event!.dialogueID), game.Front().Texts());
    }

    [Fact]
    public void A_card_goes_on_with_the_result_of_its_mini_game()
    {
        OpenCard(Kite);
        game.Press("travel.play");

        game.Press("rules.close");
        game.Front().All<MiniGameScreen>().Single().Close();
        game.Advance(1);

        Assert.Equal(KiteIsSinged, Life.TravelCards.Event?.id);
        game.Press("travel.close");
        Assert.False(Life.TravelCards.HasCard);
    }

    [Fact]
    public void Every_destination_has_six_cards_with_pictures_of_their_own()
    {
        var cardIds = game.GameData.AllTravels.SelectMany(travel => travel.randomEventID);
        var pictures = cardIds.Select(id => game.GameData.AllCommonEvents.Find(id)!.picture).Except([""]);

        Assert.Equal(6 * game.GameData.AllTravels.Count, pictures.Count());
    }

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Simplified)]
    public void Every_event_of_a_card_fits_on_it(Language language)
    {
        game.SetLanguage(language);
        var firstIds = game.GameData.AllTravels.SelectMany(travel => travel.randomEventID.Append(travel.unlockEventID));

        foreach (var eventId in firstIds.SelectMany(Chain).Distinct())
        {
            OpenCard(eventId);
            Assert.Empty(StageAudit.FindTruncatedTexts(game));
        }
    }

    IEnumerable<int> Chain(int eventId) =>
        game.GameData.AllCommonEvents.Find(eventId) is { } row ? row.nextEventID.SelectMany(Chain).Prepend(eventId) : [];

    void OpenCard(int eventId)
    {
        Player.journey = new Journey { travelId = TravelId.MirrorLake, days = 2, dealtCards = [eventId], eventId = eventId };
        game.Popups.CloseAll();
        new Traveling(game).Open();
        game.Press("travel.next");
    }

    void TravelToTheEnd()
    {
        string[] buttons = ["travel.option.0", "travel.decline", "travel.close", "travel.next"];
        game.WaitUntil(() => game.Front() is Traveling);
        while (Player.journey != null)
        {
            var shown = game.Front().AllVisible<Button>().Select(button => button.Name);
            game.Press(buttons.First(shown.Contains), thenWait: 2);
        }
    }
}
