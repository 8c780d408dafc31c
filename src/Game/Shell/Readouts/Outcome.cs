namespace LanternStreet.Game.Shell.Readouts;

/// <summary>One thing that an action or a good changes in the role, in a few plain words.</summary>
public sealed record Outcome(string Text, string Icon, SKColor Color)
{
    const int Health = 81008;
    const int Pressure = 81009;
    const int Energy = 81010;

    /// <summary>What happens to energy, health and pressure. What does not change is not mentioned.</summary>
    public static IEnumerable<Outcome> OnVitals(GameStage game, int energy, int health, int pressure) =>
    [
        .. Change(game, Energy, energy, "bolt"), .. Change(game, Health, health, "pulse"),
        .. Change(game, Pressure, pressure, "pressure", welcome: pressure < 0),
    ];

    /// <summary>What happens to the attributes, in the order of <see cref="Talent.All"/>.</summary>
    public static IEnumerable<Outcome> OnTalents(GameStage game, Attributes gains) =>
        Talent.All.SelectMany(talent => Change(game, talent.Name, gains[talent.Kind], talent.Icons[0]));

    /// <summary>A change by its name, or nothing if there is none.</summary>
    public static IEnumerable<Outcome> Change(GameStage game, int name, int change, string icon, bool? welcome = null)
    {
        if (change == 0) yield break;
        yield return new Outcome($"{game.Text(name).Trim()} {change:+0;−0}", icon, welcome ?? change > 0 ? Theme.Good : Theme.Bad);
    }

    public Chip ToChip() => new(Text, Color, Icon);
}
