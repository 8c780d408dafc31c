using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Boxes;

namespace LanternStreet.Game.DevTools;

/// <summary>The boxes of games: every theme, genre and graphic style, a box that is still empty, and the games of rivals.</summary>
sealed class GameBoxPages : IGalleryPageSet
{
    const int Columns = 6;
    const float LargeBox = 300;
    const float SmallBox = 104;
    const int RivalColumns = 16;
    const float RivalBox = 152;

    public IEnumerable<GalleryPage> Pages => [new("game-boxes", Boxes), new("game-boxes-rivals", RivalBoxes)];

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

    static Column RivalBoxes(GameStage game)
    {
        var boxes = game.GameData.AllGameCommons
            .Where(row => row.cover != "")
            .DistinctBy(row => row.cover)
            .Select((row, index) => new GameShowNominee(
                game.StudioText(row.id), GraphicStyle.All[index % GraphicStyle.All.Count], RivalId: row.id))
            .Select(rival => new GameBoxPicture(GameCover.Of(game, rival), RivalBox).AlignSelf(Alignment.Center));
        var page = new Column { Width = Stage.Width, Height = Stage.Height };
        page.WithSurface(Surfaces.Warm, Gap.Block);
        page.Add(new Grid(RivalColumns, Gap.Tight).WithChildren(boxes));
        return page;
    }

    static GameCover CoverOf(GameStage game, GameProject project, int styleId) =>
        new(game.DataManager.IndustryNews.NameOfTech(project.contentId), project.typeId, project.contentId, styleId);
}
