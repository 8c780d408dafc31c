namespace LanternStreet.Game.Start.Opening;

/// <summary>A swinging paper lantern. It is dark until <see cref="LightUp"/> is called.</summary>
sealed class PaperLantern : Node
{
    const float SwayDegrees = 2.2f;
    const float SwaySeconds = 3.4f;

    /// <summary>The brightness while it lights up, with one flicker.</summary>
    static readonly Func<float, float> FlickerCurve = Ease.Curve(0, .9f, .45f, 1.1f, 1);

    /// <summary>Darkens the lantern while it is not lit.</summary>
    static readonly SKColorFilter Unlit = SKColorFilter.CreateLighting(Colors.Rgb(0x6f5f8f), SKColors.Black);

    readonly float delay;
    readonly LanternPicture lit;

    /// <param name="hook">Where it hangs.</param>
    /// <param name="sign">Draws the sign on the paper, centred on 0, 0, in the player's language.</param>
    /// <param name="delay">Seconds before it begins to swing.</param>
    public PaperLantern(SKPoint hook, Action<SKCanvas, Language> sign, float delay = 0)
    {
        this.delay = delay;
        var box = Art.Get("city/lantern", Light.Dusk).ViewBox;
        X = hook.X + box.Left;
        Y = hook.Y + box.Top;
        Width = box.Width;
        Height = box.Height;
        // It swings about the point where it hangs.
        Pivot = new SKPoint(-box.Left / box.Width, -box.Top / box.Height);
        Add(new LanternPicture(sign, Unlit));
        lit = AddChild(new LanternPicture(sign, null) { Opacity = 0 });
    }

    public bool IsLit { get; private set; }

    /// <summary>Lights the lantern, or makes it flicker if it is lit already.</summary>
    public void LightUp()
    {
        var from = IsLit ? .6f : 0;
        IsLit = true;
        StopMotions(nameof(LightUp));
        lit.Animate(.7f, at => lit.Opacity = Math.Clamp(from + (1 - from) * FlickerCurve(at), 0, 1), Ease.Linear)
            .Named(nameof(LightUp));
        Pop(.1f, .5f);
    }

    protected override void OnEnterStage() =>
        Animate(SwaySeconds, at => Rotation = SwayDegrees * (2 * at - 1), Ease.InOutSine).Repeat().Yoyo().Delay(delay);

    /// <summary>The picture of the lantern, lit or unlit.</summary>
    sealed class LanternPicture : Node
    {
        readonly Artwork lantern = Art.Get("city/lantern", Light.Dusk);
        readonly Action<SKCanvas, Language> sign;
        readonly SKColorFilter? filter;

        public LanternPicture(Action<SKCanvas, Language> sign, SKColorFilter? filter)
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
