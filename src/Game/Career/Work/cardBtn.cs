using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Work;

/// <summary>The card at the end of a shift: something small that happened today, and often a decision.</summary>
public sealed class cardBtn : ZStack
{
    const int Quiet = 11451;
    const int TurnMe = 69043;
    const int Money = 81011;
    const int Flip = 48;
    const float Breadth = 400;
    const float Length = 564;
    const float HalfTurn = .14f;
    const float PictureHeight = 190;

    static readonly TextStyle Words = TextStyle.Lead with { Size = 25 };

    readonly GameStage game;
    readonly Employer employer;

    internal cardBtn(GameStage game, Employer employer)
    {
        this.game = game;
        this.employer = employer;
        FixedWidth = Breadth;
        FixedHeight = Length;
        Add(new Pressable
        {
            Name = "work.card",
            TooltipText = game.Text(TurnMe),
            AlignSelf = Alignment.Stretch,
            Surface = FlipCard.BackSurface,
            ClickSound = 0,
            Pressed = () => BackToFront(game.DataManager.WorkCards.Deal()),
        });
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        PointTowards(0, -14);
    }

    /// <summary>Turns over, and tells what has happened already.</summary>
    void BackToFront(WorkCard? card)
    {
        ResetVisualOffset();
        game.Sound.Play(Flip);
        Animate(HalfTurn, at => ScaleX = 1 - at, Ease.InSine).Then(() =>
        {
            Clear();
            Add(Face(card));
            Animate(HalfTurn, at => ScaleX = at, Ease.OutSine);
        });
    }

    Column Face(WorkCard? card) => new Column(Gap.Block)
    {
        AlignSelf = Alignment.Stretch,
        Padding = new Padding(Gap.Edge, PictureHeight + Gap.Edge, Gap.Edge, Gap.Edge),
        Surface = DrawFace,
    }.WithChildren(
    [
        new Space(),
        new Label(card == null ? game.Text(Quiet) : game.DataManager.WorkCards.GetDes(card.Card), Words).Centered(),
        new Space(),
        .. card is { Asks: true } ? Answers(card) : [new Flow(Gap.Tight).WithChildren(Effects(card)).AlignSelf(Alignment.Center)],
    ]);

    IEnumerable<Element> Answers(WorkCard card) => card.Card.options.Select((text, place) => new Button(game.Text(text))
    {
        Name = $"work.answer.{place}",
        Kind = place == 0 ? ButtonKind.Main : ButtonKind.Secondary,
        Pressed = () => BackToFront(game.DataManager.WorkCards.Answer(card, place)),
    });

    IEnumerable<Chip> Effects(WorkCard? card)
    {
        if (card?.Effect is not { } effect) return [];
        return ((IEnumerable<Outcome>)
        [
            .. Outcome.Change(game, Money, effect.Money, "coin"),
            .. Outcome.OnVitals(game, effect.Energy, effect.Health, effect.Pressure),
            .. Outcome.OnTalents(game, effect.Attributes),
        ]).Select(outcome => outcome.ToChip());
    }

    void DrawFace(SKCanvas canvas, Element on)
    {
        canvas.Shadow(0, 0, on.Width, on.Height, 40, 20, .35f, 14);
        canvas.Box(0, 0, on.Width, on.Height, SKColors.White, 40);
        canvas.GradientBox(18, 18, on.Width - 36, PictureHeight, employer.Color.Lighten(.55f), employer.Color.Lighten(.1f), 26);
        canvas.Dot(on.Width / 2, PictureHeight / 2 + 18, 82, SKColors.White.Fade(.28f));
        canvas.DrawArt($"work/{employer.Art}", SKRect.Create(on.Width / 2 - 74, PictureHeight / 2 + 18 - 66, 148, 132));
    }
}
