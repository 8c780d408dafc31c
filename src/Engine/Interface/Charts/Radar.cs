namespace LanternStreet.Engine.Interface;

/// <summary>
/// One ability on a radar: how much of its reach is filled, the number to write, and if wanted another share to compare it with.
/// </summary>
public sealed record Ability(string Name, float Share, string Number, float? Beside = null);

/// <summary>Abilities as a star: what somebody is, and beside it in thin lines what they were, or would like to be.</summary>
public sealed class Radar : Element
{
    const float GrowTime = .6f;
    static readonly SKColor Thread = Colors.Rgb(0xdcd2e8);

    readonly float size;
    IReadOnlyList<Ability> abilities;

    /// <summary>The colour of what the abilities are compared with.</summary>
    public SKColor BesideColor { get; set => Set(ref field, value); } = Colors.Rgb(0xa99fc4);

    public Radar(float size, IReadOnlyList<Ability> abilities)
    {
        this.size = size;
        this.abilities = abilities;
    }

    /// <summary>The star takes another shape, smoothly.</summary>
    public void Show(IReadOnlyList<Ability> changed)
    {
        StopMotions(nameof(Show));
        var before = abilities;
        Animate(GrowTime, at =>
        {
            abilities = [.. changed.Select((ability, i) => ability with { Share = float.Lerp(before[i].Share, ability.Share, at) })];
            Redraw();
        }, Ease.OutBack).Named(nameof(Show));
    }

    protected override SKSize Measure(float width) => new(Math.Min(width, size * 1.4f), size);

    protected override void Draw(SKCanvas canvas)
    {
        for (var ring = 4; ring > 0; ring--)
        {
            using var web = Shape(_ => ring / 4f);
            canvas.DrawPath(web, Ink.Fill(ring % 2 == 0 ? Colors.Rgb(0xefe8f6) : Colors.Rgb(0xfaf7fc)));
            canvas.DrawPath(web, Ink.Stroke(Thread, 1.2f));
        }
        for (var i = 0; i < abilities.Count; i++) canvas.Line(Middle.X, Middle.Y, At(i, 1).X, At(i, 1).Y, Thread, 1.2f);
        if (abilities.All(ability => ability.Beside != null))
        {
            using var beside = Shape(i => abilities[i].Beside!.Value);
            canvas.DrawPath(beside, Ink.Fill(BesideColor.Fade(.14f)));
            canvas.DrawPath(beside, Ink.Stroke(BesideColor, 3));
        }
        using var now = Shape(i => abilities[i].Share);
        canvas.DrawPath(now, Ink.Fill(Colors.Rgb(0xf0806a, .62f)));
        canvas.DrawPath(now, Ink.Stroke(Role.Main, 3));
        for (var i = 0; i < abilities.Count; i++) DrawCorner(canvas, i);
    }

    void DrawCorner(SKCanvas canvas, int index)
    {
        var ability = abilities[index];
        var corner = At(index, ability.Share);
        canvas.Dot(corner.X, corner.Y, 6, SKColors.White);
        canvas.Dot(corner.X, corner.Y, 4, Role.Main);

        var outside = At(index, 1.26f);
        var side = MathF.Abs(outside.X - Middle.X) < 8 ? Align.Center : outside.X > Middle.X ? Align.Left : Align.Right;
        var x = side == Align.Center ? outside.X : At(index, 1.08f).X;
        Write(ability.Name, TextStyle.Note.Strong, Role.Soft, outside.Y - 9);
        Write(ability.Number, TextStyle.Body.Strong, Role.Text, outside.Y + 12);

        void Write(string text, TextStyle style, SKColor color, float middle)
        {
            var line = Paragraph.Lay(text, style, Language);
            line.Draw(canvas, x, middle - line.Height / 2, color, side);
        }
    }

    SKPoint Middle => new(Width / 2, Height * .53f);

    SKPoint At(int index, float share)
    {
        var (sin, cos) = MathF.SinCos(index * MathF.Tau / abilities.Count - MathF.PI / 2);
        var reach = size * .37f * share;
        return new SKPoint(Middle.X + cos * reach, Middle.Y + sin * reach);
    }

    SKPath Shape(Func<int, float> share)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. abilities.Select((_, i) => At(i, share(i)))], close: true);
        return builder.Detach();
    }
}
