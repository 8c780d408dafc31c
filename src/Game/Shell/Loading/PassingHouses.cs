using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Loading;

/// <summary>A row of houses with its lamps, its pavement and its road, in another order each time.</summary>
sealed class PassingHouses : Passing
{
    const float Top = 190;
    const float Kerb = 722 - Top;
    const float Road = 758 - Top;
    const float Lawn = 912 - Top;
    const float HouseSize = 1.5f;
    const float Apart = 450;
    const float LampSize = 2.3f;
    const float Dash = 70;
    const float DashGap = 50;

    /// <summary>The grass from spring to winter.</summary>
    static readonly uint[] Grass = [0x7dbb7c, 0x6fae84, 0xa9ad62, 0xe6eefc];

    readonly Light light;
    readonly Season season;

    public PassingHouses(GameData data, Light light, Season season, Random dice, float width)
        : base(1, Top, width, Stage.Height - Top)
    {
        this.light = light;
        this.season = season;
        var spots = Spot.All.ToArray();
        dice.Shuffle(spots);
        for (var i = 0; i * Apart < width + Apart; i++)
        {
            var left = i * Apart - 80;
            Add(new Facade(spots[i], data, light, season, HouseSize)
                .Dock(Alignment.Start, Alignment.Start).Margin(new Padding(left, Kerb - Facade.FullHeight * HouseSize, 0, 0)));
            Add(new Scenery("city/streetlamp", light, season).Standing(left, Kerb + 12, LampSize));
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Box(0, Kerb, Width, Road - Kerb, Lit(0xdccdd8));
        canvas.Box(0, Road - 6, Width, 6, Lit(0xb9a9bf));
        canvas.GradientBox(0, Road, Width, Lawn - Road, Lit(0x4d476d), Lit(0x5f5984));
        for (var x = 0f; x < Width; x += Dash + DashGap) canvas.Box(x, Road + 34, Dash, 6, Lit(0xf6d9b0), 3);
        var grass = Lit(Grass[(int)season]);
        canvas.GradientBox(0, Lawn, Width, Height - Lawn, grass, grass.Darken(.3f));
    }

    SKColor Lit(uint color) => Art.ApplyLight(Colors.Rgb(color), light);
}
