using LanternStreet.Game.Life.Travel;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The travel club, the four destinations and their cards.</summary>
sealed class TravelPages : IGalleryPageSet
{
    // Rows of the table CommonEvent.
    const int Angler = 45101;
    const int TeaLady = 45201;
    const int TeaIsReady = 45203;
    const int Ducks = 45301;
    const int Panda = 45401;
    const int Goat = 45011;
    const int SnowLanterns = 45641;

    const int Summer = 2;
    const int Autumn = 3;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("travel", game => Club(game, Autumn, money: 4000)),
        new("travel-summer", game => Club(game, Summer, money: 9000)),
        new("travel-wide-figures", game => Club(game, Autumn, money: 8_888_888, energy: 100)),
        new("travel-ticket", game => Club(game, Autumn, money: 4000, asksFor: TravelId.MirrorLake, hasTicket: true)),
        new("travel-losses", Losses),
        new("travel-boxing", game =>
        {
            var street = Club(game, Autumn, money: 4000);
            ((TravelClubPanel)game.Popups.Top!).boxingLogic();
            return street;
        }),
        new("travel-lake", game => Trip(game, TravelId.MirrorLake, day: 1)),
        new("travel-bamboo", game => Trip(game, TravelId.BambooSea, day: 1)),
        new("travel-bamboo-night", game => Trip(game, TravelId.BambooSea, day: 3)),
        new("travel-island", game => Trip(game, TravelId.MistIsland, day: 1)),
        new("travel-springs", game => Trip(game, TravelId.SnowSprings, day: 2)),
        new("travel-train", game => Trip(game, TravelId.CloudLine, day: 3)),
        new("travel-train-night", game => Trip(game, TravelId.CloudLine, day: 4)),
        new("travel-card-dealt", game => Trip(game, TravelId.MistIsland, day: 2, Angler, turnsCard: false)),
        new("travel-card-ducks", game => Trip(game, TravelId.MirrorLake, day: 2, Ducks)),
        new("travel-card-panda", game => Trip(game, TravelId.BambooSea, day: 2, Panda)),
        new("travel-card-angler", game => Trip(game, TravelId.MistIsland, day: 3, Angler)),
        new("travel-card-luck", game => Trip(game, TravelId.SnowSprings, day: 3, Goat)),
        new("travel-card-reward", game => Trip(game, TravelId.SnowSprings, day: 4, TeaLady, TeaIsReady)),
        new("travel-card-lanterns", game => Trip(game, TravelId.SnowSprings, day: 3, SnowLanterns)),
        new("travel-draw", game => Trip(game, TravelId.SnowSprings, day: 3, SnowLanterns, turnsCard: false),
            game => new RotaryGame(game, DestinationStyle.Of(TravelId.SnowSprings)) { endAction = () => { } }),
        new("travel-card-pictures", CardPictures),
    ];

    static Node CardPictures(GameStage game)
    {
        const int Columns = 8;
        const float Size = 210;
        var pictures = game.GameData.AllCommonEvents
            .Where(row => row.picture != "")
            .Select(row => new Picture($"travel/{row.picture}", Size, Size) { Light = Light.Noon, CropsToFill = false });
        var grid = new Grid(Columns, Gap.Tight).WithChildren(pictures).WithSurface(Surfaces.CardOf(Theme.Line), Gap.Block);
        var page = new Node { Width = Stage.Width, Height = Stage.Height };
        page.Add(grid.Dock(Alignment.Center, Alignment.Center));
        return page;
    }

    static MapScene Club(GameStage game, int month, int money, int asksFor = 0, bool hasTicket = false, int energy = 90)
    {
        var street = Street(game, month, money);
        game.PlayerData.energy = energy;
        game.PlayerData.myWeekTasks.Add(new MyWeekTask { id = TaskId.Week.TravelToSprings, maxValue = 1 });
        if (hasTicket) game.DataManager.AddProp2(GoodsId.TravelTicket, 1);
        var club = new TravelClubPanel(game);
        club.Open();
        if (asksFor != 0) club.ClickService(game.GameData.AllTravels.Find(asksFor)!);
        return street;
    }

    static MapScene Losses(GameStage game)
    {
        var player = game.PlayerData;
        player.pet_dog = new MyPet { id = GoodsId.DumplingTheDog, type = GoodsKind.Dog, hp = 3, status = PetStatus.Hungry };
        player.bankLoanTurn = 3;
        return Club(game, Autumn, money: 9000, asksFor: TravelId.SnowSprings);
    }

    static MapScene Trip(GameStage game, int travelId, int day, int cardId = 0, int eventId = 0, bool turnsCard = true)
    {
        var street = Street(game, Autumn, money: 2400);
        game.PlayerData.journey = new Journey
        {
            travelId = travelId,
            days = day,
            dealtCards = [cardId],
            eventId = eventId == 0 ? cardId : eventId,
        };
        var view = new Traveling(game, new StatChange(Health: 3, Pressure: -26, Energy: 4)).Open();
        if (cardId != 0 && turnsCard) view.GoOn();
        return street;
    }

    static MapScene Street(GameStage game, int month, int money)
    {
        var player = game.PlayerData;
        player.month = month;
        player.hour = 10;
        player.money = money;
        player.healthy = 84;
        player.press = 30;
        game.DataManager.changNpcSayHello(ContactId.TravelGuide);
        return new MapScene(game);
    }
}
