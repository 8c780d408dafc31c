namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>The types or the contents of games. A content shows how well it fits the chosen type, if the company has found out.</summary>
sealed class TechChooser : Grid
{
    const int TilesPerRow = 4;

    readonly GameStage game;
    readonly GamePlan plan;

    public TechChooser(GameStage game, GamePlan plan, ResearchKind kind, Action<int> choose) : base(TilesPerRow, Gap.Inner)
    {
        this.game = game;
        this.plan = plan;
        var chosenId = kind == ResearchKind.GameType ? plan.TypeId : plan.ContentId;
        foreach (var tech in game.DataManager.GamePlans.TechsOf(kind))
        {
            var refusal = game.DataManager.GamePlans.RefusalOfTech(tech);
            Add(new TechTile(tech.TechId, game.DataManager.IndustryNews.NameOfTech(tech.TechId), MarkOf(tech, kind), refusal != null)
            {
                Name = $"plan.option.{tech.TechId}",
                IsSelected = tech.TechId == chosenId,
                Pressed = () =>
                {
                    if (refusal == null) choose(tech.TechId);
                    else game.GlobalTip.showTips(game.Text(refusal), CreateGamePanel.RefusalSeconds);
                },
            });
        }
    }

    Element? MarkOf(GameCompanyTech tech, ResearchKind kind)
    {
        if (kind == ResearchKind.GameContent
            && game.DataManager.GamePlans.Preview(plan with { ContentId = tech.TechId }) is { KnownFit: > 0 and var fit })
            return PlanFigures.HeartsOfFit(fit);
        var isPopular = game.DataManager.IndustryNews.PopularProject is { } popular
            && (kind == ResearchKind.GameType ? popular.typeId == tech.TechId : popular.contentId == tech.TechId);
        return isPopular ? new Label(game.Text(Txt.Popular), TextStyle.Tiny.Strong, Theme.Info).ShrinkToFit() : null;
    }

    static class Txt
    {
        public const int Popular = 765103;
    }
}
