namespace LanternStreet.Game.GameCompany.Boxes;

/// <summary>What the box of a game shows. Anything that is not chosen yet is 0 or empty.</summary>
/// <param name="TypeId">The genre, a row of GameCompanyTechTree.</param>
/// <param name="ContentId">The theme, a row of GameCompanyTechTree.</param>
/// <param name="StyleId">The <see cref="GraphicStyle"/>.</param>
public sealed record GameCover(string Name, int TypeId, int ContentId, int StyleId)
{
    /// <summary>The picture on the box, or null if no theme is chosen. A rival's game has one of its own.</summary>
    public string? Picture { get; init; } = GameCoverLook.ArtOfContent(ContentId);

    public static GameCover Of(GameStage game, MyGameProject project) =>
        Create(game, project.name, project.id, project.name_style);

    public static GameCover Of(GameStage game, OnSaleProject project) =>
        Create(game, project.name, project.projectId, project.name_style);

    public static GameCover Of(GameStage game, SoldProject project) =>
        Create(game, project.name, project.projectId, project.name_style);

    public static GameCover Of(GameStage game, GameShowNominee nominee) =>
        game.GameData.AllGameCommons.Find(nominee.RivalId) is { } rival
            ? new GameCover(nominee.Name, rival.genre, ContentId: 0, nominee.StyleId) { Picture = rival.cover }
            : Create(game, nominee.Name, nominee.ProjectId, nominee.StyleId);

    static GameCover Create(GameStage game, string name, int projectId, int styleId)
    {
        var row = game.GameData.AllGameProjects.Find(projectId);
        return new GameCover(name, row?.typeId ?? 0, row?.contentId ?? 0, styleId);
    }
}
