using LanternStreet.Game.Shell.Tips;

namespace LanternStreet.Tests.Life.Days;

/// <summary>Performs the activities by pressing what the screens show.</summary>
sealed class ScreenActivities(GameStage game) : IDayActivities
{
    const double SecondsToReadCard = 4;

    public void Work()
    {
        game.Press("hud.work");
        game.WaitUntil(() => game.Popups.Top != null);
        if (game.Popups.Top is ConfirmDialog) game.PressButton(GlobalTip.Txt.Wait);
        game.Press("work.start");
        game.Press("work.card", SecondsToReadCard);
        while (game.Root.Find("work.answer.0") != null) game.Press("work.answer.0", SecondsToReadCard);
        game.Press("payslip.next");
    }

    public void Train(int service)
    {
        Enter(PlaceId.Gym);
        game.Press($"service.{service}");
        game.Press("moment.end");
        game.Press("leave");
    }

    public void Read(int hours)
    {
        Enter(PlaceId.Library);
        game.Press("reading.read");
        for (; hours > 1; hours--) game.Press("reading.on");
        game.Press("reading.leave");
        game.Press("leave");
    }

    public void Shop()
    {
        Enter(PlaceId.Shop);
        game.Press("shop.buy");
        game.Press("shop.use");
        game.Press("leave");
    }

    public void Sleep()
    {
        game.Press("hud.home");
        game.Press("home.bed");
        game.WaitUntil(() => game.PlayerData.hour == 7 && game.Popups.Top == null);
    }

    /// <summary>Enters a building, turning the page of the street if necessary.</summary>
    void Enter(int building)
    {
        var door = $"map.{building}";
        game.WaitUntil(() => game.Root.Find(door) != null, description: door);
        if (game.Get(door).StageCenter.X > Stage.Width) game.WheelTurned(game.Get(door).StageCenter with { X = 900 }, -1);
        if (game.Get(door).StageCenter.X < 0) game.WheelTurned(game.Get(door).StageCenter with { X = 900 }, 1);
        game.Press(door);
    }
}
