namespace LanternStreet.Game.Finance.Bank;

/// <summary>A glass jar in which one sees how much there is. It is never quite empty of room.</summary>
sealed class Jar : Element
{
    const float Neck = 64;
    const float Round = 74;
    const float CoinSize = 50;
    const float Step = 34;
    const float Storey = 27;
    const float TimeToFill = .7f;
    const double Few = 20;
    const double Full = 1_000_000;

    static readonly SKColor Gold = Colors.Rgb(0xf5b02e);
    static readonly SKColor Glass = Colors.Rgb(0x7fc4d6);
    static readonly SKColor Cork = Colors.Rgb(0xc98a5e);

    float level = -1;

    public Jar(float width, float height)
    {
        FixedWidth = width;
        FixedHeight = height;
        BitmapCacheMargin = Gap.Edge;
    }

    /// <summary>Fills up, or empties, to what there is now.</summary>
    public void Show(long coins)
    {
        var from = level;
        var to = LevelOf(coins);
        if (from == to) return;
        StopMotions(nameof(Show));
        if (from < 0 || !OnStage) Fill(to);
        else Animate(TimeToFill, at => Fill(float.Lerp(from, to, at)), Ease.OutCubic).Named(nameof(Show));
    }

    // Ten times as much is one step more: a first hundred is seen, and a million has room.
    static float LevelOf(long coins) => coins < 1 ? 0 : (float)Math.Clamp(Math.Log(coins / Few) / Math.Log(Full / Few), .06, 1);

    void Fill(float to)
    {
        level = to;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var body = new SKRect(0, Neck, Width, Height);
        var lid = Width * .17f;
        canvas.Shadow(14, Height - 40, Width - 28, 40, 20, 12, .3f, 8);
        canvas.GradientBox(body.Left, body.Top, body.Width, body.Height, Glass.Fade(.2f), Glass.Fade(.42f), Round);
        canvas.Box(lid, 34, Width - 2 * lid, Neck, Glass.Fade(.3f), 18);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(SKRect.Inflate(body, -9, -9), Round - 9), antialias: true);
        DrawCoins(canvas, body);
        canvas.Restore();
        canvas.Frame(4, Neck + 4, Width - 8, body.Height - 8, SKColors.White.Fade(.75f), Round - 4, 7);
        canvas.Frame(1, Neck + 1, Width - 2, body.Height - 2, Glass.Darken(.1f).Fade(.6f), Round - 1, 2.5f);
        canvas.Line(34, Neck + Round, 34, Height - Round * 1.3f, SKColors.White.Fade(.7f), 13);
        canvas.Line(54, Neck + Round, 54, Neck + Round * 1.6f, SKColors.White.Fade(.5f), 7);
        canvas.GradientBox(lid - 12, 0, Width - 2 * lid + 24, 46, Cork.Lighten(.25f), Cork, 16);
        canvas.Box(lid, 8, Width - 2 * lid, 6, SKColors.White.Fade(.35f), 3);
    }

    void DrawCoins(SKCanvas canvas, SKRect body)
    {
        var top = body.Bottom - level * (body.Height - Round / 2);
        for (var row = 0; body.Bottom - row * Storey > top && level > 0; row++)
        {
            var shift = row % 2 * Step / 2;
            for (var column = 0; column * Step < body.Width + Step; column++)
            {
                // No coin lies exactly where its neighbours would have it.
                var jitter = (row * 7 + column * 13) % 9 - 4;
                canvas.Save();
                canvas.Translate(column * Step + shift + jitter, body.Bottom - Storey / 2 - row * Storey + jitter * .7f);
                canvas.RotateDegrees(jitter * 14);
                ParticleShapes.Coin(canvas, CoinSize, Gold.Lighten((row + column) % 3 * .08f));
                canvas.Restore();
            }
        }
    }
}
