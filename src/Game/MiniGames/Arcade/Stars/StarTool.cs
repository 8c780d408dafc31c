namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>Something to help oneself with, for a diamond or a sponsor's clip.</summary>
/// <param name="Reason">What the clip is watched for.</param>
/// <param name="Offer">The text that offers the clip.</param>
/// <param name="Name">The text with its name; what it does and how to aim it follow in the same order.</param>
/// <param name="Icon">Its sign.</param>
/// <param name="Color">Its colour.</param>
public sealed record StarTool(string Reason, int Offer, int Name, string Icon, SKColor Color)
{
    public static readonly StarTool Column = new("AD_PopStar_CleanAColumn", 15347, 69203, "rocket", Theme.Main);
    public static readonly StarTool Bomb = new("AD_PopStar_Bomb", 15348, 69204, "bomb", Theme.Bad);
    public static readonly StarTool Change = new("AD_PopStar_Change", 15349, 69205, "brush", Theme.Good);
    public static readonly StarTool Refresh = new("AD_PopStar_Refresh", 15350, 69206, "again", Theme.Info);

    public static IReadOnlyList<StarTool> All { get; } = [Column, Bomb, Change, Refresh];

    public int Effect => Name + 4;

    /// <summary>How to aim it.</summary>
    public int Hint => Name + 8;
}
