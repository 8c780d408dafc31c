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
    readonly LanternPicture unlit;
    readonly LanternPicture lit;

    /// <param name="hook">Where it hangs.</param>
    /// <param name="sign">Draws the sign on the paper, centred on 0, 0, in the player's language.</param>
    /// <param name="delay">Seconds before it begins to swing.</param>
    /// <param name="colors">Overrides for the named colours of the picture.</param>
    /// <param name="size">A factor for the size of the picture.</param>
    public PaperLantern(SKPoint hook, Action<SKCanvas, Language>? sign, float delay = 0, string colors = "", float size = 1)
    {
        this.delay = delay;
        var box = Art.Get("city/lantern", Light.Dusk).ViewBox;
        X = hook.X + box.Left * size;
        Y = hook.Y + box.Top * size;
        Width = box.Width * size;
        Height = box.Height * size;
        // It swings about the point where it hangs.
        Pivot = new SKPoint(-box.Left / box.Width, -box.Top / box.Height);
        unlit = AddChild(new LanternPicture(sign, colors, Unlit) { Width = Width, Height = Height });
        lit = AddChild(new LanternPicture(sign, colors, null) { Width = Width, Height = Height, Opacity = 0 });
    }

    public bool IsLit { get; private set; }

    /// <summary>Creates a lantern that is as wide as a slot of a picture and hangs from the middle of its top edge.</summary>
    public static PaperLantern InSlot(SKRect slot, Action<SKCanvas, Language>? sign = null, float delay = 0, string colors = "")
    {
        var size = slot.Width / Art.Get("city/lantern", Light.Dusk).ViewBox.Width;
        return new PaperLantern(new SKPoint(slot.MidX, slot.Top), sign, delay, colors, size);
    }

    /// <summary>Makes the lantern burn from the start.</summary>
    public PaperLantern Lit()
    {
        IsLit = true;
        lit.Opacity = 1;
        unlit.Visible = false;
        return this;
    }

    /// <summary>Lights the lantern, or makes it flicker if it is lit already.</summary>
    public void LightUp()
    {
        var from = IsLit ? .6f : 0;
        IsLit = true;
        unlit.Visible = true;
        StopMotions(nameof(LightUp));
        lit.Animate(.7f, at => lit.Opacity = Math.Clamp(from + (1 - from) * FlickerCurve(at), 0, 1), Ease.Linear)
            .Named(nameof(LightUp))
            .Then(() => unlit.Visible = false);
        Pop(.1f, .5f);
    }

    protected override void OnEnterStage() =>
        Animate(SwaySeconds, at => Rotation = SwayDegrees * (2 * at - 1), Ease.InOutSine).Repeat().Yoyo().Delay(delay);

    /// <summary>The picture of the lantern, lit or unlit.</summary>
    sealed class LanternPicture : Node
    {
        readonly Artwork lantern;
        readonly Action<SKCanvas, Language>? sign;
        readonly SKColorFilter? filter;

        public LanternPicture(Action<SKCanvas, Language>? sign, string colors, SKColorFilter? filter)
        {
            lantern = Art.Get("city/lantern", Light.Dusk, colors: colors);
            this.sign = sign;
            this.filter = filter;
            BitmapCacheMargin = 0;
        }

        protected override void Draw(SKCanvas canvas)
        {
            using var paint = new SKPaint { ColorFilter = filter };
            canvas.SaveLayer(paint);
            canvas.Scale(Width / lantern.ViewBox.Width);
            canvas.Translate(-lantern.ViewBox.Left, -lantern.ViewBox.Top);
            canvas.DrawPicture(lantern.Picture);
            var paper = lantern.Slot("sign");
            canvas.Translate(paper.MidX, paper.MidY);
            sign?.Invoke(canvas, Stage.Language);
            canvas.Restore();
        }
    }
}
