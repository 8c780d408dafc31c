namespace LanternStreet.Game.Shell.Loading;

/// <summary>Somebody on a bicycle, with something in the basket. 0,0 is the ground below the saddle.</summary>
sealed class Cyclist : Node
{
    const float WheelSize = 62;
    const float CrankLength = 30;
    const float Spokes = 8;
    static readonly SKPoint Back = new(-58, -WheelSize);
    static readonly SKPoint Front = new(172, -WheelSize);
    static readonly SKPoint Crank = new(45, -85);
    static readonly SKPoint Saddle = new(-6, -198);
    static readonly SKPoint Head = new(132, -222);
    static readonly SKPoint Bar = new(122, -262);
    static readonly SKPoint Lamp = new(168, -186);

    readonly Figure rider;
    readonly Light light;
    readonly bool hasLamp;
    readonly string load;
    readonly SKColor loadColor;
    float way;

    /// <summary>How far it has gone since the start.</summary>
    public float Way { get => way; set => SetAndRedraw(ref way, value); }

    public Cyclist(Person who, Light light, string load, SKColor loadColor)
    {
        hasLamp = light is Light.Dusk or Light.Night;
        this.load = load;
        this.loadColor = loadColor;
        // The lamps of the street shine on whoever is near them.
        this.light = light == Light.Night ? Light.Dusk : light;
        rider = new Figure(who) { Light = color => Art.ApplyLight(color, this.light) };
        rider.Play("ride");
    }

    protected override void Update(float seconds) => rider.Advance(seconds);

    protected override void Draw(SKCanvas canvas)
    {
        if (hasLamp) Beam(canvas);
        Wheel(canvas, Back);
        Wheel(canvas, Front);
        Basket(canvas);
        Frame(canvas);
        rider.Draw(canvas);
    }

    static void Beam(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(Lamp);
        canvas.RotateDegrees(14);
        for (var reach = 30; reach <= 360; reach += 15)
            canvas.Polygon(Colors.Rgb(0xffe9b0, .018f), 0, -8, reach, -reach / 4, reach, reach / 4, 0, 8);
        canvas.Restore();
        canvas.Dot(Lamp.X, Lamp.Y, 11, Colors.Rgb(0xfff4cf));
    }

    void Wheel(SKCanvas canvas, SKPoint at)
    {
        canvas.Save();
        canvas.Translate(at);
        canvas.RotateDegrees(float.RadiansToDegrees(way / WheelSize));
        for (var i = 0; i < Spokes; i++)
        {
            canvas.Line(0, 0, 0, WheelSize - 8, Lit(0xd9d2e6), 2);
            canvas.RotateDegrees(360 / Spokes);
        }
        canvas.DrawCircle(0, 0, WheelSize - 5, Ink.Stroke(Lit(0x35304f), 10));
        canvas.DrawCircle(0, 0, WheelSize - 12, Ink.Stroke(Lit(0xd9d2e6), 3));
        canvas.Dot(0, 0, 8, Lit(0x8d86a8));
        canvas.Restore();
    }

    void Frame(SKCanvas canvas)
    {
        var paint = Lit(0xf4623f);
        Tube(canvas, Back, Crank, paint, 7);
        Tube(canvas, Back, Saddle, paint, 7);
        Tube(canvas, Crank, Saddle, paint, 10);
        Tube(canvas, Crank, Head, paint, 10);
        Tube(canvas, Front, Bar, paint, 9);
        Tube(canvas, Bar, Bar + new SKSize(-22, -4), Lit(0x35304f), 10);
        canvas.Box(Saddle.X - 30, Saddle.Y - 8, 56, 13, Lit(0x35304f), 6);
        canvas.Dot(Crank.X, Crank.Y, 16, Lit(0x8d86a8));
    }

    void Basket(SKCanvas canvas)
    {
        canvas.Icon(load, Front.X, Bar.Y - 2, 56, loadColor);
        canvas.Box(Front.X - 36, Bar.Y + 14, 72, 48, Lit(0xc98a5e), 10);
        for (var i = 1; i < 4; i++)
            canvas.Line(Front.X - 30, Bar.Y + 14 + i * 12, Front.X + 30, Bar.Y + 14 + i * 12, Lit(0xa86c44), 3);
    }

    SKColor Lit(uint color) => Art.ApplyLight(Colors.Rgb(color), light);

    static void Tube(SKCanvas canvas, SKPoint from, SKPoint to, SKColor color, float width) =>
        canvas.Line(from.X, from.Y, to.X, to.Y, color, width);
}
