namespace LanternStreet.Game.Shell.Readouts;

/// <summary>One of the five attributes, as it is shown everywhere.</summary>
/// <param name="Id">Its number in the rules, 1 to 5.</param>
/// <param name="Name">The text with its name.</param>
/// <param name="Color">Its colour.</param>
/// <param name="Of">How much of it a life has.</param>
/// <param name="Icons">What stands for it; the first one is its sign.</param>
public sealed record Talent(int Id, int Name, SKColor Color, Func<PlayerData, int> Of, params string[] Icons)
{
    public static IReadOnlyList<Talent> All { get; } =
    [
        new(1, 81003, Colors.Rgb(0xf5a623), life => life.leader, "flag", "crown", "star"),
        new(2, 81007, Colors.Rgb(0x43b89a), life => life.social, "chat", "people", "smile"),
        new(3, 81005, Colors.Rgb(0x5aa9e6), life => life.foresight, "telescope", "eye", "kite"),
        new(4, 81004, Colors.Rgb(0xff7a6b), life => life.passion, "fire", "heart", "music"),
        new(5, 81006, Colors.Rgb(0xa78bfa), life => life.iq, "idea", "brain", "book"),
    ];
}
