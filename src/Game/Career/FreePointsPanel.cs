using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career;

/// <summary>The five attributes, each with a button that spends free points on it.</summary>
sealed class FreePointsPanel : HeaderSheet
{
    const float PanelWidth = 760;
    const float IconSize = 56;

    readonly GameStage game;
    readonly Attributes required;

    /// <param name="game">The stage.</param>
    /// <param name="required">The values that the player needs, which are shown beside their own. 0 is none.</param>
    public FreePointsPanel(GameStage game, Attributes required = default) : base(null, game.Text(SharedTxt.TalentPoints), "", Theme.Good)
    {
        this.game = game;
        this.required = required;
        FixedWidth = PanelWidth;
        var pointsLabel = new Label("", TextStyle.Lead, Theme.Price);
        Add(pointsLabel);
        Add(new StateSubscription(game, () =>
            pointsLabel.Text = string.Format(game.Text(Txt.PointsLeft), game.PlayerData.point)));
        foreach (var attribute in AttributeStyle.All) Add(AttributeRow(attribute));
        // Whoever spends for a requirement needs single attributes.
        if (required == default) Add(SpendPointsButtons.CreateEvenButton(game).AlignSelf(Alignment.End));
        Add(new Label(game.Text(Txt.SpendingIsFinal), TextStyle.Note, Theme.Soft));
    }

    Row AttributeRow(AttributeStyle attribute)
    {
        var valueLabel = new Label("", TextStyle.Head);
        return new Row(Gap.Block)
        {
            new IconTile(attribute.Icons[0], IconSize, attribute.Color, round: true),
            new Label(game.Text(attribute.NameTextId).Trim(), TextStyle.Lead).Grow(),
            valueLabel,
            new SpendPointsButtons(game, attribute.Kind, $"points.{attribute.Kind}"),
            new StateSubscription(game, () => ShowValue(valueLabel, attribute.ValueOf(game.PlayerData), required[attribute.Kind])),
        };
    }

    static void ShowValue(Label label, int value, int needed)
    {
        label.Text = needed == 0 ? $"{value}" : $"{value}/{needed}";
        if (needed != 0) label.Color = value >= needed ? Theme.Good : Theme.Bad;
    }

    static class Txt
    {
        public const int PointsLeft = 730004;
        public const int SpendingIsFinal = 730005;
    }
}
