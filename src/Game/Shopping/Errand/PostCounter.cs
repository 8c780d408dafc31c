namespace LanternStreet.Game.Shopping.Errand;

/// <summary>The wood of a counter seen from above, in the light of a lamp: what lies on it is being talked about.</summary>
sealed class PostCounter : ZStack
{
    const float Plank = 96;

    static readonly SKColor Wood = Colors.Rgb(0xc98d62);
    static readonly SKColor Bright = Colors.Rgb(0xe6b487);
    static readonly SKColor Lamp = Colors.Rgb(0xffe9b8, .5f);

    public PostCounter()
    {
        ClipsChildren = true;
        ClipRadius = Corner.Card;
        Surface = DrawWood;
    }

    void DrawWood(SKCanvas canvas, Element on)
    {
        canvas.GradientBox(0, 0, Width, Height, Bright, Wood);
        for (var y = Plank; y < Height; y += Plank)
        {
            canvas.Box(0, y, Width, 3, Wood.Darken(.25f).Fade(.5f));
            canvas.Box(0, y + 3, Width, 2, SKColors.White.Fade(.16f));
        }
        canvas.Glow(Width / 2, Height * .42f, Width * .36f, Height * .36f, 60, Lamp);
    }
}
