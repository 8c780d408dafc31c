namespace LanternStreet.Game.Social;

/// <summary>The row of hearts that shows a contact's closeness. The last heart may be partly filled.</summary>
sealed class HeartRow : Row
{
    /// <summary>From this number of hearts on, the contact is a friend and the full hearts get a golden rim.</summary>
    const int FriendHearts = 3;

    const float HeartSize = 50;
    const float FillSeconds = .6f;

    public static readonly SKColor EmptyColor = Colors.Rgb(0xf3dfe6);
    public static readonly SKColor FillColor = Colors.Rgb(0xf0496e);

    readonly HeartView[] hearts = [.. Enumerable.Range(0, ClosenessRules.MaxHearts).Select(_ => new HeartView())];
    float shownValue;

    public HeartRow() : base(Gap.Tiny)
    {
        CanShrink = false;
        this.WithChildren(hearts);
    }

    /// <summary>The heart that fills next.</summary>
    public Element Next => hearts[Math.Min((int)shownValue, hearts.Length - 1)];

    /// <summary>The heart that was filled last.</summary>
    public Element Newest => hearts[Math.Clamp((int)shownValue - 1, 0, hearts.Length - 1)];

    /// <summary>Shows a number of hearts at once. The fraction is the fill of the last one.</summary>
    public void Show(float value)
    {
        shownValue = value;
        for (var i = 0; i < hearts.Length; i++)
        {
            hearts[i].FillShare = Math.Clamp(value - i, 0, 1);
            hearts[i].HasRim = value >= FriendHearts && i < (int)value;
        }
    }

    /// <summary>Animates the hearts up or down to a value.</summary>
    public Motion Fill(float value)
    {
        var from = shownValue;
        StopMotions(nameof(Fill));
        return Animate(FillSeconds, progress => Show(float.Lerp(from, value, progress)), Ease.OutCubic).Named(nameof(Fill));
    }

    sealed class HeartView : Element
    {
        // Shares of the height. A small fill must show in the narrow tip, and a nearly full heart must not look full.
        const float LowestLevel = .25f;
        const float HighestPartialLevel = .7f;

        static readonly SKColor RimColor = Colors.Rgb(0xf7b63a);

        public float FillShare { get; set => SetAndRedraw(ref field, value); }
        public bool HasRim { get; set => SetAndRedraw(ref field, value); }

        protected override SKSize Measure(float width) => new(HeartSize, HeartSize);

        protected override void Draw(SKCanvas canvas)
        {
            var x = Width / 2;
            var y = Height / 2;
            if (HasRim) canvas.Icon("heart", x, y + 1, HeartSize * 1.14f, RimColor);
            canvas.Icon("heart", x, y, HeartSize, EmptyColor);
            if (FillShare <= 0) return;
            canvas.Save();
            var isFull = FillShare >= 1;
            var level = isFull ? 1 : float.Lerp(LowestLevel, HighestPartialLevel, FillShare);
            canvas.ClipRect(new SKRect(0, Height * (1 - level), Width, Height));
            canvas.Icon("heart", x, y, HeartSize, isFull ? FillColor : FillColor.Fade(.65f));
            canvas.Restore();
            if (isFull) canvas.Dot(x - HeartSize * .2f, y - HeartSize * .17f, HeartSize * .07f, SKColors.White.Fade(.7f));
        }
    }
}
