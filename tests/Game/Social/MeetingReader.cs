using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Social;

namespace LanternStreet.Tests.Social;

static class MeetingReader
{
    const int MaxClicks = 80;

    /// <summary>Reads the scene with a friend to its end, gives the first answer each time, and is back in the building.</summary>
    public static void ReadMeeting(this GameStage game)
    {
        Assert.IsAssignableFrom<MeetingScene>(game.Popups.Top);
        for (var clicks = 0; clicks < MaxClicks && game.Popups.Top is MeetingScene scene; clicks++)
        {
            if (scene.AllVisible<Button>().FirstOrDefault() is { } button)
            {
                game.Advance(4);
                game.Press(button);
            }
            else game.PressKey(Key.Space, thenWait: .5);
        }
        Assert.IsAssignableFrom<VenuePanel>(game.Popups.Top);
    }
}
