using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Work;

/// <summary>The button that leads staff from the customers' part of their building to their workplace, also after the shift.</summary>
static class BackToWorkButton
{
    /// <summary>Creates the button, or returns null if the player does not work in this building.</summary>
    public static Button? Create(GameStage game, VenuePanel venue)
    {
        if (!WorkplacePanel.IsPlayersWorkplace(game, venue.Sence.id)) return null;
        return new Button(game.Text(game.DataManager.Work.HasShiftToday ? Txt.BackToWork : Txt.MyJob), small: true)
        {
            Name = "venue.work",
            Kind = ButtonKind.Secondary,
            Icon = "case",
            Pressed = EnterAsStaff,
        };

        void EnterAsStaff()
        {
            venue.Close();
            new WorkplacePanel(game).Open();
        }
    }

    static class Txt
    {
        public const int MyJob = 730056;
        public const int BackToWork = 735500;
    }
}
