namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Describes one effect of an action or a good for display, such as "Energy +5".</summary>
public sealed record Outcome(string Text, string Icon, SKColor Color)
{
    /// <summary>Describes the changes of energy, health and pressure that are not 0.</summary>
    public static IEnumerable<Outcome> OnVitals(GameStage game, int energy, int health, int pressure) =>
    [
        .. Change(game, SharedTxt.Energy, energy, "bolt"),
        .. Change(game, SharedTxt.Health, health, "pulse"),
        .. Change(game, SharedTxt.Pressure, pressure, "pressure", isGood: pressure < 0),
    ];

    /// <summary>Describes the changes of attributes that are not 0, in the order of <see cref="Talent.All"/>.</summary>
    public static IEnumerable<Outcome> OnTalents(GameStage game, Attributes gains) =>
        Talent.All.SelectMany(style => Change(game, style.Name, gains[style.Kind], style.Icons[0]));

    /// <summary>Describes the change of one value. The result is empty if the change is 0.</summary>
    /// <param name="isGood">Whether the change is coloured as good. By default an increase is good.</param>
    public static IEnumerable<Outcome> Change(
        GameStage game, int nameTextId, int change, string icon, bool? isGood = null)
    {
        if (change == 0) yield break;
        var color = (isGood ?? change > 0) ? Theme.Good : Theme.Bad;
        yield return new Outcome($"{game.Text(nameTextId).Trim()} {change:+0;−0}", icon, color);
    }

    public Chip ToChip() => new(Text, Color, Icon);
}
