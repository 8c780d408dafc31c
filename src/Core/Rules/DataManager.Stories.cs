namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    /// <summary>
    /// Gives a life the stories that may happen to it. It gets them once: those that were told do not begin again.
    /// </summary>
    void InitStories()
    {
        if (PlayerData.hasStories) return;
        PlayerData.hasStories = true;
        if (PlayerData.mainEvent.Count == 0) PlayerData.mainEvent.AddRange(GameData.AllMainEvents.Select(row => row with { }));

        // A life from before the newest stories were written still has to hear of those.
        var waiting = PlayerData.triggerEventList;
        if (waiting.Exists(story => IsNewest(story.id))) return;
        var unknown = GameData.AllEventControls.Where(row => waiting.Count == 0 || IsNewest(row.id));
        waiting.AddRange(unknown.Select(row => row with { }).ToList());

        static bool IsNewest(int story) => story is >= 50001 and <= 50004;
    }
}
