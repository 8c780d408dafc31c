namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>A triangle that shows how the ten points of a stage are shared out between its three stations.</summary>
sealed class FocusRadar : Element
{
    const float RadarWidth = 168;
    const float RadarHeight = 144;
    const float Radius = 64;
    const float IconDistance = 18;
    const float IconSize = 26;
    const float CenterShare = .64f;
    const float MoveSeconds = .25f;
    const int Rings = 3;

    static readonly SKColor GridColor = Colors.Rgb(0xdcd2e8);

    readonly FocusStyle[] styles;
    float[] shares = new float[StageSetup.Stations];
    float[] targets = new float[StageSetup.Stations];

    public FocusRadar(StageSetup setup)
    {
        styles = [.. Enumerable.Range(0, StageSetup.Stations).Select(station => FocusStyle.Of(setup.FocusAt(station)))];
        shares = targets = SharesOf(setup);
    }

    public void Show(StageSetup setup)
    {
        var newTargets = SharesOf(setup);
        if (newTargets.SequenceEqual(targets)) return;
        targets = newTargets;
        StopMotions(nameof(Show));
        var before = shares;
        Animate(MoveSeconds, progress =>
        {
            shares = [.. before.Select((share, station) => float.Lerp(share, newTargets[station], progress))];
            Redraw();
        }, Ease.OutCubic).Named(nameof(Show));
    }

    protected override SKSize Measure(float width) => new(RadarWidth, RadarHeight);

    protected override void Draw(SKCanvas canvas)
    {
        for (var ring = Rings; ring > 0; ring--)
        {
            using var grid = Triangle(_ => (float)ring / Rings);
            if (ring == Rings) canvas.DrawPath(grid, Ink.Fill(Theme.Well));
            canvas.DrawPath(grid, Ink.Stroke(GridColor, 1.5f));
        }
        using var current = Triangle(station => shares[station]);
        canvas.DrawPath(current, Ink.Fill(Theme.BrightMain.Fade(.5f)));
        canvas.DrawPath(current, Ink.Stroke(Theme.Main, 3));
        for (var station = 0; station < styles.Length; station++)
        {
            var icon = PointAt(station, 1, IconDistance);
            canvas.Icon(styles[station].Icon, icon.X, icon.Y, IconSize, styles[station].Color);
        }
    }

    static float[] SharesOf(StageSetup setup) => [.. setup.Points.Select(points => (float)points / StageSetup.TotalPoints)];

    SKPath Triangle(Func<int, float> getShare)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. styles.Select((_, station) => PointAt(station, getShare(station)))], close: true);
        return builder.Detach();
    }

    /// <summary>A point on the way from the centre to the corner of a station. The first station is at the top.</summary>
    SKPoint PointAt(int station, float share, float beyond = 0)
    {
        var (sin, cos) = MathF.SinCos(station * MathF.Tau / StageSetup.Stations - MathF.PI / 2);
        var distance = Radius * share + beyond;
        return new SKPoint(Width / 2 + cos * distance, Height * CenterShare + sin * distance);
    }
}
