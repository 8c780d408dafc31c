namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>The name, the icon and the colour of the nine things that the stages of a game care for.</summary>
readonly record struct FocusStyle(int NameId, string Icon, SKColor Color)
{
    static readonly SKColor[] Colours = [Colors.Rgb(0xd9622b), Colors.Rgb(0x2f69b8), Colors.Rgb(0x7b4fb3)];
    static readonly string[] Icons = ["book", "pad", "eye", "book", "pad", "map", "brush", "music", "star"];

    /// <summary>The style of a focus, counted from 0 through all stages.</summary>
    public static FocusStyle Of(int index) => new(GameCommonTxt.Names[index], Icons[index], Colours[index % Colours.Length]);

    static class GameCommonTxt
    {
        public static readonly TextRange Names = new(43013, 9);
    }
}
