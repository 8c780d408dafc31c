using LanternStreet.Game.Finance.CashFlow;

namespace LanternStreet.Game.Life.Home;

// Sleeping and resting.
public sealed partial class HomeScene
{
    const float GetUpSeconds = .8f;

    void GoToBed()
    {
        if (room.Slot("bed") is not { } bed) return;
        var blanket = new FurniturePicture($"place/home/bed_{Player.sheet_id}", bed, room.Light, room.Season);
        playerView.LieDown(bed, blanket);
        var night = new NightAnimation(Game, new SKPoint(bed.Left + .8f * bed.Width, bed.Top));
        Game.Popups.Open(night, WakeUp, darkness: 0);
    }

    void WakeUp()
    {
        playerView.GetUp();
        ShowMorning();
    }

    /// <summary>Shows yesterday's cash flow, and a remark if the player spent more than was earned.</summary>
    void ShowMorning()
    {
        if (Player.previousDayCashFlow is not { income: 0, outlay: 0 })
            Add(new MorningReceipt(Game) { Name = "home.receipt" });
        if (Life.Sleep.OverspentYesterday) After(GetUpSeconds, () => playerView.Say(Game.Text(Txt.SleptBadly), 4));
    }

    internal void Rest()
    {
        if (room.Slot("chair") is not { } chair) return;
        playerView.Sit(chair, "sit");
        new RestPanel(Game) { Closed = playerView.GetUp }.Open(Game);
    }
}
