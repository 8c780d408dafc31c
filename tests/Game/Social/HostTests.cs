using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Tests.Social;

public class HostTests
{
    const int Library = 5;
    const int Gym = 10;
    const int Shop = 6;
    const int Paige = 27;
    const int Coach = 26;
    const int Keeper = 23;
    const int Pen = 52;

    readonly GameStage game = TestGame.Create();

    [Theory]
    [InlineData(2000, 314102, true, 1200)]
    [InlineData(2000, 314103, false, 2000)]
    [InlineData(100, 314102, false, 100)] // the question stays, and the other answer helps
    public void The_coach_introduces_himself_and_sells_his_card_once(int money, int answer, bool hasCard, int left)
    {
        game.PlayerData.money = money;
        Enter(Gym, Coach);

        foreach (var text in new[] { 314101, answer }) game.PressButton(text, thenWait: 2);
        if (!hasCard && answer == 314102) game.PressButton(314103, thenWait: 2);

        Assert.Equal((hasCard, left), (game.PlayerData.hasGymCard, game.PlayerData.money));
        Assert.True(game.DataManager.getNpcHelloStatus(Coach));

        var closeness = game.DataManager.GetNpcById(Coach)!.close;
        game.Popups.CloseAll();
        Enter(Gym, Coach);
        Assert.Equal((left, closeness), (game.PlayerData.money, game.DataManager.GetNpcById(Coach)!.close));
        Assert.NotNull(game.Root.Find("host.Hello"));
    }

    [Fact]
    public void A_new_heart_allows_more_and_a_day_holds_one_deed()
    {
        var npc = Meet(Paige, close: 19);
        game.PlayerData.propList = [new Prop { propId = Pen, propHeld = 1 }];
        var room = Enter(Library, Paige);

        game.Press("host.GiveGift"); // too early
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
        Enter(Library, Paige);
        Assert.Null(game.Root.Find("host.GiveGift"));
    }

    [Fact]
    public void Who_only_works_here_is_left_in_peace()
    {
        var shop = Enter(Shop, Keeper);

        shop.Read();

        Assert.Null(game.Root.Find("host.Hello"));
        Assert.Equal(0, game.DataManager.GetNpcById(Keeper)!.close);
    }

    Npc Meet(int host, int close)
    {
        var npc = game.DataManager.GetNpcById(host)!;
        npc.sayHello = true;
        npc.close = close;
        return npc;
    }

    Room Enter(int place, int host)
    {
        var room = new Room(game, place, host);
        room.Open();
        game.Advance(2);
        return room;
    }

    sealed class Room(GameStage game, int place, int host) : VenuePanel(game, place, host)
    {
        public void Read() => RaiseCloseness(5, CloseSource.Reading);

        protected override IEnumerable<Element?> Fill() => [];
    }
}
