/*
 * Paints the layers of a prize wheel and bends its pointer. Sector 0 is centred at the top and the
 * others follow clockwise, with a peg on each border; the disc, the highlight and the peg count in
 * Wheel.SetAngle share this layout and must change together. Wheel turns the disc and reports each
 * new angle to WheelPointer.Push, while the pointer's Update lets the last kick fade.
 */
namespace LanternStreet.Engine.Interface;

/// <summary>The rotating part of a <see cref="Wheel"/>. It is drawn once and cached.</summary>
sealed class WheelDisc : Node
{
    readonly float radius;
    readonly IReadOnlyList<WheelSector> sectors;
    readonly int pegsPerSector;

    public WheelDisc(float radius, IReadOnlyList<WheelSector> sectors, int pegsPerSector)
    {
        this.radius = radius;
        this.sectors = sectors;
        this.pegsPerSector = pegsPerSector;
        Width = 2 * radius;
        Height = 2 * radius;
        BitmapCacheMargin = 2;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(radius, radius);
        for (var i = 0; i < sectors.Count; i++) DrawSector(canvas, i);
        var highlight = SKColors.White.Fade(.16f);
        // The shading lies over the sector colours but under the icons, captions and pegs, which
        // keep their full brightness.
        canvas.GradientBox(-radius, -radius, 2 * radius, 2 * radius, highlight, Theme.Shadow.Fade(.16f), radius, round: true);
        for (var i = 0; i < sectors.Count; i++) DrawPrize(canvas, i);
        var pegs = sectors.Count * pegsPerSector;
        for (var i = 0; i < pegs; i++)
        {
            // Half a sector is added to put pegs on the borders, and a quarter turn is subtracted
            // to count from the top. With 8 sectors of 2 pegs, the pegs are 22.5° apart and peg 0
            // is at 22.5°, where sector 0 ends.
            var (sin, cos) = MathF.SinCos((i + pegsPerSector / 2f) * MathF.Tau / pegs - MathF.PI / 2);
            var x = cos * radius * .965f;
            var y = sin * radius * .965f;
            canvas.Dot(x, y + radius * .008f, radius * .02f, Theme.Shadow.Fade(.45f));
            canvas.Dot(x, y, radius * .018f, Colors.Rgb(0xfff3d0));
        }
    }

    void DrawSector(SKCanvas canvas, int index)
    {
        var disc = new SKRect(-radius, -radius, radius, radius);
        var sectorAngle = 360f / sectors.Count;
        // Arcs are measured clockwise from the right, so −90 moves the start to the top. With 8
        // sectors, sector 0 runs from −112.5° to −67.5°.
        var start = (index - .5f) * sectorAngle - 90;
        canvas.DrawArc(disc, start, sectorAngle, true, Ink.Fill(sectors[index].Color));
        canvas.DrawArc(disc, start, sectorAngle, true, Ink.Stroke(SKColors.White.Fade(.5f), radius * .008f));
    }

    void DrawPrize(SKCanvas canvas, int index)
    {
        var sector = sectors[index];
        canvas.Save();
        canvas.RotateDegrees(index * 360f / sectors.Count);
        // Sectors narrow towards the centre, so widths further in are shares of this one. With 20
        // sectors and a radius of 100 it is about 32, which limits a lone icon to about 15 instead
        // of 22.
        var outerWidth = MathF.Tan(MathF.PI / sectors.Count) * 2 * radius;
        if (sector.Text == "")
            canvas.Icon(sector.Icon, 0, -radius * .78f, Math.Min(radius * .22f, outerWidth * .78f * .62f), SKColors.White);
        else
        {
            canvas.Icon(sector.Icon, 0, -radius * .73f, radius * .23f, SKColors.White);
            DrawCaption(canvas, sector.Text, outerWidth * .46f);
        }
        canvas.Restore();
    }

    void DrawCaption(SKCanvas canvas, string text, float maxWidth)
    {
        var style = new TextStyle(Math.Max(TextStyle.MinSize, radius * .106f), Bold: true);
        var line = Paragraph.Layout(text, style, Stage.Language);
        if (line.Width > maxWidth)
        {
            // Text width is taken as proportional to font size: a line of 120 in a space of 90
            // gets .75 of its size. MinSize wins over the fit, so a long caption can stay wider
            // than maxWidth.
            var scale = Math.Max(TextStyle.MinSize / style.Size, maxWidth / line.Width);
            line = Paragraph.Layout(text, style with { Size = style.Size * scale }, Stage.Language);
        }
        var top = -radius * .48f - line.Height / 2;
        var pillWidth = line.Width + Gap.Block;
        canvas.Box(-pillWidth / 2, top, pillWidth, line.Height, Theme.Shadow.Fade(.5f), line.Height / 2);
        line.Draw(canvas, 0, top, SKColors.White, Align.Center);
    }
}

/// <summary>Lights up the sector on which a <see cref="Wheel"/> has stopped. Unrotated, it is the one at the top.</summary>
sealed class WheelHighlight : Node
{
    readonly float sectorAngle;

