namespace LanternStreet.Game.Shell.Readouts;

/// <summary>An attribute with its number, and a button that puts free points into it.</summary>
sealed class TalentRow : Row
{
    const float UntilSeen = .3f;

    readonly GameStage game;
    readonly Talent talent;
    readonly IconTile sign;
    readonly AnimatedNumber number;
    readonly IconButton? more;
    bool known;

    public TalentRow(GameStage game, Talent talent, bool spends) : base(Gap.Tight)
    {
        this.game = game;
        this.talent = talent;
        var label = new Label("", TextStyle.Lead, SKColors.White);
        number = new AnimatedNumber(this, value => label.Text = value.ToString());
        sign = AddChild(new IconTile(talent.Icons[0], 40, talent.Color, round: true));
        Add(new Column
        {
            new Label(game.Text(talent.Name).Trim(), TextStyle.Tiny, SKColors.White.Fade(.8f)).ShrinkToFit(),
            label,
        });
        if (spends) more = AddChild(new IconButton("plus", () => game.DataManager.ChangePro(talent.Kind), size: 36) { ClickSound = 83 });
    }

    /// <summary>Shows the life as it is now, and answers whether it has changed.</summary>
    public bool Refresh()
    {
        if (more != null) more.Visible = game.PlayerData.point > 0;
        var value = talent.Of(game.PlayerData);
        if (known && value == number.Value) return false;
        if (!known)
        {
            known = true;
            number.Set(value);
            return false;
        }
        var grew = value > number.Value;
        number.CountTo(value, UntilSeen);
        After(UntilSeen, () =>
        {
            sign.Pop();
            if (grew) createTalentEffect();
        });
        return true;
    }

    /// <summary>Its little symbols jump out of it.</summary>
    void createTalentEffect() => sign.TossIcons(Stage.Random.Next(5, 10), 26, talent.Icons);
}
