using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Game.Exam.Games;

/// <summary>
/// The memory game as an exam question. The cards are shown for a moment and turned face down; the player then turns
/// over every card that is not a water balloon.
/// </summary>
public sealed class FlopGameExam : GamePage
{
    const float PreviewSeconds = 1.8f;
    const float RevealSeconds = .8f;
    const float SpeechSeconds = 6;
    const float CardGap = 20;
    const float SecondsBetweenLevels = .65f;

    static readonly SKRect ClothBounds = new(344, 24, FieldWidth - 24, FieldHeight - 24);

    /// <summary>For each level: the number of cards, of water balloons among them, and of rows.</summary>
    static readonly (int Cards, int Bombs, int Rows)[] gameLevel =
        [(4, 1, 2), (6, 1, 2), (9, 2, 3)];

    /// <summary>The faces of the cards that are not balloons, in the order of <see cref="Txt.SafeFaceNames"/>.</summary>
    static readonly (string Icon, uint Color)[] SafeFaces =
    [
        ("cake", 0xff8fb0), ("duck", 0xf5b02e), ("kite", 0x43b89a), ("bun", 0xc98a5e), ("sock", 0xe4586a), ("cat", 0x8b7cf6),
        ("flower", 0xff9d6b), ("fish", 0x2b9e92), ("music", 0xa78bda), ("apple", 0xd4574e), ("umbrella", 0x6a5bd0),
        ("star", 0xf08a4b),
    ];

    readonly Node table = new() { Pivot = default };
    readonly PersonView bean = new(Wardrobe.Shared.GetPerson("bean"), 1.06f);

    bool hasStarted;
    int level;

    /// <summary>Safe cards turned over in this level.</summary>
    int clickNum;

    /// <summary>Whether clicks are ignored: cards are being dealt or turned, or the level has ended.</summary>
    bool cardFlipping;

    /// <summary>Whether the cards lie face down and wait for the player.</summary>
    public bool IsPlayersTurn => table.Children.Any() && !cardFlipping;

    /// <summary>The number of levels to clear.</summary>
    public int targetLevel { get; }

    public FlopGameExam(GameStage game, IQuestionHost host, int index, int targetLevel = ExamGameDifficulty.MemoryLevels)
        : base(game, host, index, targetLevel)
    {
        this.targetLevel = targetLevel;
        Field.Add(new PicnicBackdrop(ClothBounds));
        Field.Add(bean.StandAt(176, 590));
        Field.Add(table);
        ShowGoal(Txt.Goal, targetLevel);
    }

    /// <summary>Starts at the first level. The first time, it waits until the player has read the task above the cards.</summary>
    public override void InitGame()
    {
        level = 0;
        Progress.LitCount = 0;
        if (hasStarted) startGame();
        else OfferStart();
    }

    void OfferStart()
    {
        hasStarted = true;
        bean.Play("greet", 2);
        var cloth = Field.AddChild(new Node(ClothBounds));
        var startButton = new Button(Game.Text(Txt.ShowCards)) { Name = "memory.start", Icon = "eye", Large = true };
        startButton.Pressed = () =>
        {
            cloth.Remove();
            startGame();
        };
        cloth.Add(startButton.Dock(Alignment.Center, Alignment.Center));
    }

    /// <summary>Deals the cards of the current level.</summary>
    void startGame()
    {
        clickNum = 0;
        cardFlipping = true;
        table.Clear();
        table.StopMotions(nameof(Deal));
        table.Run(Deal()).Named(nameof(Deal));
    }

    IEnumerable<Wait> Deal()
    {
        var (count, bombs, rows) = gameLevel[level];
        var order = Enumerable.Range(0, count).ToArray();
        Game.DataManager.Random.Shuffle(order);
        var columns = count / rows;
        LayOut(rows, columns);

        Say(Txt.Remember);
        bean.Play("point");
        var cards = new List<FlopItemExam>();
        for (var i = 0; i < count; i++)
        {
            cards.Add(table.AddChild(CreateCard(order[i] < bombs)));
            AnimateDeal(cards[i], i % columns, i / columns);
            yield return .05f;
        }
        yield return PreviewSeconds;

        foreach (var card in cards) card.ToBack();
        yield return Wait.Until(() => cards.TrueForAll(card => card.mCardState == CardState.Back));
        Say(Txt.TurnOthers);
        bean.Play("hips");
        cardFlipping = false;
    }

