namespace LanternStreet.Game.Shell.Buildings;

/// <summary>
/// A building of the town: the place it stands for, its picture, the icon and colour of its sign, and the contact who is found
/// there; 0 is the player.
/// </summary>
public sealed record Spot(int SenceId, string Art, string Icon, SKColor Color, int Host = 0)
{
    public static readonly IReadOnlyList<Spot> All =
    [
        new(1, "home", "home", Colors.Rgb(0xd4574e)),
        new(2, "talent", "people", Colors.Rgb(0xd9822b), 41),
        new(3, "hospital", "cross", Colors.Rgb(0xe4586a), 25),
        new(4, "travel", "plane", Colors.Rgb(0x2b8a9e), 32),
        new(5, "library", "book", Colors.Rgb(0x8a4a5a), 27),
        new(6, "shop", "bag", Colors.Rgb(0x2f9e6e), 23),
        new(7, "college", "cap", Colors.Rgb(0xcf6f3c), 31),
        new(8, "netcafe", "screen", Colors.Rgb(0x2b9e92), 28),
        new(9, "cinema", "film", Colors.Rgb(0xff6f91), 43),
        new(10, "gym", "dumb", Colors.Rgb(0xd9822b), 26),
        new(11, "bar", "soda", Colors.Rgb(0xc04f86), 24),
        new(12, "estate", "key", Colors.Rgb(0x3f8fd0), 29),
        new(14, "bank", "coin", Colors.Rgb(0x2f8f83), 30),
        new(16, "office", "case", Colors.Rgb(0x3f5fa8), 42),
        new(18, "cafe", "mug", Colors.Rgb(0x7a4a4a), 39),
        new(19, "stall", "food", Colors.Rgb(0xc8452f)),
        new(20, "ecom", "box", Colors.Rgb(0xd9622b)),
        new(21, "gamedev", "pad", Colors.Rgb(0x6a5bd0)),
    ];

    public static Spot Of(int senceId) => All.First(spot => spot.SenceId == senceId);
}
