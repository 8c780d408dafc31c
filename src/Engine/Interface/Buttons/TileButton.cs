namespace LanternStreet.Engine.Interface;

/// <summary>A button made of an icon tile with a caption below it, like an app icon on a phone.</summary>
public sealed class TileButton : Pressable
{
    public TileButton(string icon, SKColor color, string name, Action? pressed = null, float size = 68, SKColor? ink = null)
    {
        Pressed = pressed;
        Padding = Gap.Tiny;
        Add(new Column(Gap.Tight)
        {
            new IconTile(icon, size, color).AlignSelf(Alignment.Center),
            new Label(name, TextStyle.Note.Strong, ink).Centered().ShrinkToFit(),
        }.AlignSelf(Alignment.Start));
        MinWidth = size + 2 * Gap.Inner;
    }
}
