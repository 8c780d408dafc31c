using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>A picture of a figure, zoomed in on one trait.</summary>
sealed class LookPicture : Element
{
    const float Radius = 16;
    const float ReferenceHeadRadius = 80;
    static readonly (SKColor Top, SKColor Low) Background = (Colors.Rgb(0xf6f0fc), Colors.Rgb(0xdcd0ee));

    readonly LookTrait trait;
    Figure figure;

    public LookPicture(PlayerLook look, LookTrait trait)
    {
        this.trait = trait;
        figure = FigureOf(look);
        CanShrink = false;
        // Cached as a bitmap, because drawing many figures in each frame is slow.
        BitmapCacheMargin = 0;
    }

    public void Show(PlayerLook look)
    {
        figure = FigureOf(look);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var (below, span) = View;
        var unit = figure.HeadRadius / ReferenceHeadRadius;
        canvas.ClipRoundRect(new SKRoundRect(Bounds, Radius), antialias: true);
        canvas.GradientBox(0, 0, Width, Height, Background.Top, Background.Low);
        canvas.Translate(Width / 2, Height / 2);
        canvas.Scale(Math.Min(Width, Height) / span / unit);
        canvas.Translate(-figure.FaceCenter.X, -figure.FaceCenter.Y - below * unit);
        figure.Draw(canvas);
    }

    /// <summary>The picture's centre, as a distance below the centre of the face, and the size of the area shown.</summary>
    (float Below, float Span) View => trait switch
    {
        LookTrait.Hair => (-4, 218),
        LookTrait.Face => (10, 158),
        LookTrait.Nose => (22, 84),
        LookTrait.Eyebrow or LookTrait.Eye => (0, 116),
        LookTrait.Glasses => (9, 146),
        LookTrait.Clothes => (206, 196),
        _ => (165, 560),
    };

    Figure FigureOf(PlayerLook look)
    {
        var person = look.ToPerson();
        // Long hair would hide the cheeks or the collar that are to be chosen.
        if (trait is LookTrait.Face or LookTrait.Clothes) person.Look["hair"] = person.Body == "man" ? "m03-buzz" : "f04-bun";
        return new Figure(person);
    }
}
