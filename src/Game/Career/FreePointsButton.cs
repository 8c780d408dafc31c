using LanternStreet.Game.Career.Mirror;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career;

/// <summary>A button that shows the player's free points and opens the <see cref="RadarPanel"/>. Hidden without any.</summary>
sealed class FreePointsButton : Row
{
    /// <param name="game">The stage.</param>
    /// <param name="onPanelClosed">Called after the points may have been spent.</param>
    /// <param name="neededForJob">See <see cref="RadarPanel"/>.</param>
    /// <param name="isSmall">Whether it is as low as the buttons of a list.</param>
    public FreePointsButton(GameStage game, Action onPanelClosed, Attributes? neededForJob = null, bool isSmall = false)
    {
        CanShrink = false;
        var button = AddChild(new Button("", small: isSmall)
        {
            Name = "points.open",
            Kind = ButtonKind.Good,
            Icon = "star",
            Pressed = OpenPanel,
        });
        Add(new StateSubscription(game, () =>
        {
            button.Text = string.Format(game.Text(Txt.SpendPoints), game.PlayerData.point);
            Visible = game.PlayerData.point > 0;
        }));

        void OpenPanel()
        {
            var panel = new RadarPanel(game, neededForJob: neededForJob);
            panel.Closed += onPanelClosed;
            panel.Open(game);
        }
    }

    /// <summary>Puts the button into the top right corner of a venue's room.</summary>
    public FreePointsButton InRoomCorner() => this.Dock(Alignment.End, Alignment.Start).Margin(Gap.Edge);

    static class Txt
    {
        public const int SpendPoints = 730003;
    }
}
