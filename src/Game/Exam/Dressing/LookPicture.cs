using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>A part of somebody as a tailor sees it: near enough to judge the nose, far enough to judge the coat.</summary>
sealed class LookPicture : Element
{
    const float Radius = 16;
    const float Head = 80;
    static readonly (SKColor Top, SKColor Low) ground = (Colors.Rgb(0xf6f0fc), Colors.Rgb(0xdcd0ee));

    readonly Trait trait;
    Figure figure;

    public LookPicture(RoleLook look, Trait trait)
    {
        this.trait = trait;
        figure = FigureOf(look);
        CanShrink = false;
        // Many faces at once take long to draw; each is drawn once.
        BitmapCacheMargin = 0;
    }

    public void Show(RoleLook look)
    {
        figure = FigureOf(look);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var (below, span) = View;
        var unit = figure.HeadRadius / Head;
        canvas.ClipRoundRect(new SKRoundRect(Bounds, Radius), antialias: true);
        canvas.GradientBox(0, 0, Width, Height, ground.Top, ground.Low);
        canvas.Translate(Width / 2, Height / 2);
        canvas.Scale(Math.Min(Width, Height) / span / unit);
        canvas.Translate(-figure.FaceCenter.X, -figure.FaceCenter.Y - below * unit);
        figure.Draw(canvas);
    }

    /// <summary>How far below the middle of the face the picture has its middle, and how much of the figure it shows.</summary>
    (float Below, float Span) View => trait switch
    {
        Trait.Hair => (-4, 218),
        Trait.Face => (10, 158),
        Trait.Nose => (22, 84),
        Trait.Eyebrow or Trait.Eye => (0, 116),
        Trait.Glasses => (9, 146),
        Trait.Clothes => (206, 196),
        _ => (165, 560),
    };

    Figure FigureOf(RoleLook look)
    {
        var person = look.ToPerson();
        // Long hair would hide the cheeks or the collar that are to be chosen.
        if (trait is Trait.Face or Trait.Clothes) person.Look["hair"] = person.Body == "man" ? "m03-buzz" : "f04-bun";
        return new Figure(person);
    }
}
