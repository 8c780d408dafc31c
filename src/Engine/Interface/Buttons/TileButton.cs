namespace LanternStreet.Engine.Interface;

/// <summary>A button made of an icon tile with a caption below it, like an app icon on a phone.</summary>
public sealed class TileButton : Pressable
{
    public TileButton(string icon, SKColor color, string name, Action? pressed = null, float size = 62, SKColor? ink = null)
    {
        Pressed = pressed;
        Padding = Gap.Hair;
        Add(new Column(Gap.Tight)
        {
            new Tile(icon, size, color).At(Place.Middle),
            new Label(name, TextStyle.Note.Strong, ink).Centered().Fitted(),
        }.At(Place.Start));
        MinWidth = size + 2 * Gap.Inner;
    }
}
