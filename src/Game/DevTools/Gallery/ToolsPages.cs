using LanternStreet.Game.DevTools.Tools;

namespace LanternStreet.Game.DevTools;

/// <summary>The pages of the developer tools.</summary>
sealed class ToolsPages : IGalleryPageSet
{
    static readonly string[] Names = ["timers", "calendar", "figures", "achievements", "colliders", "connection"];

    public IEnumerable<GalleryPage> Pages =>
        Names.Select((name, index) => new GalleryPage($"tools-{name}", SampleScenes.City, game => new ToolsPanel(game, index)));
}
