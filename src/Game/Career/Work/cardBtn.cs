using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Work;

/// <summary>The event card after a shift. It lies face down; pressing it shows the event, which may ask for an answer.</summary>
public sealed class cardBtn : ZStack
{
    public const float CardWidth = 450;
    const float CardHeight = 740;
    const float Border = 18;
    const float HalfFlipSeconds = .14f;

    /// <summary>The share of the <see cref="ReadingTime"/> that even the quickest reader needs.</summary>
    const float QuickestReading = .35f;

    readonly GameStage game;
    readonly Employer employer;
    WorkCard? currentCard;
    bool isFaceDown = true;
    bool isFlipping;

    /// <summary>Called each time the card shows a new face, and when it is finished.</summary>
    public required Action Turned { get; init; }

    /// <summary>Whether the card asks for an answer.</summary>
    public bool AwaitsAnswer => currentCard is { AwaitsAnswer: true };

    /// <summary>Whether the card waits for no answer, and has been face up long enough to be read.</summary>
    public bool IsFinished { get; private set; }

    WorkCardRules Cards => game.DataManager.WorkCards;

    /// <param name="game">The stage.</param>
    /// <param name="employer">The player's employer.</param>
    /// <param name="dealtCard">The shift's card. Null shows that nothing happened.</param>
    internal cardBtn(GameStage game, Employer employer, WorkCard? dealtCard)
    {
        this.game = game;
        this.employer = employer;
        currentCard = dealtCard;
        FixedWidth = CardWidth;
        FixedHeight = CardHeight;
        var back = AddChild(new Pressable
        {
            Name = "work.card",
            AlignSelf = Alignment.Stretch,
            Surface = FlipCard.BackSurface,
            Padding = (Gap.Huge, 56),
            ClickSound = 0,
            Pressed = BackToFront,
        });
        back.Add(new Label(game.Text(Txt.SomethingHappened), TextStyle.Lead, SKColors.White)
            .Centered()
            .Grow()
            .AlignSelf(Alignment.End));
    }

    /// <summary>Turns the card face up. Does nothing if it was turned before.</summary>
    public void BackToFront()
    {
        if (!isFaceDown) return;
        isFaceDown = false;
        Flip();
    }

    /// <summary>Answers a waiting question with its first option, and shows the result.</summary>
    public void AnswerWithFirstOptions()
    {
        if (!AwaitsAnswer) return;
        currentCard = Cards.AnswerWithFirstOptions(currentCard!);
        isFaceDown = false;
        Flip();
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        PointTowards(0, -14);
    }

    void Answer(WorkCard card, int answer)
    {
        if (isFlipping) return;
        currentCard = Cards.Answer(card, answer);
        Flip();
    }

    /// <summary>Flips the card to show the current event, which is already applied.</summary>
    void Flip()
    {
        isFlipping = true;
        ResetVisualOffset();
        game.Sound.Play(Sfx.StepStop);
        Animate(HalfFlipSeconds, progress => ScaleX = 1 - progress, Ease.InSine).Then(() =>
        {
            Clear();
            Add(CreateFront(currentCard));
            isFlipping = false;
            Turned();
            if (!AwaitsAnswer) After(currentCard == null ? 0 : QuickestReading * ReadingTime.Of(TextOf(currentCard)), Finish);
            Animate(HalfFlipSeconds, progress => ScaleX = progress, Ease.OutSine);
        });
    }

    void Finish()
    {
        IsFinished = true;
        Turned();
    }

    string TextOf(WorkCard? card) => card == null ? game.Text(Txt.NothingHappened) : Cards.GetDes(card.Card);

    Column CreateFront(WorkCard? card)
    {
        var picture = new WorkCardPicture(game, employer, card, CardWidth - 2 * Border);
        var effect = card?.Effect ?? default;
        var footer = card is { AwaitsAnswer: true } ? AnswerButtons(card) : [EffectChips(effect.Money, EffectCaption.OfResult(game, effect))];
        var body = new Column(Gap.Block) { Padding = new Padding(Gap.Edge - Border, 0, Gap.Edge - Border, Gap.Edge - Border) }
            .WithChildren([new Space(), new Label(TextOf(card), TextStyle.Lead).Centered(), new Space(), .. footer]);
        return new Column { AlignSelf = Alignment.Stretch, Padding = Border, Surface = DrawFront }
            .WithChildren([picture, body.Grow()]);
    }

    IEnumerable<Element> AnswerButtons(WorkCard card) => card.Card.options.Select((_, answer) => AnswerButton(card, answer));

    /// <summary>The button of an answer, with everything that it is certain to cost and to bring.</summary>
    Column AnswerButton(WorkCard card, int answer)
    {
        var effect = Cards.CertainEffectOf(card, answer);
        var button = new Button(game.Text(card.Card.options[answer]))
        {
            Name = $"work.answer.{answer}",
            Kind = ButtonKind.Secondary,
            IsDefaultFocus = true,
            IsCostly = true,
            Price = effect.Money < 0 ? $"{-effect.Money}" : null,
            Pressed = () => Answer(card, answer),
        };
        var chips = EffectChips(Math.Max(effect.Money, 0), EffectCaption.OfOffer(game, effect).Where(caption => caption.Amount != 0));
        return new Column(Gap.Tiny) { button, chips.WithChildren(OverspendingWarning.ChipsOf(game, -effect.Money)) };
    }

    Flow EffectChips(int money, IEnumerable<EffectCaption> others)
    {
        var effects = EffectCaption.ForChange(game, SharedTxt.Money, money, "coin").Concat(others);
        return new Flow(Gap.Tight).WithChildren(effects.Select(effect => effect.ToChip())).AlignSelf(Alignment.Center);
    }

    static void DrawFront(SKCanvas canvas, Element front)
    {
        canvas.Shadow(0, 0, front.Width, front.Height, 40, 20, .35f, 14);
        canvas.Box(0, 0, front.Width, front.Height, SKColors.White, 40);
    }

    static class Txt
    {
        public const int NothingHappened = 11451;
        public const int SomethingHappened = 69043;
    }
}
