namespace LanternStreet.Engine.Interface;

/// <summary>The part of a wheel that turns. It is drawn once.</summary>
sealed class WheelDisc : Node
{
    readonly float radius;
    readonly IReadOnlyList<Sector> sectors;
    readonly int pegsEach;

    public WheelDisc(float radius, IReadOnlyList<Sector> sectors, int pegsEach)
    {
        this.radius = radius;
        this.sectors = sectors;
        this.pegsEach = pegsEach;
        Width = 2 * radius;
        Height = 2 * radius;
        Frozen = 2;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(radius, radius);
        for (var i = 0; i < sectors.Count; i++) DrawGround(canvas, i);
        canvas.Grad(-radius, -radius, 2 * radius, 2 * radius, SKColors.White.Fade(.16f), Role.Shade.Fade(.16f), radius, round: true);
        for (var i = 0; i < sectors.Count; i++) DrawPrize(canvas, i);
        var pegs = sectors.Count * pegsEach;
        for (var i = 0; i < pegs; i++)
        {
            var (sin, cos) = MathF.SinCos((i + pegsEach / 2f) * MathF.Tau / pegs - MathF.PI / 2);
            var x = cos * radius * .965f;
            var y = sin * radius * .965f;
            canvas.Dot(x, y + radius * .008f, radius * .02f, Role.Shade.Fade(.45f));
            canvas.Dot(x, y, radius * .018f, Colors.Rgb(0xfff3d0));
        }
    }

    void DrawGround(SKCanvas canvas, int index)
    {
        var disc = new SKRect(-radius, -radius, radius, radius);
        var step = 360f / sectors.Count;
        var start = (index - .5f) * step - 90;
        canvas.DrawArc(disc, start, step, true, Ink.Fill(sectors[index].Color));
        canvas.DrawArc(disc, start, step, true, Ink.Stroke(SKColors.White.Fade(.5f), radius * .008f));
    }

    void DrawPrize(SKCanvas canvas, int index)
    {
        var sector = sectors[index];
        canvas.Save();
        canvas.RotateDegrees(index * 360f / sectors.Count);
        var outer = MathF.Tan(MathF.PI / sectors.Count) * 2 * radius;
        if (sector.Text == "")
            canvas.Icon(sector.Icon, 0, -radius * .78f, Math.Min(radius * .22f, outer * .78f * .62f), SKColors.White);
        else
        {
            canvas.Icon(sector.Icon, 0, -radius * .73f, radius * .23f, SKColors.White);
            Write(canvas, sector.Text, outer * .46f);
        }
        canvas.Restore();
    }

    void Write(SKCanvas canvas, string text, float room)
    {
        var style = new TextStyle(Math.Max(13, radius * .106f), Bold: true);
        var words = Paragraph.Lay(text, style, Stage.Language);
        if (words.Width > room)
            words = Paragraph.Lay(text, style with { Size = style.Size * Math.Max(.7f, room / words.Width) }, Stage.Language);
        words.Draw(canvas, 0, -radius * .48f - words.Height / 2, SKColors.White, Align.Center);
    }
}

/// <summary>The ring in which a wheel turns.</summary>
sealed class WheelRim : Node
{
    readonly float radius;

    public WheelRim(float radius)
    {
        this.radius = radius;
        Width = 2 * radius;
        Height = 2 * radius;
        Frozen = radius * .25f;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Shadow(0, 0, Width, Height, radius, radius * .05f, .34f, radius * .04f);
        canvas.Dot(radius, radius, radius, Role.Night);
        canvas.DrawCircle(radius, radius, radius * .99f, Ink.Stroke(Colors.Rgb(0xffc96a), radius * .017f));
    }
}

/// <summary>The middle of a wheel, which stands still.</summary>
sealed class WheelHub : Node
{
    readonly float radius;

    public WheelHub(float radius)
    {
        this.radius = radius;
        Width = 2 * radius;
        Height = 2 * radius;
        Frozen = radius * .3f;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Shadow(0, 0, Width, Height, radius, radius * .12f, .4f, radius * .1f);
        canvas.Dot(radius, radius, radius, Colors.Rgb(0xfff6e0));
        canvas.Save();
        canvas.Translate(radius * .18f, radius * .18f);
        canvas.Grad(0, 0, radius * 1.64f, radius * 1.64f, Role.Main.Light(.15f), Role.Price, radius);
        canvas.Restore();
        canvas.Icon("star", radius, radius, radius * 1.05f, Colors.Rgb(0xfff6e0));
    }
}

/// <summary>The pointer of a wheel: every peg bends it, and it springs back.</summary>
sealed class WheelPointer : Node
{
    const float MostBent = 26;
    const float Spring = 16;

    float kick;

    public WheelPointer(float size)
    {
        Width = size;
        Height = size * 1.6f;
        Pivot = new SKPoint(.5f, .28f);
    }

    /// <param name="way">How far the next peg has come to it, from 0 to 1.</param>
    /// <param name="passed">One has just slipped past.</param>
    public void Push(float way, bool passed)
    {
        if (passed) kick = 1;
        var pushed = Math.Clamp((way - .72f) / .28f, 0, 1);
        Turn = -MostBent * Math.Max(pushed, kick);
    }

    protected override void Update(float seconds)
    {
        kick *= MathF.Exp(-Spring * seconds);
        if (kick < .01f) kick = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var x = Width / 2;
        var width = Width;
        canvas.Save();
        canvas.Translate(0, width * .06f);
        DrawShape(canvas, Role.Shade.Fade(.35f));
        canvas.Restore();
        DrawShape(canvas, Role.Gold);
        canvas.Dot(x, Height * .28f, width * .2f, Colors.Rgb(0xfff3d0));
    }

    void DrawShape(SKCanvas canvas, SKColor color)
    {
        var x = Width / 2;
        var y = Height * .28f;
        canvas.Poly(color, x - Width * .44f, y + Width * .08f, x + Width * .44f, y + Width * .08f, x, Height);
        canvas.Dot(x, y, Width * .45f, color);
    }
}
