namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Describes one effect of an action or a good for display, such as "Energy +5".</summary>
public sealed record EffectCaption(string Text, string Icon, SKColor Color)
{
    /// <summary>Describes the changes of energy, health and pressure that are not 0.</summary>
    public static IEnumerable<EffectCaption> ForVitals(GameStage game, int energy, int health, int pressure) =>
    [
        .. ForChange(game, SharedTxt.Energy, energy, "bolt"),
        .. ForChange(game, SharedTxt.Health, health, "pulse"),
        .. ForChange(game, SharedTxt.Pressure, pressure, "pressure", isGood: pressure < 0),
    ];

    /// <summary>Describes the changes of attributes that are not 0, in the order of <see cref="AttributeStyle.All"/>.</summary>
    public static IEnumerable<EffectCaption> ForAttributes(GameStage game, Attributes gains) =>
        AttributeStyle.All.SelectMany(style => ForChange(game, style.NameTextId, gains[style.Kind], style.Icons[0]));

    /// <summary>Describes the change of one value. The result is empty if the change is 0.</summary>
    /// <param name="isGood">Whether the change is coloured as good. By default an increase is good.</param>
    public static IEnumerable<EffectCaption> ForChange(
        GameStage game, int nameTextId, int change, string icon, bool? isGood = null)
    {
        if (change == 0) yield break;
        var color = (isGood ?? change > 0) ? Theme.Good : Theme.Bad;
        yield return new EffectCaption($"{game.Text(nameTextId).Trim()} {change:+0;−0}", icon, color);
    }

    public Chip ToChip() => new(Text, Color, Icon);
}
