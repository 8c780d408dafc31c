using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Venues;

/// <summary>The hospital's page for a player who is not ill: the vital stats, the doctor's advice and the insurance.</summary>
sealed class HealthCheckView : Column
{
    const float IconSize = 56;
    const float HighPressureShare = .6f;
    const int LowHealth = 70;
    const int GoodHealth = 90;

    public HealthCheckView(GameStage game) : base(Gap.Edge)
    {
        var player = game.PlayerData;
        var life = game.DataManager;
        var (advice, animation) = player switch
        {
            { healthy: < LowHealth } => (Txt.RunDown, "sad"),
            _ when player.press > life.Breakdowns.MaxPressure * HighPressureShare => (Txt.TooMuchPressure, "think"),
            { healthy: < GoodHealth } => (Txt.NeedsExercise, "stand"),
            _ => (Txt.GoodAsNew, "happy"),
        };
        Grow = 1;
        var picture = new PosePicture(PlayerAppearance.Of(player), animation, .3f, Colors.Rgb(0x43b89a), "pulse");
        Add(picture.Grow());
        Add(new Label(game.Text(Txt.YouAreWell), TextStyle.Title).Centered());
        Add(new Label(game.Text(advice), TextStyle.Lead, Theme.Soft).Centered());
        Add(new Grid(3, Gap.Edge)
        {
            Bar(SharedTxt.Health, "pulse", Colors.Rgb(0xe4586a), player.healthy, DataManager.MaxHealth),
            Bar(SharedTxt.Pressure, "pressure", Colors.Rgb(0xf08a4b), player.press, life.Breakdowns.MaxPressure),
            Bar(SharedTxt.Energy, "bolt", Colors.Rgb(0x43b89a), player.energy, life.MaxEnergy),
        });
        if (player.myInsurance is not { days: > 0 } insurance) return;
        var terms = game.Text(Txt.InsuranceTerms).Replace("XXX", $"{insurance.days}").Replace("YYY", $"{insurance.pay:#,0}");
        Add(new Row(Gap.Block)
        {
            new IconTile("umbrella", IconSize, Theme.Info),
            new Label(terms, TextStyle.Body.Strong).Grow(),
        }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight)));

        StatBar Bar(int nameId, string icon, SKColor color, int value, int max) =>
            new(game.Text(nameId).Trim(), icon, color, (float)value / max, $"{value} / {max}");
    }

    static class Txt
    {
        public const int YouAreWell = 69315;
        public const int GoodAsNew = 69316;
        public const int NeedsExercise = 69317;
        public const int RunDown = 69318;
        public const int TooMuchPressure = 69319;
        public const int InsuranceTerms = 69320;
    }
}