    public WheelHighlight(float radius, float sectorAngle)
    {
        this.sectorAngle = sectorAngle;
        Width = 2 * radius;
        Height = 2 * radius;
        IsScenery = true;
    }

    protected override void Draw(SKCanvas canvas)
    {
        // The wedge is centred on the top. Wheel rotates this node by the offset at which the disc
        // stopped, so that it covers the sector exactly.
        canvas.DrawArc(Bounds, -90 - sectorAngle / 2, sectorAngle, true, Ink.Fill(Colors.Rgb(0xfff3c8, .45f)));
        canvas.DrawArc(Bounds, -90 - sectorAngle / 2, sectorAngle, true, Ink.Stroke(Colors.Rgb(0xfff3c8), Width * .012f));
    }
}

/// <summary>The fixed ring around a <see cref="Wheel"/>.</summary>
sealed class WheelRim : Node
{
    readonly float radius;

    public WheelRim(float radius)
    {
        this.radius = radius;
        Width = 2 * radius;
        Height = 2 * radius;
        BitmapCacheMargin = radius * .25f;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Shadow(0, 0, Width, Height, radius, radius * .05f, .34f, radius * .04f);
        // A full disc, of which only the outer band shows, because Wheel adds the smaller
        // WheelDisc on top.
        canvas.Dot(radius, radius, radius, Theme.Dark);
        canvas.DrawCircle(radius, radius, radius * .99f, Ink.Stroke(Colors.Rgb(0xffc96a), radius * .017f));
    }
}

/// <summary>The fixed centre of a <see cref="Wheel"/>.</summary>
sealed class WheelHub : Node
{
    readonly float radius;

    public WheelHub(float radius)
    {
        this.radius = radius;
        Width = 2 * radius;
        Height = 2 * radius;
        BitmapCacheMargin = radius * .3f;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Shadow(0, 0, Width, Height, radius, radius * .12f, .4f, radius * .1f);
        canvas.Dot(radius, radius, radius, Colors.Rgb(0xfff6e0));
        canvas.Save();
        // An inset of .18 on both sides of 1.64 adds up to the diameter, which leaves a cream
        // border.
        canvas.Translate(radius * .18f, radius * .18f);
        canvas.GradientBox(0, 0, radius * 1.64f, radius * 1.64f, Theme.Main.Lighten(.15f), Theme.Price, radius);
        canvas.Restore();
        canvas.Icon("star", radius, radius, radius * 1.05f, Colors.Rgb(0xfff6e0));
    }
}

/// <summary>The pointer of a <see cref="Wheel"/>. Each passing peg bends it, and it springs back.</summary>
sealed class WheelPointer : Node
{
    const float MaxBendDegrees = 26;
    const float KickDecayRate = 16;

    /// <summary>
    /// The bend left over from the last peg, from 1 right after it passed down to 0.
    /// </summary>
    float kick;

    public WheelPointer(float size)
    {
        Width = size;
        Height = size * 1.6f;
        // The same point as the dot in Draw and the head in DrawShape, so the pointer turns around
        // its own pin. Change the .28 in all of them.
        Pivot = new SKPoint(.5f, .28f);
    }

    /// <param name="pegProgress">How close the next peg is, from 0 to 1.</param>
    /// <param name="passedPeg">Whether a peg has passed since the last call.</param>
    public void Push(float pegProgress, bool passedPeg)
    {
        if (passedPeg) kick = 1;
        // The peg touches the pointer only in the last 28% of its way: .72 gives 0, .86 gives half
        // the bend and 1 the full bend.
        var pushed = Math.Clamp((pegProgress - .72f) / .28f, 0, 1);
        // The larger value wins, so a new peg can catch the pointer while it still springs back.
        // The negative angle moves the tip to the right, along with the top of a wheel that turns
        // clockwise.
        Rotation = -MaxBendDegrees * Math.Max(pushed, kick);
    }

    protected override void Update(float seconds)
    {
        // The exponential makes the decay independent of the frame rate. After .1 seconds about a
        // fifth of the kick is left.
        kick *= MathF.Exp(-KickDecayRate * seconds);
        // Ends the decay, which would otherwise only approach zero, after about .3 seconds.
        if (kick < .01f) kick = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var x = Width / 2;
        var width = Width;
        canvas.Save();
        canvas.Translate(0, width * .06f);
        DrawShape(canvas, Theme.Shadow.Fade(.35f));
        canvas.Restore();
        DrawShape(canvas, Theme.Gold);
        canvas.Dot(x, Height * .28f, width * .2f, Colors.Rgb(0xfff3d0));
    }

    void DrawShape(SKCanvas canvas, SKColor color)
    {
        var x = Width / 2;
        var y = Height * .28f;
        // The base corners lie just inside the round head drawn next, so the two shapes join
        // without a step.
        canvas.Polygon(color, x - Width * .44f, y + Width * .08f, x + Width * .44f, y + Width * .08f, x, Height);
        canvas.Dot(x, y, Width * .45f, color);
    }
}
