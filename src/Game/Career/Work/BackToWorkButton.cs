using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Work;

/// <summary>The button that leads staff from the customers' part of their building back to today's shift.</summary>
static class BackToWorkButton
{
    /// <summary>Creates the button, or returns null if the player has no shift in this building today.</summary>
    public static Button? Create(GameStage game, VenuePanel venue)
    {
        if (!WorkplacePanel.IsPlayersWorkplace(game, venue.Sence.id) || !game.DataManager.Work.HasShiftToday) return null;
        return new Button(game.Text(Txt.BackToWork), small: true)
        {
            Name = "venue.work",
            Kind = ButtonKind.Secondary,
            Icon = "case",
            Pressed = EnterAsStaff,
        };

        void EnterAsStaff()
        {
            venue.Close();
            game.Doors.Enter(venue.Sence.id);
        }
    }

    static class Txt
    {
        public const int BackToWork = 735500;
    }
}
