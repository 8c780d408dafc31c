using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Boxes;

namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>The sizes of a game. A larger one earns more, but needs far more quality, so each shows what the team can reach now.</summary>
sealed class SizeChooser : Column
{
    const float SmallestBox = 84;
    const float BoxStep = 24;

    public SizeChooser(GameStage game, GamePlan plan, Action<GameProjectPre> choose) : base(Gap.Inner)
    {
        var rules = game.DataManager.GamePlans;
        var quality = game.DataManager.DevelopmentStages.EstimateQuality(plan.Engine);
        Add(new Label(string.Format(game.Text(Txt.TeamQuality), $"{RoundToTwoDigits(quality):#,0}"), TextStyle.Body, Theme.Soft));
        foreach (var (index, row) in rules.PresetsOf(GamePresetKind.Size).Index())
        {
            var changed = plan with { Size = row };
            var refusal = rules.RefusalOfSize(row);
            var box = new GameBoxPicture(PlanFigures.CoverOf(changed), SmallestBox + index * BoxStep);
            var figures = rules.Preview(changed) is { } forecast
                ? new Row(Gap.Inner).WithChildren(PlanFigure.Of(game, forecast).Select(figure => figure.Grow()))
                : null;
            Add(new OptionCard(
                new Row { box }.FixedWidth(OptionCard.PictureSize),
                game.StudioText(row.nameId),
                [
                    refusal == null ? figures : new Label(game.Text(refusal), TextStyle.Note.Strong, Theme.Bad),
                    OfferNote(game, index) ?? (Element)new QualityScale(game, GameSize.Find(row.nameId), quality),
                ])
            {
                Name = $"plan.option.{row.id}",
                IsSelected = row == plan.Size,
                Disabled = refusal != null,
                Pressed = () => choose(row),
            });
        }
    }

    /// <summary>Says when the company is offered the office that a size needs, if that is the next one. Null otherwise.</summary>
    static Label? OfferNote(GameStage game, int sizeIndex)
    {
        var funds = game.DataManager.CompanyEventQueue.FundsForNextOffice;
        return funds > 0 && sizeIndex == game.PlayerData.gameCompanyBase.officeLevel
            ? new Label(string.Format(game.Text(Txt.NextOffice), funds), TextStyle.Note, Theme.Soft)
            : null;
    }

    /// <summary>An estimate with more digits would look exact.</summary>
    static double RoundToTwoDigits(double estimate)
    {
        if (estimate < 1) return 0;
        var unit = Math.Pow(10, Math.Floor(Math.Log10(estimate)) - 1);
        return Math.Round(estimate / unit) * unit;
    }

    static class Txt
    {
        public const int TeamQuality = 765117;
        public const int NextOffice = 769705;
    }
}
