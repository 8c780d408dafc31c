using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Venues;

/// <summary>What Dr Wells finds in somebody who is well: some numbers, one piece of advice, and who would pay next time.</summary>
sealed class HealthCheck : Column
{
    const int Well = 69315;
    const int Health = 81008;
    const int Pressure = 81009;
    const int Energy = 81010;
    const int Cover = 69320;
    const int GoodAsNew = 69316;
    const int Sighing = 69317;
    const int RunDown = 69318;
    const int TooMuchPressure = 69319;
    const float PictureHeight = 470;
    const float SignSize = 56;
    const float TooHigh = .6f;

    public HealthCheck(GameStage game) : base(Gap.Edge)
    {
        var life = game.PlayerData;
        var rules = game.DataManager;
        var (advice, movement) = life switch
        {
            { healthy: < 70 } => (RunDown, "sad"),
            _ when life.press > rules.Breakdowns.MaxPressure * TooHigh => (TooMuchPressure, "think"),
            { healthy: < 90 } => (Sighing, "stand"),
            _ => (GoodAsNew, "happy"),
        };
        Grow = 1;
        Add(new Posture(PlayerAppearance.Of(life), movement, .3f, Colors.Rgb(0x43b89a), "pulse").FixedHeight(PictureHeight));
        Add(new Label(game.Text(Well), TextStyle.Title).Centered());
        Add(new Label(game.Text(advice), TextStyle.Lead, Theme.Soft).Centered());
        Add(new Grid(3, Gap.Edge)
        {
            Bar(Health, "pulse", Colors.Rgb(0xe4586a), life.healthy, 100),
            Bar(Pressure, "pressure", Colors.Rgb(0xf08a4b), life.press, rules.Breakdowns.MaxPressure),
            Bar(Energy, "bolt", Colors.Rgb(0x43b89a), life.energy, rules.MostEnergy),
        });
        Add(new Space());
        if (life.myInsurance is not { days: > 0 } cover) return;
        var terms = game.Text(Cover).Replace("XXX", $"{cover.days}").Replace("YYY", $"{cover.pay:#,0}");
        Add(new Row(Gap.Block)
        {
            new IconTile("umbrella", SignSize, Theme.Info),
            new Label(terms, TextStyle.Body.Strong).Grow(),
        }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight)));

        StatBar Bar(int name, string icon, SKColor color, int value, int most) =>
            new(game.Text(name).Trim(), icon, color, (float)value / most, $"{value} / {most}");
    }
}
