namespace LanternStreet.Game.Shell.Readouts;

/// <summary>The buttons that spend free points on an attribute: up to ten, or fifty while the player has as many.</summary>
sealed class SpendPointsButtons : Row
{
    const int ManyPoints = 50;

    /// <param name="game">The stage.</param>
    /// <param name="attribute">The attribute that is raised.</param>
    /// <param name="name">The node name of the button for a few points. The other one has "many" after it.</param>
    public SpendPointsButtons(GameStage game, AttributeKind attribute, string name) : base(Gap.Tight)
    {
        CanShrink = false;
        var life = game.DataManager;
        // The cards align the buttons at the right, where the last one stays when the other disappears.
        var many = AddChild(CreateButton($"{name}.many", () => life.SpendPoints(attribute, ManyPoints)));
        var few = AddChild(CreateButton(name, () => life.ChangePro(attribute)));
        many.Text = $"+{ManyPoints}";
        Add(new StateSubscription(game, () =>
        {
            few.Text = $"+{life.PointsOfNextSpend}";
            few.Visible = life.PointsOfNextSpend > 0;
            many.Visible = game.PlayerData.point >= ManyPoints;
        }));
    }

    /// <summary>The button that spends all free points at once, the same number on each attribute. Hidden without any.</summary>
    public static Row CreateEvenButton(GameStage game)
    {
        var button = new Button(game.Text(Txt.SpendEvenly), small: true)
        {
            Name = "points.even",
            Kind = ButtonKind.Secondary,
            IsCostly = true,
            ClickSound = Sfx.Good,
            Pressed = game.DataManager.SpendPointsEvenly,
        };
        var row = new Row { button };
        row.Add(new StateSubscription(game, () => row.Visible = game.PlayerData.point > 0));
        return row;
    }

    static Button CreateButton(string name, Action pressed) => new("", small: true)
    {
        Name = name,
        Kind = ButtonKind.Good,
        IsCostly = true,
        AllowsRapidPresses = true,
        ClickSound = Sfx.Good,
        Pressed = pressed,
    };

    static class Txt
    {
        public const int SpendEvenly = 714300;
    }
}
