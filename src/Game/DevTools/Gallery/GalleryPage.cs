using LanternStreet.Engine.Scene;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.DevTools;

/// <summary>Something to look at, try or hear, alone on the stage.</summary>
public sealed record GalleryPage(string Name, Func<GameStage, Node> Make)
{
    /// <summary>Everything there is: what is built newly gets its page the same day.</summary>
    public static IReadOnlyList<GalleryPage> All { get; } =
    [
        new("city", stage => new Town(stage.GameData, Engine.Drawing.Light.Dusk, Engine.Drawing.Season.Autumn, stage.Dice)),
        new("blocks", BlocksPage.Make),
        new("charts", ChartsPage.Make),
        new("venue", PanelPages.Shop),
        new("list", PanelPages.Clinic),
        new("ask", PanelPages.Estate),
        new("side", PanelPages.Self),
        new("phone", PanelPages.Phones),
        new("paper", PanelPages.Newspaper),
    ];
}
