using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Shell;
using LanternStreet.Game.Shell.Looks;
using SkiaSharp;

namespace LanternStreet.Game.Life.Venues;

/// <summary>What Dr Wells finds in somebody who is well: some numbers, one piece of advice, and who would pay next time.</summary>
sealed class HealthCheck : Column
{
    const int Well = 69315, Health = 81008, Pressure = 81009, Energy = 81010, Cover = 69320;
    const int GoodAsNew = 69316, Sighing = 69317, RunDown = 69318, TooMuchPressure = 69319;
    const float PictureHeight = 470, SignSize = 56, TooHigh = .6f;

    public HealthCheck(GameStage game) : base(Gap.Edge)
    {
        var (life, rules) = (game.PlayerData, game.DataManager);
        var (advice, movement) = life switch
        {
            { healthy: < 70 } => (RunDown, "sad"),
            _ when life.press > rules.MostPressure * TooHigh => (TooMuchPressure, "think"),
            { healthy: < 90 } => (Sighing, "stand"),
            _ => (GoodAsNew, "happy"),
        };
        Grow = 1;
        Add(new Posture(Player.Of(life), movement, .3f, Colors.Rgb(0x43b89a), "pulse").Tall(PictureHeight));
        Add(new Label(game.Text(Well), TextStyle.Title).Centered());
        Add(new Label(game.Text(advice), TextStyle.Lead, Role.Soft).Centered());
        Add(new Grid(3, Gap.Edge)
        {
            Bar(Health, "pulse", Colors.Rgb(0xe4586a), life.healthy, 100),
            Bar(Pressure, "pressure", Colors.Rgb(0xf08a4b), life.press, rules.MostPressure),
            Bar(Energy, "bolt", Colors.Rgb(0x43b89a), life.energy, rules.MostEnergy),
        });
        Add(new Space());
        if (life.myInsurance is not { days: > 0 } cover) return;
        var terms = game.Text(Cover).Replace("XXX", $"{cover.days}").Replace("YYY", $"{cover.pay:#,0}");
        Add(new Row(Gap.Block)
        {
            new Tile("umbrella", SignSize, Role.Info),
            new Label(terms, TextStyle.Body.Strong).Wide(),
        }.On(Surfaces.Warm, (Gap.Block, Gap.Tight)));

        StatBar Bar(int name, string icon, SKColor color, int value, int most) =>
            new(game.Text(name).Trim(), icon, color, (float)value / most, $"{value} / {most}");
    }
}
