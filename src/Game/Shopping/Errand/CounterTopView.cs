namespace LanternStreet.Game.Shopping.Errand;

/// <summary>The shop's wooden counter seen from above, as a background for the letters or the newspaper.</summary>
sealed class CounterTopView : ZStack
{
    const float PlankHeight = 96;

    static readonly SKColor WoodColor = Colors.Rgb(0xc98d62);
    static readonly SKColor LightWoodColor = Colors.Rgb(0xe6b487);
    static readonly SKColor LampLightColor = Colors.Rgb(0xffe9b8, .5f);

    public CounterTopView()
    {
        ClipsChildren = true;
        ClipRadius = Corner.Card;
        Surface = DrawWood;
    }

    void DrawWood(SKCanvas canvas, Element element)
    {
        canvas.GradientBox(0, 0, Width, Height, LightWoodColor, WoodColor);
        for (var y = PlankHeight; y < Height; y += PlankHeight)
        {
            canvas.Box(0, y, Width, 3, WoodColor.Darken(.25f).Fade(.5f));
            canvas.Box(0, y + 3, Width, 2, SKColors.White.Fade(.16f));
        }
        canvas.Glow(Width / 2, Height * .42f, Width * .36f, Height * .36f, 60, LampLightColor);
    }
}
