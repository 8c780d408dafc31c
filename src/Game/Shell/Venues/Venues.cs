using LanternStreet.Game.Finance.Estate;

namespace LanternStreet.Game.Shell;

/// <summary>What opens behind the door of each building.</summary>
static class Venues
{
    /// <summary>Enters a building. False if nobody is in yet.</summary>
    public static bool Enter(GameStage game, int senceId)
    {
        VenuePanel? panel = senceId switch
        {
            12 => new AgentPanel(game),
            _ => null,
        };
        panel?.Open();
        return panel != null;
    }
}
