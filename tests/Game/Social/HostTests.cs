using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Social;

namespace LanternStreet.Tests.Social;

public class HostTests
{
    const int FirstAnswerText = 314101;
    const int BuyCardText = 314102;
    const int DeclineCardText = 314103;
    const int LibraryAnswerText = 314003;

    readonly GameStage game = TestGame.Create();

    [Theory]
    [InlineData(2000, BuyCardText, true, 1200)]
    [InlineData(2000, DeclineCardText, false, 2000)]
    [InlineData(100, DeclineCardText, false, 100)]
    public void The_coach_introduces_himself_and_sells_his_card_once(int money, int answer, bool hasCard, int left)
    {
        game.PlayerData.money = money;
        Enter(PlaceId.Gym, ContactId.Coach);

        game.PressButton(FirstAnswerText, thenWait: 2);
        Assert.Equal(money < GymRules.CardPrice, game.Root.All<Button>().Single(button => button.Text == game.Text(BuyCardText)).Disabled);
        game.PressButton(answer, thenWait: 2);
        if (answer == BuyCardText)
        {
            Assert.False(game.PlayerData.hasGymCard);
            game.PressButton(BuyCardText, thenWait: 2); // in the confirmation
        }

        Assert.Equal((hasCard, left), (game.PlayerData.hasGymCard, game.PlayerData.money));
        Assert.True(game.DataManager.getNpcHelloStatus(ContactId.Coach));

        var closeness = game.DataManager.GetNpcById(ContactId.Coach)!.close;
        game.Popups.CloseAll();
        Enter(PlaceId.Gym, ContactId.Coach);
        Assert.Equal((left, closeness), (game.PlayerData.money, game.DataManager.GetNpcById(ContactId.Coach)!.close));
        Assert.NotNull(game.Root.Find("host.Hello"));
    }

    [Fact]
    public void Clicking_through_the_greeting_in_one_place_declines_the_gym_card()
    {
        game.PlayerData.money = 2000;
        Enter(PlaceId.Gym, ContactId.Coach);
        var place = game.Root.All<Button>().Single(button => button.Text == game.Text(FirstAnswerText)).StageCenter;

        for (var line = 0; line < 2; line++)
        {
            game.Click(place);
            game.Advance(2);
        }

        Assert.True(game.DataManager.getNpcHelloStatus(ContactId.Coach));
        Assert.Equal(2000, game.PlayerData.money);
    }

    [Fact]
    public void The_introduction_goes_on_after_other_words_of_the_host()
    {
        Enter(PlaceId.Library, ContactId.Librarian);
        var host = game.Root.All<NPCActive>().Single().Host;
        host.Say("A fine choice.", seconds: 2);
        game.Advance(1);
        Assert.DoesNotContain(game.Text(LibraryAnswerText), game.Root.AllVisible<Button>().Select(button => button.Text));

        game.Advance(3);
        game.PressButton(LibraryAnswerText, thenWait: 2);

        Assert.Equal((true, 5), (game.DataManager.getNpcHelloStatus(ContactId.Librarian), game.DataManager.GetNpcById(ContactId.Librarian)!.close));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_a_test_build_offers_closeness_for_nothing(bool isTestBuild)
    {
        game.DataManager.testVersion = isTestBuild;
        var npc = MakeAcquainted(ContactId.Librarian, close: 0);
        Enter(PlaceId.Library, ContactId.Librarian);

        Assert.Equal(isTestBuild, game.Root.Find("venue.addClose") != null);
        if (isTestBuild) game.Press("venue.addClose");
        Assert.Equal(isTestBuild, npc.Level > 0);
    }

    [Fact]
    public void A_new_heart_unlocks_an_action_and_only_one_action_a_day_is_allowed()
    {
        var npc = MakeAcquainted(ContactId.Librarian, close: 19);
        game.PlayerData.propList = [new Prop { propId = GoodsId.FountainPen, propHeld = 1 }];
        var room = Enter(PlaceId.Library, ContactId.Librarian);

        game.Press("host.GiveGift"); // still locked
        Assert.False(npc.Interacted);

        room.Read();
        game.Advance(6);
        Assert.Equal(1, npc.Level);

        game.Press("host.GiveGift");
        game.Press("bag.give");
        game.Advance(1);

        Assert.Equal((1, 46, true), (npc.giftNum, npc.close, npc.Interacted));
        Assert.Empty(game.PlayerData.propList);
        game.Popups.CloseAll();
        Enter(PlaceId.Library, ContactId.Librarian);
        Assert.Null(game.Root.Find("host.GiveGift"));
    }

    [Fact]
    public void An_action_no_longer_asks_for_what_the_player_has_just_done()
    {
        MakeAcquainted(ContactId.Librarian, close: 0).Level = 4;
        var room = Enter(PlaceId.Library, ContactId.Librarian);
        var needed = game.DataManager.RomanceConditions.NameOf(RomanceCondition.Manuscript);
        Assert.True(AsksForIt());

        game.PlayerData.writingSubmissions = 1;
        room.Refresh();
        game.Advance(1);

        Assert.False(AsksForIt());

        bool AsksForIt() => game.Get("host.Flirt").All<Label>().Any(label => label.Text.Contains(needed, StringComparison.Ordinal));
    }

    [Fact]
    public void A_contact_without_actions_shows_no_cards_and_gains_no_closeness()
    {
        var shop = Enter(PlaceId.Shop, ContactId.Shopkeeper);

        shop.Read();

        Assert.Null(game.Root.Find("host.Hello"));
        Assert.Equal(0, game.DataManager.GetNpcById(ContactId.Shopkeeper)!.close);
    }

    Npc MakeAcquainted(int contactId, int close)
    {
        var npc = game.DataManager.GetNpcById(contactId)!;
        npc.sayHello = true;
        npc.close = close;
        return npc;
    }

    TestVenuePanel Enter(int placeId, int contactId)
    {
        var room = new TestVenuePanel(game, placeId, contactId);
        room.Open();
        game.Advance(2);
        return room;
    }

    sealed class TestVenuePanel(GameStage game, int placeId, int contactId) : VenuePanel(game, placeId, contactId)
    {
        public void Read() => RaiseCloseness(5, CloseSource.Reading);

        protected override IEnumerable<Element?> Fill() => [];
    }
}
