using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>The clock tower. In the story it is four minutes slow.</summary>
sealed class ClockTowerView : Node
{
    public ClockTowerView()
    {
        Add(new LitPicture((light, season) => new SceneryPicture("city/tower", light, season).StandAtOrigin()));
        Add(WallClockView.Of(Art.Get("city/tower"))!);
    }
}
