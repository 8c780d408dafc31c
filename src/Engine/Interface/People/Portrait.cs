using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>Somebody's face in a ring, on the colour of their clothes; high hair looks over the edge.</summary>
public sealed class Portrait : Element
{
    readonly Figure figure;
    readonly SKColor ground;
    readonly float size;
    readonly Element? mark;

    /// <param name="who">Whose face it is.</param>
    /// <param name="size">From edge to edge of the ring.</param>
    /// <param name="mark">Something small at the lower right: a <see cref="Badge"/>, or a round <see cref="Tile"/>.</param>
    public Portrait(Person who, float size = 72, Element? mark = null)
    {
        this.size = size;
        this.mark = mark;
        figure = new Figure(who);
        ground = SKColor.TryParse(who.Colours.GetValueOrDefault("cloth"), out var cloth) ? cloth : Role.Soft;
        GivesWay = false;
        // A face takes as long to draw as a panel: it is drawn once.
        Frozen = size * .3f;
        Add(mark);
    }

    protected override SKSize Measure(float width) => new(size, size);

    protected override void Arrange()
    {
        if (mark == null) return;
        var needs = mark.Ask(size);
        mark.Put(size * .9f - needs.Width / 2, size - needs.Height * .85f, needs.Width, needs.Height);
    }

    protected override void Draw(SKCanvas canvas)
    {
        var middle = size / 2;
        var rim = MathF.Max(2, size * .045f);
        canvas.Shadow(0, 0, size, size, middle, size * .05f, .22f, size * .03f);
        canvas.Dot(middle, middle, middle, SKColors.White);
        canvas.Save();
        canvas.Translate(rim, rim);
        canvas.Grad(0, 0, size - 2 * rim, size - 2 * rim, Colors.Mix(ground, SKColors.White, .72f),
            Colors.Mix(ground, SKColors.White, .38f), middle);
        canvas.Restore();
        figure.Portrait(canvas, middle, middle, middle - rim);
    }
}
