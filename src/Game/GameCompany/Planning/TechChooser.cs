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
        if (kind == ResearchKind.GameType)
            return game.DataManager.IndustryNews.PopularProject?.typeId == tech.TechId ? PopularMark() : null;

        // A content is in fashion only with the popular type.
        var forecast = game.DataManager.GamePlans.Preview(plan with { ContentId = tech.TechId });
        var isPopular = forecast is { IsPopular: true };
        if (forecast is not { KnownFit: > 0 and var fit }) return isPopular ? PopularMark() : null;
        return new Column { PlanFigures.HeartsOfFit(fit).AlignSelf(Alignment.Center), isPopular ? PopularMark() : null };

        Column PopularMark() => new()
        {
            new Label(game.Text(Txt.Popular), TextStyle.Tiny.Strong, Theme.Info).ShrinkToFit().Centered(),
            game.DataManager.IndustryNews.DaysLeftOfFashion is { } days
                ? new Label(string.Format(game.Text(SharedTxt.DaysLeft), days), TextStyle.Tiny.Strong, Theme.Bad).ShrinkToFit().Centered()
                : null,
        };
    }

    static class Txt
    {
        public const int Popular = 765103;
    }
}
