namespace LanternStreet.Game.Shell.Readouts;

/// <summary>One attribute in the <see cref="AttributeBar"/>: its icon, its value, and a button that spends free points.</summary>
sealed class AttributeBarItem : Row
{
    /// <summary>A change is animated only after the bar has slid in.</summary>
    const float AnimationDelay = .3f;

    readonly GameStage game;
    readonly AttributeStyle attribute;
    readonly IconTile iconTile;
    readonly AnimatedNumber number;
    readonly IconButton? plusButton;
    bool hasValue;

    public AttributeBarItem(GameStage game, AttributeStyle attribute, bool canSpendPoints) : base(Gap.Tight)
    {
        this.game = game;
        this.attribute = attribute;
        var label = new Label("", TextStyle.Lead, SKColors.White);
        number = new AnimatedNumber(this, value => label.Text = value.ToString());
        iconTile = AddChild(new IconTile(attribute.Icons[0], 40, attribute.Color, round: true));
        Add(new Column
        {
            new Label(game.Text(attribute.NameTextId).Trim(), TextStyle.Tiny, SKColors.White.Fade(.8f)).ShrinkToFit(),
            label,
        });
        if (canSpendPoints) plusButton = AddChild(new IconButton("plus", SpendPoints, size: 36) { ClickSound = Sfx.Good });
    }

    /// <summary>Shows the current value. Returns true if it differs from the one shown before.</summary>
    public bool Refresh()
    {
        if (plusButton != null) plusButton.Visible = game.PlayerData.point > 0;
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
            if (hasIncreased) createTalentEffect();
        });
        return true;
    }

    void SpendPoints() => game.DataManager.ChangePro(attribute.Kind);

    /// <summary>Throws a few of the attribute's icons out of its tile.</summary>
    void createTalentEffect() => iconTile.TossIcons(Stage.Random.Next(5, 10), 26, attribute.Icons);
}
