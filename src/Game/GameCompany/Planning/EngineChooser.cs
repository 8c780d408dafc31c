using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>The engines that a game can be made with. The licence of another maker's engine is bought once.</summary>
sealed class EngineChooser : Column
{
    readonly GameStage game;
    readonly GamePlan plan;
    readonly Action<GameEngine> choose;

    public EngineChooser(GameStage game, GamePlan plan, Action<GameEngine> choose) : base(Gap.Inner)
    {
        this.game = game;
        this.plan = plan;
        this.choose = choose;
        foreach (var engine in game.PlayerData.gameCompanyBase.gameEngines)
        {
            Add(new OptionCard(
                new Picture($"studio/{engine.icon}", OptionCard.PictureSize, OptionCard.PictureSize) { Radius = 0, CropsToFill = false },
                engine.name,
                [
                    BonusesOf(engine),
                    engine.commision == 0
                        ? null
                        : new Label(string.Format(game.Text(Txt.ShareOfSales), engine.commision), TextStyle.Note, Theme.Soft),
                ],
                new OptionNumber(
                    game.StudioText(GameCommonTxt.Licence),
                    engine.unlock ? game.Text(Txt.Owned) : WalletView.FormatMoney(game, engine.cost)))
            {
                Name = $"plan.option.{engine.id}",
                IsSelected = engine == plan.Engine,
                Pressed = () => ChooseOrBuy(engine),
            });
        }
    }

    Grid BonusesOf(GameEngine engine) => new Grid(columns: 2, Gap.Tiny).WithChildren(engine.qualityList.Select((percent, index) =>
        percent == 0
            ? null
            : new Label($"{game.StudioText(GameCommonTxt.Bonuses[index])} +{percent}%", TextStyle.Note.Strong, Theme.Good).ShrinkToFit()));

    void ChooseOrBuy(GameEngine engine)
    {
        if (engine.unlock)
        {
            choose(engine);
            return;
        }
        var refusal = game.DataManager.GamePlans.RefusalOfEngine(engine);
        var later = new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var buy = new Button(game.Text(SharedTxt.Buy))
        {
            Name = "plan.engine.buy",
            Price = WalletView.FormatMoney(game, engine.cost),
            Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
            Pressed = () =>
            {
                game.DataManager.GamePlans.BuyEngine(engine);
                choose(engine);
            },
        };
        var explanation = refusal == null ? string.Format(game.Text(Txt.BuyExplanation), engine.commision) : game.Text(refusal);
        if (refusal == null && MissingAfter(engine) is > 0 and var missing) explanation = string.Format(game.Text(Txt.TooDearForGame), missing);
        var title = string.Format(game.Text(Txt.BuyLicence), engine.name);
        new ConfirmDialog("gear", Theme.Info, title, explanation, DuesCheck.LabelOf(game, engine.cost), later, buy).Open(game);
    }

    /// <summary>The funds that the planned game would lack after buying an engine's licence.</summary>
    long MissingAfter(GameEngine engine) =>
        (game.DataManager.GamePlans.Preview(plan with { Engine = engine })?.NeededFunds ?? 0) + engine.cost - game.PlayerData.gameCompanyBase.funds;

    static class Txt
    {
        public const int TooDearForGame = 765119;
        public const int Owned = 765105;
        public const int BuyLicence = 765106;
        public const int BuyExplanation = 765107;
        public const int ShareOfSales = 765118;
    }

    static class GameCommonTxt
    {
        public const int Licence = 43086;

        /// <summary>In the order of <see cref="GameEngine.qualityList"/>.</summary>
        public static readonly int[] Bonuses = [43164, 43017, 43018, 43019, 43020];
    }
}
