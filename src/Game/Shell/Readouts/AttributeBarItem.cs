namespace LanternStreet.Game.Shell.Readouts;

/// <summary>One attribute in the <see cref="AttributeBar"/>: its icon, its value, and a button that spends free points.</summary>
sealed class AttributeBarItem : Column
{
    /// <summary>A change is animated only after the bar has slid in.</summary>
    const float AnimationDelay = .3f;

    readonly GameStage game;
    readonly AttributeStyle attribute;
    readonly IconTile iconTile;
    readonly AnimatedNumber number;
    readonly Button? plusButton;
    readonly Label purposeLabel;
    bool hasValue;

    /// <summary>Whether the item also says what the attribute is needed for.</summary>
    public bool ShowsPurpose
    {
        get => purposeLabel.Visible;
        set
        {
            purposeLabel.Visible = value;
            TooltipText = value ? null : purposeLabel.Text;
        }
    }

    public AttributeBarItem(GameStage game, AttributeStyle attribute, bool canSpendPoints) : base(Gap.Tiny)
    {
        this.game = game;
        this.attribute = attribute;
        var label = new Label("", TextStyle.Lead, SKColors.White);
        number = new AnimatedNumber(this, value => label.Text = value.ToString());
        iconTile = new IconTile(attribute.Icons[0], 44, attribute.Color, round: true);
        if (canSpendPoints)
        {
            plusButton = new Button("", small: true)
            {
                Kind = ButtonKind.Good,
                AllowsRapidPresses = true,
                ClickSound = Sfx.Good,
                Pressed = SpendPoints,
            };
        }
        var name = new Label(game.Text(attribute.NameTextId).Trim(), TextStyle.Tiny, AttributeBar.NoteColor);
        Add(new Row(Gap.Tight) { iconTile, new Column { name, label }, plusButton });
        purposeLabel = AddChild(new Label(game.Text(attribute.PurposeTextId), TextStyle.Tiny, AttributeBar.NoteColor));
    }

    /// <summary>Shows the current value. Returns true if it differs from the one shown before.</summary>
    public bool Refresh()
    {
        if (plusButton != null)
        {
            plusButton.Visible = game.DataManager.PointsOfNextSpend > 0;
            plusButton.Text = $"+{game.DataManager.PointsOfNextSpend}";
        }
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

    void SpendPoints() => game.DataManager.ChangePro(attribute.Kind);

    /// <summary>Throws a few of the attribute's icons out of its tile.</summary>
    void createTalentEffect() => iconTile.TossIcons(Stage.Random.Next(5, 10), 26, attribute.Icons);
}
