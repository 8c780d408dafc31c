namespace LanternStreet.Game.Social;

/// <summary>The hearts that somebody has given, and the one that is filling like a glass.</summary>
sealed class HeartRow : Row
{
    const int Golden = 3; // From here on they are friends.
    const float HeartSize = 50;
    const float TimeToFill = .6f;

    readonly Heart[] hearts = [.. Enumerable.Range(0, ClosenessRules.MaxHearts).Select(_ => new Heart())];
    float shown;

    public HeartRow() : base(Gap.Tiny)
    {
        CanShrink = false;
        this.WithChildren(hearts);
    }

    /// <summary>The heart that fills next.</summary>
    public Element Next => hearts[Math.Min((int)shown, hearts.Length - 1)];

    /// <summary>The one that was filled last.</summary>
    public Element Newest => hearts[Math.Clamp((int)shown - 1, 0, hearts.Length - 1)];

    /// <summary>Shows so many hearts, the last one as full as it is.</summary>
    public void Show(float value)
    {
        shown = value;
        for (var i = 0; i < hearts.Length; i++)
        {
            hearts[i].Full = Math.Clamp(value - i, 0, 1);
            hearts[i].Shines = value >= Golden && i < (int)value;
        }
    }

    /// <summary>Fills them up to a value, or lets them run dry.</summary>
    public Motion Fill(float value)
    {
        var from = shown;
        StopMotions(nameof(Fill));
        return Animate(TimeToFill, at => Show(float.Lerp(from, value, at)), Ease.OutCubic).Named(nameof(Fill));
    }

    sealed class Heart : Element
    {
        static readonly SKColor Empty = Colors.Rgb(0xf3dfe6);
        static readonly SKColor Red = Colors.Rgb(0xf0496e);
        static readonly SKColor Rim = Colors.Rgb(0xf7b63a);

        public float Full { get; set => SetAndRedraw(ref field, value); }
        public bool Shines { get; set => SetAndRedraw(ref field, value); }

        protected override SKSize Measure(float width) => new(HeartSize, HeartSize);

        protected override void Draw(SKCanvas canvas)
        {
            var x = Width / 2;
            var y = Height / 2;
            if (Shines) canvas.Icon("heart", x, y + 1, HeartSize * 1.14f, Rim);
            canvas.Icon("heart", x, y, HeartSize, Empty);
            if (Full <= 0) return;
            canvas.Save();
            // A heart is narrow below: the first drops must be seen too.
            canvas.ClipRect(new SKRect(0, Height * (1 - MathF.Pow(Full, .6f)), Width, Height));
            canvas.Icon("heart", x, y, HeartSize, Red);
            canvas.Restore();
            canvas.Dot(x - HeartSize * .2f, y - HeartSize * .17f, HeartSize * .07f, SKColors.White.Fade(.7f * Full));
        }
    }
}
