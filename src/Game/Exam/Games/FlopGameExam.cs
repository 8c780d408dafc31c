using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Game.Exam.Games;

/// <summary>
/// Bean's picnic: the cards lie open for a moment, then the player turns over everything that is not a water balloon.
/// </summary>
public sealed class FlopGameExam : GamePage
{
    const int Remember = 67750;
    const int TurnOthers = 67751;
    const int Soaked = 67752;
    const int Dry = 67753;
    const int Balloon = 67754;
    const int FirstNiceThing = 67755;
    const float TimeToLook = 1.8f;
    const float TimeToGetWet = .8f;
    const float TimeToSpeak = 6;
    const float Between = 20;

    static readonly SKRect Cloth = new(344, 24, FieldWidth - 24, FieldHeight - 24);

    /// <summary>Cards, balloons among them, and rows.</summary>
    static readonly (int Cards, int Bombs, int Rows)[] gameLevel =
    [
        (4, 1, 1), (6, 1, 2), (9, 2, 2), (12, 3, 2), (16, 3, 3), (20, 4, 3), (25, 4, 4), (25, 5, 4), (30, 7, 4), (30, 10, 4),
    ];

    static readonly (string Icon, uint Color)[] niceThings =
    [
        ("cake", 0xff8fb0), ("duck", 0xf5b02e), ("kite", 0x43b89a), ("bun", 0xc98a5e), ("sock", 0xe4586a), ("cat", 0x8b7cf6),
        ("flower", 0xff9d6b), ("fish", 0x2b9e92), ("music", 0xa78bda), ("apple", 0xd4574e), ("umbrella", 0x6a5bd0),
        ("star", 0xf08a4b),
    ];

    readonly Node table = new() { Pivot = default };
    readonly PersonView bean = new(Wardrobe.Shared.GetPerson("bean"), 1.06f);

    int level, clickNum;

    /// <summary>A card is turning, or somebody is wet already.</summary>
    bool cardFlipping;

    public int targetLevel { get; }

    public FlopGameExam(GameStage game, IQuestionHost host, int index, int targetLevel = Goals.Tables)
        : base(game, host, index, targetLevel)
    {
        this.targetLevel = targetLevel;
        Field.Add(new Meadow(Cloth));
        Field.Add(bean.StandAt(176, 590));
        Field.Add(table);
    }

    public override void InitGame()
    {
        level = Progress.Lit = 0;
        startGame();
    }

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
        var places = Enumerable.Range(0, count).ToArray();
        Game.DataManager.Random.Shuffle(places);
        var columns = (count + rows - 1) / rows;
        LayOut(rows, columns);

        Say(Remember);
        bean.Play("point");
        var cards = new List<FlopItemExam>();
        for (var i = 0; i < count; i++)
        {
            cards.Add(table.AddChild(Card(places[i] < bombs)));
            // A last row that is not full lies in the middle.
            var missing = i / columns == rows - 1 ? rows * columns - count : 0;
            Arrive(cards[i], i % columns + missing / 2f, i / columns);
            yield return .05f;
        }
        yield return TimeToLook;

        foreach (var card in cards) card.ToBack();
        yield return Wait.Until(() => cards.TrueForAll(card => card.mCardState == CardState.Back));
        Say(TurnOthers);
        bean.Play("hips");
        cardFlipping = false;
    }

    /// <summary>Few cards are large, many are small.</summary>
    void LayOut(int rows, int columns)
    {
        table.Width = Length(columns, FlopItemExam.CardWidth);
        table.Height = Length(rows, FlopItemExam.CardHeight);
        var room = SKRect.Inflate(Cloth, -Gap.Edge, -Gap.Edge);
        table.Scale = Math.Min(room.Width / table.Width, room.Height / table.Height);
        table.X = room.MidX - table.Width * table.Scale / 2;
        table.Y = room.MidY - table.Height * table.Scale / 2;

        static float Length(int count, float card) => count * (card + Between) - Between;
    }

    FlopItemExam Card(bool bomb)
    {
        var thing = Game.DataManager.Random.Next(niceThings.Length);
        var face = bomb
            ? new FlipCard("balloon", Game.Text(Balloon), Colors.Rgb(0x3f8fd0))
            : new FlipCard(niceThings[thing].Icon, Game.Text(FirstNiceThing + thing), Colors.Rgb(niceThings[thing].Color));
        return new FlopItemExam(face, bomb, click);
    }

    static void Arrive(FlopItemExam card, float column, int row)
    {
        var x = column * (card.Width + Between);
        var y = row * (card.Height + Between);
        card.X = x;
        card.Y = y - 500;
        card.Rotation = 40;
        card.MoveTo(x, y, .35f, Ease.OutCubic);
        card.RotateTo(0, .4f, Ease.OutBack);
    }

    void click(FlopItemExam card)
    {
        if (card.mCardState == CardState.Front || cardFlipping) return;
        cardFlipping = true;
        card.ToFront().Then(() =>
        {
            if (card.isBomb) GetWet(card);
            else checkNum(card);
        });
    }

    void checkNum(FlopItemExam card)
    {
        cardFlipping = false;
        clickNum++;
        card.Burst(ParticleStyle.Stars, 5);
        var (count, bombs, _) = gameLevel[level];
        if (clickNum < count - bombs) return;

        cardFlipping = true;
        level++;
        Progress.Lit = level;
        Stage.Sound.Play(level < targetLevel ? 42 : 62);
        Say(Dry);
        bean.Play("cheer");
        if (level < targetLevel)
        {
            table.After(1.1f, startGame);
            return;
        }
        table.Burst(ParticleStyle.Confetti, 90);
        table.After(1.2f, () => showResultPanel(true));
    }

    void GetWet(FlopItemExam card)
    {
        Stage.Sound.Play(86);
        card.Burst(Splash.Water, 70);
        Field.Tremble();
        Say(Soaked);
        bean.Play("surprised");
        Field.Add(new Splash { Width = FieldWidth, Height = FieldHeight });
        table.After(TimeToGetWet, () => showResultPanel(false));
    }

    void showResultPanel(bool result) =>
        ShowPoints(result, level, new Button(Game.Text(101001)) { Pressed = InitGame });

    void Say(int text) => bean.Say(Game.Text(text), TimeToSpeak);
}
