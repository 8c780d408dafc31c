using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career;

/// <summary>A button that shows the player's free points and opens <see cref="FreePointsPanel"/>. Hidden without any.</summary>
sealed class FreePointsButton : Row
{
    /// <param name="game">The stage.</param>
    /// <param name="onPanelClosed">Called after the points may have been spent.</param>
    /// <param name="required">The values that the player is spending points for, if any.</param>
    public FreePointsButton(GameStage game, Action onPanelClosed, Attributes required = default)
    {
        CanShrink = false;
        var button = AddChild(new Button("")
        {
            Name = "points.open",
            Kind = ButtonKind.Good,
            Icon = "star",
            Pressed = () => new FreePointsPanel(game, required) { Closed = onPanelClosed }.Open(game),
        });
        Add(new StateSubscription(game, () =>
        {
            button.Text = string.Format(game.Text(Txt.SpendPoints), game.PlayerData.point);
            Visible = game.PlayerData.point > 0;
        }));
    }

    /// <summary>Puts the button into the top right corner of a venue's room.</summary>
    public FreePointsButton InRoomCorner() => this.Dock(Alignment.End, Alignment.Start).Margin(Gap.Edge);

    static class Txt
    {
        public const int SpendPoints = 730003;
    }
}
