namespace LanternStreet.Game.Shell.Loading;

/// <summary>A person on a bicycle with an item in the basket. The origin is on the ground below the saddle.</summary>
sealed class CyclistSprite : Node
{
    const float WheelRadius = 62;
    const float SpokeCount = 8;

    static readonly SKPoint RearHub = new(-58, -WheelRadius);
    static readonly SKPoint FrontHub = new(172, -WheelRadius);
    static readonly SKPoint Crank = new(45, -85);
    static readonly SKPoint Saddle = new(-6, -198);
    static readonly SKPoint HeadTube = new(132, -222);
    static readonly SKPoint Handlebar = new(122, -262);
    static readonly SKPoint Lamp = new(168, -186);

    readonly Figure rider;
    readonly Light light;
    readonly bool isLampOn;
    readonly string itemIcon;
    readonly SKColor itemColor;

    /// <summary>The distance ridden, which sets the rotation of the wheels.</summary>
    public float Distance { get; set => SetAndRedraw(ref field, value); }

    public CyclistSprite(Person person, Light light, string itemIcon, SKColor itemColor)
    {
        isLampOn = light is Light.Dusk or Light.Night;
        this.itemIcon = itemIcon;
        this.itemColor = itemColor;
        // At night the street lamps light the cyclist, so the brighter dusk colours are used.
        this.light = light == Light.Night ? Light.Dusk : light;
        rider = new Figure(person) { Light = color => Art.ApplyLight(color, this.light) };
        rider.Play("ride");
    }

    protected override void Update(float seconds)
    {
        rider.Advance(seconds);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (isLampOn) DrawLampBeam(canvas);
        DrawWheel(canvas, RearHub);
        DrawWheel(canvas, FrontHub);
        DrawBasket(canvas);
        DrawFrame(canvas);
        rider.Draw(canvas);
    }

    static void DrawLampBeam(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(Lamp);
        canvas.RotateDegrees(14);
        for (var length = 30; length <= 360; length += 15)
            canvas.Polygon(Colors.Rgb(0xffe9b0, .018f), 0, -8, length, -length / 4, length, length / 4, 0, 8);
        canvas.Restore();
        canvas.Dot(Lamp.X, Lamp.Y, 11, Colors.Rgb(0xfff4cf));
    }

    void DrawWheel(SKCanvas canvas, SKPoint hub)
    {
        canvas.Save();
        canvas.Translate(hub);
        canvas.RotateDegrees(float.RadiansToDegrees(Distance / WheelRadius));
        for (var i = 0; i < SpokeCount; i++)
        {
            canvas.Line(0, 0, 0, WheelRadius - 8, LitColor(0xd9d2e6), 2);
            canvas.RotateDegrees(360 / SpokeCount);
        }
        canvas.DrawCircle(0, 0, WheelRadius - 5, Ink.Stroke(LitColor(0x35304f), 10));
        canvas.DrawCircle(0, 0, WheelRadius - 12, Ink.Stroke(LitColor(0xd9d2e6), 3));
        canvas.Dot(0, 0, 8, LitColor(0x8d86a8));
        canvas.Restore();
    }

    void DrawFrame(SKCanvas canvas)
    {
        var frameColor = LitColor(0xf4623f);
        DrawTube(canvas, RearHub, Crank, frameColor, 7);
        DrawTube(canvas, RearHub, Saddle, frameColor, 7);
        DrawTube(canvas, Crank, Saddle, frameColor, 10);
        DrawTube(canvas, Crank, HeadTube, frameColor, 10);
        DrawTube(canvas, FrontHub, Handlebar, frameColor, 9);
        DrawTube(canvas, Handlebar, Handlebar + new SKSize(-22, -4), LitColor(0x35304f), 10);
        canvas.Box(Saddle.X - 30, Saddle.Y - 8, 56, 13, LitColor(0x35304f), 6);
        canvas.Dot(Crank.X, Crank.Y, 16, LitColor(0x8d86a8));
    }

    void DrawBasket(SKCanvas canvas)
    {
        canvas.Icon(itemIcon, FrontHub.X, Handlebar.Y - 2, 56, itemColor);
        canvas.Box(FrontHub.X - 36, Handlebar.Y + 14, 72, 48, LitColor(0xc98a5e), 10);
        for (var i = 1; i < 4; i++)
        {
            var y = Handlebar.Y + 14 + i * 12;
            canvas.Line(FrontHub.X - 30, y, FrontHub.X + 30, y, LitColor(0xa86c44), 3);
        }
    }

    SKColor LitColor(uint color) => Art.ApplyLight(Colors.Rgb(color), light);

    static void DrawTube(SKCanvas canvas, SKPoint from, SKPoint to, SKColor color, float width) =>
        canvas.Line(from.X, from.Y, to.X, to.Y, color, width);
}
