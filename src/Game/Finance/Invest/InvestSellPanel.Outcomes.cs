using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Invest;

// The card that shows an outcome, and the answers to it.
public sealed partial class InvestSellPanel
{
    void ShowOutcome(SaleOutcome outcome)
    {
        Closable = false;
        ShowRingButton(null);
        table.ShowOutcome(outcome);
        if (!InvestmentSale.IsOffer(outcome)) game.Sound.Play(Sfx.Oh);
        var style = SaleOutcomeStyle.Of(outcome);
        ShowCard(game.Text(style.NameTextId), [StoryLabel(style.StoryTextIds), .. Details(outcome)], AnswersTo(outcome));
    }

    /// <summary>
    /// Shows a card, and its answers below it. A single answer stands inside the card, so that a second click on it cannot turn down
    /// the next offer.
    /// </summary>
    void ShowCard(string title, IEnumerable<Element> details, params IReadOnlyList<Button> answers)
    {
        var card = new Column(Gap.Block) { new Label(title, TextStyle.Title).Centered() }
            .WithChildren(details)
            .WithSurface(Surfaces.Warm, Gap.Edge);
        card.Justify = Alignment.Center;
        if (answers is [var onlyAnswer])
        {
            card.Add(onlyAnswer.AlignSelf(Alignment.Center));
            answers = [];
        }
        ShowSide([card.Grow(), .. answers]);
        card.Pop(.04f);
    }

    Label StoryLabel(int[] textIds) => new Label(game.TextInTurn(textIds), TextStyle.Body, Theme.Soft).Centered();

    /// <summary>The amount that an outcome brings or destroys, and the other effects of an offer.</summary>
    IEnumerable<Element> Details(SaleOutcome outcome)
    {
        var value = InvestmentSale.IsOffer(outcome) ? sale.PriceOf(outcome) : sale.GainOf(outcome);
        if (value == 0) yield break;
        yield return new Row(Gap.Inner)
        {
            new Icon("coin", 48, Theme.Gold),
            new Label($"{value:+#,0;−#,0}", TextStyle.Figure, value > 0 ? Theme.Good : Theme.Bad),
        }.AlignSelf(Alignment.Center);
        if (outcome is SaleOutcome.SmallLoss or SaleOutcome.LargeLoss && OverspendingWarning.LabelOf(game, -value) is { } warning)
            yield return warning;
        if (value < 0) yield break;
        yield return EffectChips(sale.IsOver
            ? EffectCaption.OfResult(game, sale.Effect)
            : EffectCaption.OfOffer(game, sale.EffectOf(outcome)));
    }

    Button[] AnswersTo(SaleOutcome outcome) => outcome switch
    {
        SaleOutcome.NoBuyer or SaleOutcome.SmallLoss or SaleOutcome.LargeLoss when sale.LossOf(outcome) == 0 =>
            [new(game.Text(SharedTxt.Continue)) { Name = "sale.accept", Pressed = Accept }],
        SaleOutcome.Ruin =>
        [
            DiamondButton(CanGoOn ? Txt.KeepInvestment : Txt.KeepUnsold, outcome),
            new(game.Text(Txt.GiveUp)) { Name = "sale.accept", Kind = ButtonKind.Secondary, IsCostly = true, Pressed = ReadyInvestFail },
        ],
        SaleOutcome.SmallLoss or SaleOutcome.LargeLoss =>
        [
            DiamondButton(Txt.PayDiamondsInstead, outcome),
            new(game.Text(Txt.PayDamages))
            {
                Name = "sale.accept",
                Kind = ButtonKind.Secondary,
                Price = $"{sale.LossOf(outcome):#,0}",
                Pressed = PayDamages,
            },
        ],
        _ =>
        [
            new(game.Text(SharedTxt.Sell)) { Name = "sale.accept", IsCostly = true, Pressed = () => sellLogic(outcome) },
            new(game.Text(Txt.Decline)) { Name = "sale.decline", Kind = ButtonKind.Secondary, IsCostly = true, Pressed = Decline },
        ],
    };

    Button DiamondButton(int textId, SaleOutcome outcome) => new(game.Text(textId))
    {
        Name = "sale.diamonds",
        Kind = ButtonKind.Gem,
        Price = $"{InvestmentSale.DiamondsAgainst(outcome)}",
        Pressed = PayDiamonds,
    };

    void Accept()
    {
        sale.Accept();
        ShowChoices();
    }

    void Decline()
    {
        sale.Decline();
        ShowChoices();
    }

    void PayDamages()
    {
        game.Sound.Play(Sfx.Buy);
        Accept();
    }

    void PayDiamonds()
    {
        if (!sale.PayDiamonds())
        {
            game.GlobalTip.OfferDiamondClip();
            return;
        }
        game.Sound.Play(Sfx.Good);
        table.ShowRescue();
        ShowChoices();
    }

    /// <summary>Asks before the investment is given up.</summary>
    void ReadyInvestFail()
    {
        var question = string.Format(game.Text(Txt.GiveUpQuestion), sale.Name, $"{sale.Cost:#,0}");
        var backButton = new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var giveUpButton = new Button(game.Text(Txt.GiveUp)) { Name = "sale.giveup", Kind = ButtonKind.Danger, Pressed = Accept };
        new ConfirmDialog("warn", Theme.Bad, "", question, backButton, giveUpButton).Open(game);
    }

    void sellLogic(SaleOutcome offer)
    {
        sale.Accept();
        Closable = true;
        ringControls.Clear();
        table.ShowSale();
        game.Sound.Play(Sfx.Cash);
        table.Add(new LeavesSpwan(table.Width, table.Height));
        var doneButton = new Button(game.Text(SharedTxt.Continue)) { Name = "sale.done", Pressed = Close };
        ShowCard(game.Text(Txt.SoldFor), [StoryLabel(Txt.SoldStories), .. Details(offer)], doneButton);
    }
}
