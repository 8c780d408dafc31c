namespace LanternStreet.Game.Start.Opening;

/// <summary>A paper lantern that swings from its hook, dark until somebody lights it.</summary>
sealed class PaperLantern : Node
{
    const float Sways = 2.2f;
    const float SwaySeconds = 3.4f;

    /// <summary>A flame catches, falters once, and stands.</summary>
    static readonly Func<float, float> Catch = Ease.Curve(0, .9f, .45f, 1.1f, 1);

    /// <summary>What the paper lets through without a flame behind it.</summary>
    static readonly SKColorFilter Unlit = SKColorFilter.CreateLighting(Colors.Rgb(0x6f5f8f), SKColors.Black);

    readonly float late;
    readonly Face lit;

    /// <param name="hook">Where it hangs.</param>
    /// <param name="sign">Draws what stands on the paper, around 0, 0, in the player's language.</param>
    /// <param name="late">How many seconds after the others the wind reaches it.</param>
    public PaperLantern(SKPoint hook, Action<SKCanvas, Language> sign, float late = 0)
    {
        this.late = late;
        var box = Art.Get("city/lantern", Light.Dusk).ViewBox;
        X = hook.X + box.Left;
        Y = hook.Y + box.Top;
        Width = box.Width;
        Height = box.Height;
        // It swings about the point where it hangs.
        Pivot = new SKPoint(-box.Left / box.Width, -box.Top / box.Height);
        Add(new Face(sign, Unlit));
        lit = AddChild(new Face(sign, null) { Opacity = 0 });
    }

    public bool IsLit { get; private set; }

    /// <summary>Lights it, or lets the flame flare up if it burns already.</summary>
    public void Kindle()
    {
        var from = IsLit ? .6f : 0;
        IsLit = true;
        StopMotions(nameof(Kindle));
        lit.Animate(.7f, at => lit.Opacity = Math.Clamp(from + (1 - from) * Catch(at), 0, 1), Ease.Linear).Named(nameof(Kindle));
        Pop(.1f, .5f);
    }

    protected override void OnEnterStage() =>
        Animate(SwaySeconds, at => Rotation = Sways * (2 * at - 1), Ease.InOutSine).Repeat().Yoyo().Delay(late);

    /// <summary>The whole lantern, as it looks with or without a flame.</summary>
    sealed class Face : Node
    {
        readonly Artwork lantern = Art.Get("city/lantern", Light.Dusk);
        readonly Action<SKCanvas, Language> sign;
        readonly SKColorFilter? filter;

        public Face(Action<SKCanvas, Language> sign, SKColorFilter? filter)
        {
            this.sign = sign;
            this.filter = filter;
            Width = lantern.ViewBox.Width;
            Height = lantern.ViewBox.Height;
            BitmapCacheMargin = 0;
        }

        protected override void Draw(SKCanvas canvas)
        {
            using var paint = new SKPaint { ColorFilter = filter };
            canvas.SaveLayer(paint);
            canvas.Translate(-lantern.ViewBox.Left, -lantern.ViewBox.Top);
            canvas.DrawPicture(lantern.Picture);
            var paper = lantern.Slot("sign");
            canvas.Translate(paper.MidX, paper.MidY);
            sign(canvas, Stage.Language);
            canvas.Restore();
        }
    }
}
