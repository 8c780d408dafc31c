using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>Falling petals in spring, leaves in autumn and snow in winter. They are not drawn over the signs.</summary>
sealed class SeasonParticleLayer : Node, IDaylightAware
{
    const int LeafCount = 44;
    const int SnowflakeCount = 170;
    const int AreaWidth = 1960;
    const int AreaHeight = 1100;

    /// <summary>The vertical ranges of the two rows of building signs.</summary>
    static readonly (float From, float To)[] SignBands = [(326, 392), (696, 762)];

    readonly record struct Flake(float X, float Y, float Size, int Index);

    readonly Flake[] flakes = new Flake[SnowflakeCount];
    Season season;
    float time;

    public SeasonParticleLayer(Random random)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        for (var i = 0; i < flakes.Length; i++)
            flakes[i] = new Flake(random.Next(AreaWidth), random.Next(AreaHeight), .6f + random.NextSingle() * .8f, i);
    }

    public void ApplyDaylight(Light light, Season season)
    {
        this.season = season;
        Visible = season != Season.Summer;
    }

    protected override void Update(float seconds)
    {
        time += seconds;
        if (Visible) Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        foreach (var flake in season == Season.Winter ? flakes : flakes[..LeafCount])
        {
            var fallSpeed = (season == Season.Winter ? 70 : 45) * flake.Size;
            var x = (flake.X + MathF.Sin(time * flake.Size + flake.Index) * 30 + time * 14) % AreaWidth - 20;
            var y = (flake.Y + time * fallSpeed) % AreaHeight - 10;
            if (SignBands.Any(band => y > band.From && y < band.To)) continue;
            if (season == Season.Winter) canvas.Dot(x, y, 1.6f + flake.Size * 2.2f, SKColors.White.Fade(.8f));
            else DrawLeaf(canvas, x, y, flake);
        }
    }

    void DrawLeaf(SKCanvas canvas, float x, float y, Flake flake)
    {
        var leafRgb = flake.Index % 2 == 0 ? 0xe08a3cu : 0xffbd5cu;
        var color = season == Season.Spring ? Colors.Rgb(0xffc4d4, .9f) : Colors.Rgb(leafRgb, .95f);
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees((time * flake.Size + flake.Index) * 57);
        canvas.DrawOval(0, 0, 6 * flake.Size, 3.2f * flake.Size, Ink.Fill(color));
        canvas.Restore();
    }
}
