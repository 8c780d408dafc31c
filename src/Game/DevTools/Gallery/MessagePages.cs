using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.DevTools;

/// <summary>What the game says, asks and gives.</summary>
sealed class MessagePages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("closed", Closed),
        new("question", Question),
        new("news", News),
        new("reward", Reward),
    ];

    static Node Closed(GameStage stage) => Saying(stage, "home", () =>
    {
        var cinema = stage.GameData.AllSences.Find(9)!;
        stage.GlobalTip.showTips(stage.Text(15015), 60);
        stage.GlobalTip.ShowBuildingTip(stage.GameData.Pick(cinema.name, cinema.name_cht, cinema.name_eng), "10:00 – 23:00",
            stage.Say("还有一小时才开门。爆米花已经在排队了。", "還有一小時才開門。爆米花已經在排隊了。",
                "It opens in an hour. The popcorn is already queueing."), () => { });
    });

    static Node Question(GameStage stage) => Saying(stage, "cafe", () =>
        stage.GlobalTip.ShowTipsAddEvent(stage.Text(15004), () => { }));

    static Node News(GameStage stage) => Saying(stage, "bank", () => stage.GlobalTip.ShowTipsAddEventGuide(
        stage.Say("你的风筝股票落在树上了，再也没下来。", "你的風箏股票落在樹上了，再也沒下來。",
            "Your kite shares have landed in a tree. They are not coming down."), () => { }));

    static Node Reward(GameStage stage) => Saying(stage, "home", () =>
        new GetRewardPanel(stage).ShowItem(showTip: true, stage.Text(14006), "umbrella"));

    static RoomView Saying(GameStage stage, string place, Action say)
    {
        var room = new RoomView(place, stage.GameData, Light.Dusk, Season.Summer);
        room.After(0, say);
        return room;
    }
}
