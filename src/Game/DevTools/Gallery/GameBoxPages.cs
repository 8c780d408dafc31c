using LanternStreet.Game.GameCompany.Boxes;

namespace LanternStreet.Game.DevTools;

/// <summary>The boxes of games: every theme, genre and graphic style, and a box that is still empty.</summary>
sealed class GameBoxPages : IGalleryPageSet
{
    const int Columns = 6;
    const float LargeBox = 300;
    const float SmallBox = 104;

    public IEnumerable<GalleryPage> Pages => [new("game-boxes", Boxes)];

    static Column Boxes(GameStage game)
    {
        var covers = game.GameData.AllGameProjects
            .Where(project => project.degree == 1)
            .DistinctBy(project => project.contentId)
            .Select((project, index) => CoverOf(game, project, GraphicStyle.All[index % GraphicStyle.All.Count]))
            .ToList();
        var largeBoxes = covers.Select(cover => new GameBoxPicture(cover, LargeBox).AlignSelf(Alignment.Center));
        var page = new Column(Gap.Edge) { Width = Stage.Width, Height = Stage.Height };
        page.WithSurface(Surfaces.Warm, Gap.Edge);
        page.Add(new Grid(Columns, Gap.Edge).WithChildren(largeBoxes));
        page.Add(new Row(Gap.Block)
        {
            new GameBoxPicture(new GameCover("", 0, 0, 0), LargeBox),
        }.WithChildren(covers.Select(cover => new GameBoxPicture(cover, SmallBox))));
        return page;
    }

    static GameCover CoverOf(GameStage game, GameProject project, int styleId) =>
        new(game.DataManager.IndustryNews.NameOfTech(project.contentId), project.typeId, project.contentId, styleId);
}