    /// <summary>Sizes the grid of cards and scales it to fit the cloth.</summary>
    void LayOut(int rows, int columns)
    {
        table.Width = Length(columns, FlopItemExam.CardWidth);
        table.Height = Length(rows, FlopItemExam.CardHeight);
        var area = SKRect.Inflate(ClothBounds, -Gap.Edge, -Gap.Edge);
        table.Scale = Math.Min(area.Width / table.Width, area.Height / table.Height);
        table.X = area.MidX - table.Width * table.Scale / 2;
        table.Y = area.MidY - table.Height * table.Scale / 2;

        static float Length(int count, float cardSize) => count * (cardSize + CardGap) - CardGap;
    }

    FlopItemExam CreateCard(bool bomb)
    {
        var faceIndex = Game.DataManager.Random.Next(SafeFaces.Length);
        var (icon, color) = SafeFaces[faceIndex];
        var face = bomb
            ? new FlipCard("balloon", Game.Text(Txt.Balloon), Colors.Rgb(0x3f8fd0))
            : new FlipCard(icon, Game.Text(Txt.SafeFaceNames[faceIndex]), Colors.Rgb(color));
        return new FlopItemExam(face, bomb, click);
    }

    static void AnimateDeal(FlopItemExam card, int column, int row)
    {
        var x = column * (card.Width + CardGap);
        var y = row * (card.Height + CardGap);
        card.X = x;
        card.Y = y - 500;
        card.Rotation = 40;
        card.MoveTo(x, y, .35f, Ease.OutCubic);
        card.RotateTo(0, .4f, Ease.OutBack);
    }

    /// <summary>Turns over a pressed card.</summary>
    void click(FlopItemExam card)
    {
        if (card.mCardState == CardState.Front || cardFlipping) return;
        cardFlipping = true;
        card.ToFront().Then(() =>
        {
            if (card.isBomb) BurstBalloon(card);
            else checkNum(card);
        });
    }

    /// <summary>Counts a safe card, and ends the level when it was the last one.</summary>
    void checkNum(FlopItemExam card)
    {
        cardFlipping = false;
        clickNum++;
        card.Burst(ParticleStyle.Stars, 5);
        var (count, bombs, _) = gameLevel[level];
        if (clickNum < count - bombs) return;

        cardFlipping = true;
        level++;
        Progress.LitCount = level;
        Stage.Sound.Play(level < targetLevel ? Sfx.Right : Sfx.Success);
        Say(Txt.LevelCleared);
        bean.Play("cheer");
        if (level < targetLevel)
        {
            table.After(SecondsBetweenLevels, startGame);
            return;
        }
        Host.RecordWin();
        table.Burst(ParticleStyle.Confetti, 90);
        RevealCards();
    }

    void BurstBalloon(FlopItemExam card)
    {
        Stage.Sound.Play(Sfx.Pop);
        card.Burst(WaterSplashAnimation.Water, 70);
        Field.Tremble();
        Say(Txt.Soaked);
        bean.Play("surprised");
        Field.Add(new WaterSplashAnimation { Width = FieldWidth, Height = FieldHeight });
        RevealCards();
    }

    /// <summary>Turns over the remaining cards, to show where the balloons were, and then opens the result.</summary>
    void RevealCards()
    {
        foreach (var card in table.Children.OfType<FlopItemExam>()) card.ToFront();
        table.After(RevealSeconds, showResultPanel);
    }

    void showResultPanel() =>
        ShowSteps(Txt.Steps, level, targetLevel, new Button(Game.Text(SharedTxt.TryAgain)) { Pressed = InitGame });

    void Say(int textId) => bean.Say(Game.Text(textId), SpeechSeconds);

    static class Txt
    {
        public const int Remember = 67750;
        public const int TurnOthers = 67751;
        public const int Soaked = 67752;
        public const int LevelCleared = 67753;
        public const int Balloon = 67754;
        public const int Goal = 775022;
        public const int Steps = 724101;
        public const int ShowCards = 724403;
        public static readonly TextRange SafeFaceNames = new(67755, 12);
    }
}
