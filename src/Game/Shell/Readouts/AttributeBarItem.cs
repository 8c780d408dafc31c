namespace LanternStreet.Game.Shell.Readouts;

/// <summary>One attribute in the <see cref="AttributeBar"/>: its icon, its name and its value.</summary>
sealed class AttributeBarItem : Row
{
    /// <summary>A change is animated only after the bar has slid in.</summary>
    const float AnimationDelay = .3f;

    static readonly SKColor NameColor = Colors.Rgb(0xd9d0f5);

    readonly GameStage game;
    readonly AttributeStyle attribute;
    readonly IconTile iconTile;
    readonly AnimatedNumber number;
    bool hasValue;

    public AttributeBarItem(GameStage game, AttributeStyle attribute) : base(Gap.Tight)
    {
        this.game = game;
        this.attribute = attribute;
        var label = new Label("", TextStyle.Lead, SKColors.White);
        number = new AnimatedNumber(this, value => label.Text = $"{value:#,0}");
        iconTile = new IconTile(attribute.Icons[0], 44, attribute.Color, round: true);
        var name = new Label(game.Text(attribute.NameTextId).Trim(), TextStyle.Tiny, NameColor);
        TooltipText = game.Text(attribute.PurposeTextId);
        Add(iconTile);
        Add(new Column { name, label });
    }

    /// <summary>Shows the current value. Returns true if it differs from the one shown before.</summary>
    public bool Refresh()
    {
        var value = attribute.ValueOf(game.PlayerData);
        if (hasValue && value == number.Value) return false;
        if (!hasValue)
        {
            hasValue = true;
            number.Set(value);
            return false;
        }
        var hasIncreased = value > number.Value;
        number.CountTo(value, AnimationDelay);
        After(AnimationDelay, () =>
        {
            iconTile.Pop();
            // Particles are drawn above all popups, so a bar that lies under one throws none.
            if (hasIncreased && IsInSubtreeOf(Stage.Popups.Top ?? Stage.Root)) createTalentEffect();
        });
        return true;
    }

    /// <summary>Throws a few of the attribute's icons out of its tile.</summary>
    void createTalentEffect() => iconTile.TossIcons(Stage.Random.Next(5, 10), 26, attribute.Icons);
}
