namespace LanternStreet.Game.Exam.Result;

/// <summary>A university's crest: a shield whose icon and colour follow from the university's id.</summary>
sealed class UniversityCrestView : Element
{
    const float CrestWidth = 132;
    const float CrestHeight = 156;

    static readonly (string Icon, uint Color)[] designs =
    [
        ("scissors", 0xc9785a), ("bed", 0x7f6fc4), ("ship", 0x3c8fb8), ("sock", 0xb8683f),
        ("leaf", 0x4c9560), ("umbrella", 0x4a7fc0), ("clover", 0x3f9a62), ("flower", 0xb85c86),
        ("fish", 0x2f8fa0), ("wheel", 0xc98a2c), ("globe", 0x6a6fc0), ("brush", 0x4b4570),
        ("lantern", 0xd8563f), ("book", 0x6b4a3f), ("kite", 0x3c8fd0), ("telescope", 0x3a3f8a),
    ];

    readonly string icon;
    readonly SKColor color;

    public UniversityCrestView(int universityId)
    {
        var design = designs[(universityId - 1) % designs.Length];
        icon = design.Icon;
        color = Colors.Rgb(design.Color);
        CanShrink = false;
    }

    protected override SKSize Measure(float width) => new(CrestWidth, CrestHeight);

    protected override void Draw(SKCanvas canvas)
    {
        DrawShield(canvas, 0, Colors.Rgb(0xc99a3c));
        DrawShield(canvas, 7, Colors.Rgb(0xfdf6e6));
        DrawShield(canvas, 12, color);
        canvas.Icon(icon, CrestWidth / 2, CrestHeight * .46f, 74, Colors.Rgb(0xfff3d0));
    }

    static void DrawShield(SKCanvas canvas, float inset, SKColor color)
    {
        var right = CrestWidth - inset;
        var bottom = CrestHeight - inset * 1.2f;
        using var builder = new SKPathBuilder();
        builder.MoveTo(inset, inset);
        builder.LineTo(right, inset);
        builder.LineTo(right, CrestHeight * .52f);
        builder.QuadTo(right, CrestHeight * .82f, CrestWidth / 2, bottom);
        builder.QuadTo(inset, CrestHeight * .82f, inset, CrestHeight * .52f);
        builder.Close();
        using var path = builder.Detach();
        canvas.DrawPath(path, Ink.Fill(color));
    }
}
