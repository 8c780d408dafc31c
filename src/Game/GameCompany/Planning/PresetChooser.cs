using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>The dimensions or the styles of a game, with what the game would cost and bring with each.</summary>
sealed class PresetChooser : Grid
{
    const int CardsPerRow = 2;
    const float TightPadding = 10;
    const float SmallPicture = 116;
    const float LargePicture = 264;

    public PresetChooser(GameStage game, GamePlan plan, GamePresetKind kind, Action<GameProjectPre> choose) : base(CardsPerRow, Gap.Inner)
    {
        var rules = game.DataManager.GamePlans;
        var isStyle = kind == GamePresetKind.Style;
        foreach (var row in rules.PresetsOf(kind))
        {
            var isOpen = !rules.IsFirstGame || GamePlanRules.IsSimple(row);
            var details = new Column(Gap.Tiny) { new Label(game.StudioText(row.nameId), TextStyle.Lead).ShrinkToFit() };
            if (!isOpen) details.Add(new Label(game.Text(Txt.FromSecondGameOn), TextStyle.Tiny));
            else if (rules.Preview(isStyle ? plan with { Style = row } : plan with { Dimensions = row }) is { } forecast)
                details.WithChildren(PlanFigure.Of(game, forecast));

            var card = new Card
            {
                Name = $"plan.option.{row.id}",
                IsSelected = row == plan.Style || row == plan.Dimensions,
                Disabled = !isOpen,
                Padding = (Gap.Inner, TightPadding),
                Pressed = () => choose(row),
            };
            card.Add(isStyle
                ? new Row(Gap.Inner) { PictureOf(row, "style", SmallPicture), details.Grow() }
                : new Column(Gap.Inner) { PictureOf(row, "dimensions", LargePicture).AlignSelf(Alignment.Center), details, new Space() }.Grow());
            Add(card);
        }
    }

    static Picture PictureOf(GameProjectPre row, string art, float size) => new($"studio/{art}-{row.id}", size, size);

    static class Txt
    {
        public const int FromSecondGameOn = 765110;
    }
}
