using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Work;

/// <summary>The event card after a shift. It lies face down; pressing it draws the event, which may ask for an answer.</summary>
public sealed class cardBtn : ZStack
{
    const float CardWidth = 400;
    const float CardHeight = 564;
    const float PictureHeight = 190;
    const float HalfFlipSeconds = .14f;

    static readonly TextStyle EventStyle = TextStyle.Lead with { Size = 25 };

    readonly GameStage game;
    readonly Employer employer;

    WorkCardRules Cards => game.DataManager.WorkCards;

    internal cardBtn(GameStage game, Employer employer)
    {
        this.game = game;
        this.employer = employer;
        FixedWidth = CardWidth;
        FixedHeight = CardHeight;
        Add(new Pressable
        {
            Name = "work.card",
            TooltipText = game.Text(Txt.TurnOver),
            AlignSelf = Alignment.Stretch,
            Surface = FlipCard.BackSurface,
            ClickSound = 0,
            Pressed = () => BackToFront(Cards.Deal()),
        });
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        PointTowards(0, -14);
    }

    /// <summary>Flips the card to show an event that is already applied. Null shows that nothing happened.</summary>
    void BackToFront(WorkCard? card)
    {
        ResetVisualOffset();
        game.Sound.Play(Sfx.StepStop);
        Animate(HalfFlipSeconds, progress => ScaleX = 1 - progress, Ease.InSine).Then(() =>
        {
            Clear();
            Add(CreateFront(card));
            Animate(HalfFlipSeconds, progress => ScaleX = progress, Ease.OutSine);
        });
    }

    Column CreateFront(WorkCard? card)
    {
        var front = new Column(Gap.Block)
        {
            AlignSelf = Alignment.Stretch,
            Padding = new Padding(Gap.Edge, PictureHeight + Gap.Edge, Gap.Edge, Gap.Edge),
            Surface = DrawFront,
        };
        var text = card == null ? game.Text(Txt.NothingHappened) : Cards.GetDes(card.Card);
        var footer = card is { AwaitsAnswer: true } ? AnswerButtons(card) : [EffectChips(card?.Effect ?? default)];
        return front.WithChildren([new Space(), new Label(text, EventStyle).Centered(), new Space(), .. footer]);
    }

    IEnumerable<Element> AnswerButtons(WorkCard card) => card.Card.options.Select((textId, index) => new Button(game.Text(textId))
    {
        Name = $"work.answer.{index}",
        Kind = index == 0 ? ButtonKind.Main : ButtonKind.Secondary,
        Pressed = () => BackToFront(Cards.Answer(card, index)),
    });

    Flow EffectChips(StatChange effect)
    {
        EffectCaption[] outcomes =
        [
            .. EffectCaption.ForChange(game, SharedTxt.Money, effect.Money, "coin"),
            .. EffectCaption.ForVitals(game, effect.Energy, effect.Health, effect.Pressure),
            .. EffectCaption.ForAttributes(game, effect.Attributes),
        ];
        return new Flow(Gap.Tight).WithChildren(outcomes.Select(outcome => outcome.ToChip())).AlignSelf(Alignment.Center);
    }

    void DrawFront(SKCanvas canvas, Element front)
    {
        var color = employer.Color;
        var centerX = front.Width / 2;
        var pictureCenterY = PictureHeight / 2 + 18;
        canvas.Shadow(0, 0, front.Width, front.Height, 40, 20, .35f, 14);
        canvas.Box(0, 0, front.Width, front.Height, SKColors.White, 40);
        canvas.GradientBox(18, 18, front.Width - 36, PictureHeight, color.Lighten(.55f), color.Lighten(.1f), 26);
        canvas.Dot(centerX, pictureCenterY, 82, SKColors.White.Fade(.28f));
        canvas.DrawArt($"work/{employer.Art}", SKRect.Create(centerX - 74, pictureCenterY - 66, 148, 132));
    }

    static class Txt
    {
        public const int NothingHappened = 11451;
        public const int TurnOver = 69043;
    }
}
