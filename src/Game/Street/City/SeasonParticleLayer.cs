/*
 * Draws seasonal particles whose positions are computed from fixed random starting points and the
 * elapsed time, so no flake is ever updated. ApplyDaylight picks the season and hides the layer in
 * summer. Update advances the clock and asks for a redraw, and both Draw and DrawnAreas then read
 * the same moved and filtered flakes.
 */
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>Falling petals in spring, leaves in autumn and snow in winter. They are not drawn over the signs.</summary>
sealed class SeasonParticleLayer : Node, IDaylightAware
{
    const int LeafCount = 44;
    const int SnowflakeCount = 170;
    const float LeafRadius = 6;
    const int AreaWidth = 1960;
    const int AreaHeight = 1100;

    /// <summary>The vertical ranges of the two rows of building signs.</summary>
    static readonly (float From, float To)[] SignBands = [(326, 392), (696, 762)];

    readonly record struct Flake(float X, float Y, float Size, int Index);

    /// <summary>
    /// Sized for winter, the largest case; the other seasons use the first 44.
    /// </summary>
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

    IEnumerable<Flake> VisibleFlakes =>
        flakes.Take(season == Season.Winter ? SnowflakeCount : LeafCount).Select(Move).Where(flake => !IsOverSigns(flake));

    /// <summary>
    /// Must cover what Draw paints. The leaf radius is enough for snow too: at size 1 it is 6,
    /// while a snowflake's is 3.8.
    /// </summary>
    protected override IEnumerable<SKRect> DrawnAreas => VisibleFlakes.Select(flake =>
    {
        var radius = LeafRadius * flake.Size;
        return new SKRect(flake.X - radius, flake.Y - radius, flake.X + radius, flake.Y + radius);
    });

    protected override void Draw(SKCanvas canvas)
    {
        foreach (var flake in VisibleFlakes)
        {
            if (season == Season.Winter) canvas.Dot(flake.X, flake.Y, 1.6f + flake.Size * 2.2f, SKColors.White.Fade(.8f));
            else DrawLeaf(canvas, flake);
        }
    }

    /// <summary>The flake at its place after the elapsed time.</summary>
    Flake Move(Flake flake)
    {
        // Larger flakes fall faster.
        var fallSpeed = (season == Season.Winter ? 70 : 45) * flake.Size;
        // The remainder brings a flake back to the top: in winter, one of size 1 starting at Y
        // 1000 is at 1140 % 1100 - 10 = 30 after two seconds. Index shifts the sway so that flakes
        // do not swing in step.
        return flake with
        {
            X = (flake.X + MathF.Sin(time * flake.Size + flake.Index) * 30 + time * 14) % AreaWidth - 20,
            Y = (flake.Y + time * fallSpeed) % AreaHeight - 10,
        };
    }

    static bool IsOverSigns(Flake flake) => SignBands.Any(band => flake.Y > band.From && flake.Y < band.To);

    void DrawLeaf(SKCanvas canvas, Flake flake)
    {
        // Even and odd indexes alternate two autumn colours; spring uses one colour for all.
        var leafRgb = flake.Index % 2 == 0 ? 0xe08a3cu : 0xffbd5cu;
        var color = season == Season.Spring ? Colors.Rgb(0xffc4d4, .9f) : Colors.Rgb(leafRgb, .95f);
        canvas.Save();
        canvas.Translate(flake.X, flake.Y);
        canvas.RotateDegrees((time * flake.Size + flake.Index) * 57);
        canvas.DrawOval(0, 0, LeafRadius * flake.Size, 3.2f * flake.Size, Ink.Fill(color));
        canvas.Restore();
    }
}
