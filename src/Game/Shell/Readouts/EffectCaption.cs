namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Describes one effect of an action or a good for display, such as "Energy +5".</summary>
public sealed record EffectCaption(string Text, string Icon, SKColor Color)
{
    /// <summary>The change of the value, for a short chip; 0 if a limit prevents it.</summary>
    public long Amount { get; private init; }

    /// <summary>Describes the changes of energy, health and pressure that are not 0.</summary>
    public static IEnumerable<EffectCaption> ForVitals(GameStage game, int energy, int health, int pressure) =>
    [
        .. ForChange(game, SharedTxt.Energy, energy, "bolt"),
        .. ForChange(game, SharedTxt.Health, health, "pulse"),
        .. ForChange(game, SharedTxt.Pressure, pressure, "pressure", isGood: pressure < 0),
    ];

    /// <summary>Describes what an action has changed, besides money.</summary>
    public static IEnumerable<EffectCaption> OfResult(GameStage game, StatChange change) =>
    [
        .. ForVitals(game, change.Energy, change.Health, change.Pressure),
        .. ForAttributes(game, change.Attributes),
    ];

    /// <summary>
    /// Describes what an offered action would change now, besides money. That includes the health which it costs to become tired. A gain
    /// that a limit prevents comes last, with a note. Pressure that cannot fall is only named if the action has no other use.
    /// </summary>
    public static IEnumerable<EffectCaption> OfOffer(GameStage game, StatChange offer)
    {
        var life = game.DataManager;
        var change = life.WithinLimits(offer);
        return
        [
            .. OfResult(game, change with { Health = change.Health - HealthLostByTiring(life, offer.Energy) }),
            .. ForVitals(game, Prevented(offer.Energy, change.Energy), Prevented(offer.Health, change.Health), 0)
                .Select(effect => effect.AtMaximum(game)),
            .. offer.Pressure < 0 && !HasOtherUse(offer) ? NoteOnLowestPressure(game) : [],
        ];

        static int Prevented(int offered, int real) => real == 0 ? offered : 0;
    }

    /// <summary>The note on what only lowers the pressure, and is of no use now. Empty while the pressure can fall.</summary>
    public static IEnumerable<EffectCaption> NoteOnLowestPressure(GameStage game) =>
        game.PlayerData.press > game.DataManager.MinPressure
            ? []
            : [new EffectCaption(game.Text(SharedTxt.PressureIsLowest), "pressure", Theme.Soft)];

    static bool HasOtherUse(StatChange offer) =>
        offer.Money > 0 || offer.Health > 0 || offer.Energy > 0 || AttributeStyle.All.Any(style => offer.Attributes[style.Kind] > 0);

    /// <summary>Describes the energy that an action would take now, and the health if that makes the player tired.</summary>
    public static IEnumerable<EffectCaption> OfEnergyCost(GameStage game, int energyChange) =>
        ForVitals(game, energyChange, -HealthLostByTiring(game.DataManager, energyChange), pressure: 0);

    /// <summary>Nothing if the player lacks the energy for the action.</summary>
    static int HealthLostByTiring(DataManager life, int energyChange) =>
        life.Vitals.Energy + energyChange >= 0 && life.Vitals.BecomesTired(energyChange) ? DataManager.HealthLostByTiring : 0;

    /// <summary>Describes the changes of attributes that are not 0, in the order of <see cref="AttributeStyle.All"/>.</summary>
    public static IEnumerable<EffectCaption> ForAttributes(GameStage game, Attributes gains) =>
        AttributeStyle.All.SelectMany(style => ForChange(game, style.NameTextId, gains[style.Kind], style.Icons[0]));

    /// <summary>Describes the change of one value. The result is empty if the change is 0.</summary>
    /// <param name="isGood">Whether the change is coloured as good. By default an increase is good.</param>
    public static IEnumerable<EffectCaption> ForChange(
        GameStage game, int nameTextId, long change, string icon, bool? isGood = null) =>
        ForChange(game.Text(nameTextId).Trim(), change, icon, isGood ?? change > 0);

    /// <summary>The same caption in grey, with a note that the value cannot rise any more.</summary>
    public EffectCaption AtMaximum(GameStage game) =>
        this with { Text = string.Format(game.Text(SharedTxt.AtMaximum), Text), Color = Theme.Soft, Amount = 0 };

    public Chip ToChip() => new(Text, Color, Icon);

    /// <summary>Creates a chip with the icon and the amount only, for offers that are compared.</summary>
    public Chip ToShortChip() => new($"{Amount:+#,0;−#,0;0}", Color, Icon);

    static IEnumerable<EffectCaption> ForChange(string name, long change, string icon, bool isGood)
    {
        if (change == 0) yield break;
        yield return new EffectCaption($"{name} {change:+#,0;−#,0}", icon, isGood ? Theme.Good : Theme.Bad) { Amount = change };
    }
}
