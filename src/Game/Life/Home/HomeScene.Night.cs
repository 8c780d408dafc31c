using LanternStreet.Game.Finance.CashFlow;

namespace LanternStreet.Game.Life.Home;

public sealed partial class HomeScene
{
    const int HardPillow = 68606;
    const float TimeToStand = .8f;

    void GoToBed()
    {
        if (home.Slot("bed") is not { } bed) return;
        me.LieDown(bed, new Furniture($"place/home/bed_{PlayerData.sheet_id}", bed, home.Light, home.Season));
        var night = new Night(Game, new SKPoint(bed.Left + .8f * bed.Width, bed.Top));
        Game.Popups.Open(night, WakeUp, darkness: 0);
    }

    void WakeUp()
    {
        me.GetUp();
        ShowMorning();
    }

    /// <summary>Yesterday's receipt, and how it was to sleep on it.</summary>
    void ShowMorning()
    {
        if (PlayerData.previousDayCashFlow is not { income: 0, outlay: 0 })
            Add(new DayCashFlowPanel(Game) { Name = "home.receipt" });
        if (Game.DataManager.Sleep.OverspentYesterday) After(TimeToStand, () => me.Say(Game.Text(HardPillow), 4));
    }

    void SitAWhile()
    {
        if (home.Slot("chair") is not { } chair) return;
        me.Sit(new SKPoint(chair.MidX, chair.Bottom), "sit", side: 1);
        new RestPanel(Game) { Closed = me.GetUp }.Open(Game);
    }
}
