namespace LanternStreet.Game.Finance.Bank;

/// <summary>A glass jar whose level of coins shows the size of the savings.</summary>
sealed class CoinJarView : Element
{
    const float NeckHeight = 64;
    const float Radius = 74;
    const float CoinSize = 50;
    const float ColumnWidth = 34;
    const float RowHeight = 27;
    const float FillSeconds = .7f;
    const double CoinsWhenEmpty = 20;
    const double CoinsWhenFull = 1_000_000;
    const double MinLevel = .06;

    static readonly SKColor CoinColor = Colors.Rgb(0xf5b02e);
    static readonly SKColor GlassColor = Colors.Rgb(0x7fc4d6);
    static readonly SKColor LidColor = Colors.Rgb(0xc98a5e);

    /// <summary>How full the jar is, from 0 to 1. Negative until the first amount is shown.</summary>
    float level = -1;

    public CoinJarView(float width, float height)
    {
        FixedWidth = width;
        FixedHeight = height;
        BitmapCacheMargin = Gap.Edge;
    }

    /// <summary>Moves the level to an amount. The first amount is shown without an animation.</summary>
    public void Show(long coins)
    {
        var from = level;
        var to = LevelOf(coins);
        if (from == to) return;
        StopMotions(nameof(Show));
        if (from < 0 || !OnStage) SetLevel(to);
        else Animate(FillSeconds, progress => SetLevel(float.Lerp(from, to, progress)), Ease.OutCubic).Named(nameof(Show));
    }

    // The scale is logarithmic, so that a hundred coins are visible and a million still fit.
    static float LevelOf(long coins)
    {
        if (coins < 1) return 0;
        var share = Math.Log(coins / CoinsWhenEmpty) / Math.Log(CoinsWhenFull / CoinsWhenEmpty);
        return (float)Math.Clamp(share, MinLevel, 1);
    }

    void SetLevel(float newLevel)
    {
        level = newLevel;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var body = new SKRect(0, NeckHeight, Width, Height);
        var neckInset = Width * .17f;
        canvas.Shadow(14, Height - 40, Width - 28, 40, 20, 12, .3f, 8);
        canvas.GradientBox(body.Left, body.Top, body.Width, body.Height, GlassColor.Fade(.2f), GlassColor.Fade(.42f), Radius);
        canvas.Box(neckInset, 34, Width - 2 * neckInset, NeckHeight, GlassColor.Fade(.3f), 18);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(SKRect.Inflate(body, -9, -9), Radius - 9), antialias: true);
        DrawCoins(canvas, body);
        canvas.Restore();
        canvas.Frame(4, NeckHeight + 4, Width - 8, body.Height - 8, SKColors.White.Fade(.75f), Radius - 4, 7);
        canvas.Frame(1, NeckHeight + 1, Width - 2, body.Height - 2, GlassColor.Darken(.1f).Fade(.6f), Radius - 1, 2.5f);
        canvas.Line(34, NeckHeight + Radius, 34, Height - Radius * 1.3f, SKColors.White.Fade(.7f), 13);
        canvas.Line(54, NeckHeight + Radius, 54, NeckHeight + Radius * 1.6f, SKColors.White.Fade(.5f), 7);
        canvas.GradientBox(neckInset - 12, 0, Width - 2 * neckInset + 24, 46, LidColor.Lighten(.25f), LidColor, 16);
        canvas.Box(neckInset, 8, Width - 2 * neckInset, 6, SKColors.White.Fade(.35f), 3);
    }

    void DrawCoins(SKCanvas canvas, SKRect body)
    {
        var top = body.Bottom - level * (body.Height - Radius / 2);
        for (var row = 0; body.Bottom - row * RowHeight > top && level > 0; row++)
        {
            var shift = row % 2 * ColumnWidth / 2;
            for (var column = 0; column * ColumnWidth < body.Width + ColumnWidth; column++)
            {
                // A fixed offset and rotation for each coin hides the grid.
                var jitter = (row * 7 + column * 13) % 9 - 4;
                var x = column * ColumnWidth + shift + jitter;
                var y = body.Bottom - RowHeight / 2 - row * RowHeight + jitter * .7f;
                canvas.Save();
                canvas.Translate(x, y);
                canvas.RotateDegrees(jitter * 14);
                ParticleShapes.Coin(canvas, CoinSize, CoinColor.Lighten((row + column) % 3 * .08f));
                canvas.Restore();
            }
        }
    }
}
