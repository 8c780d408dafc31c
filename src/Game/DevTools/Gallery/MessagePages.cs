using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>Tips, questions and rewards.</summary>
sealed class MessagePages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("closed", Closed),
        new("question", Question),
        new("news", News),
        new("no-energy", game =>
        {
            game.PlayerData.energy = 0;
            return InRoom(game, "gym", () => game.DataManager.EnergyLogic(game.Text(SharedTxt.TooTired)));
        }),
        new("no-diamonds", game =>
        {
            game.PlayerData.weeks = 1; // there is a clip
            return InRoom(game, "shop", game.GlobalTip.OfferDiamondClip);
        }),
        new("no-diamonds-no-clip", game => InRoom(game, "shop", game.GlobalTip.OfferDiamondClip)),
        new("way-home", WayHome),
        new("reward", Reward),
    ];

    static Node Closed(GameStage game) => InRoom(game, "home", () =>
    {
        var cinema = game.GameData.AllSences.Find(PlaceId.Cinema)!;
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.GlobalTip.showTips(game.Text(Txt.Saved), 60);
        game.GlobalTip.ShowBuildingTip(game.GameData.Pick(cinema.name, cinema.name_cht, cinema.name_eng), "10:00 – 23:00",
            game.Say("还有一小时才开门。爆米花已经在排队了。", "還有一小時才開門。爆米花已經在排隊了。",
                "It opens in an hour. The popcorn is already queueing."),
            TripCostChips.Create(game, cinema.id), () => { });
    });

    static Node WayHome(GameStage game)
    {
        (game.PlayerData.gameStatus, game.PlayerData.rentHome) = (FirstDayStep.Over, true);
        return InRoom(game, "street", () => MapNavigation.OfferWayHome(game, game.Text(Txt.GoHomeToBed)));
    }

    static Node Question(GameStage game) => InRoom(game, "cafe", () =>
        game.GlobalTip.ConfirmOverwrite(() => { }));

    static Node News(GameStage game) => InRoom(game, "bank", () => game.GlobalTip.ShowTipsAddEventGuide(
        game.Say("你的风筝股票落在树上了，再也没下来。", "你的風箏股票落在樹上了，再也沒下來。",
            "Your kite shares have landed in a tree. They are not coming down."), () => { }));

    static Node Reward(GameStage game) => InRoom(game, "home", () =>
        new GetRewardPanel(game).ShowPicture(showTip: true, game.Text(Txt.WholeStreetHeard), "goods/bicycle"));

    static RoomView InRoom(GameStage game, string place, Action showMessage)
    {
        var room = new RoomView(place, game, Light.Dusk, Season.Summer);
        room.After(0, showMessage);
        return room;
    }

    static class Txt
    {
        public const int WholeStreetHeard = 14006;
        public const int Saved = 15015;
        public const int GoHomeToBed = 15132;
    }
}
