using LanternStreet.Game.DevTools.Tools;

namespace LanternStreet.Game.DevTools;

/// <summary>The pages of the developer tools.</summary>
sealed class ToolsPages : IGalleryPageSet
{
    static readonly string[] Names = ["timers", "calendar", "figures", "achievements", "colliders", "connection"];

    public IEnumerable<GalleryPage> Pages =>
    [
        .. Names.Select((name, index) => new GalleryPage($"tools-{name}", SampleScenes.City, game => new ToolsPanel(game, index))),
        new("tools-tiles", SampleScenes.City, TileEditor),
    ];

    /// <summary>Lays a small pyramid.</summary>
    static MatchLevelEdit TileEditor(GameStage game)
    {
        var editor = new MatchLevelEdit(game);
        editor.After(.2f, () =>
        {
            var center = editor.Find("tiles.field")!.StageCenter;
            foreach (var (x, y) in ((float, float)[])[(-80, 0), (0, 0), (80, 0), (-40, -40), (40, -40), (0, -80)])
            {
                game.PointerPressed(center + new SKPoint(x, y));
                game.PointerReleased(center + new SKPoint(x, y));
            }
        });
        return editor;
    }
}
