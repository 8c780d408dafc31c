namespace LanternStreet.Game.Life.Home;

/// <summary>
/// The room as the last tenant left it, three socks included. Everything that is touched or dragged away lands in a box;
/// the box then finds its own way out.
/// </summary>
sealed class Untidy : Node
{
    const string Next = "home.clean";
    const float ReadingTime = 3.5f;
    const float BoxX = 250;
    const float BoxGround = 985;
    const float Opening = 130;
    const int Arrived = 6001;
    const int Clean = 6007;
    const int PenAndPaper = 6008;

    /// <summary>What lies where, and what it makes one say.</summary>
    static readonly (string Art, float X, float Y, int Words)[] Leftovers =
    [
        ("papers", 1190, 965, 6002),
        ("sock1", 860, 756, 6003),
        ("sock2", 610, 935, 0),
        ("sock3", 1420, 735, 6004),
        ("dust", 690, 1010, 6005),
        ("dust", 1640, 955, 0),
        ("web", 1535, 190, 6006),
    ];

    readonly GameStage game;
    readonly Dweller me;
    readonly Action done;
    readonly Node box;
    readonly List<Litter> left = [];

    /// <param name="game">Where it lies about.</param>
    /// <param name="me">Whoever has to live with it.</param>
    /// <param name="home">The room.</param>
    /// <param name="done">Called when nothing is left.</param>
    public Untidy(GameStage game, Dweller me, Interior home, Action done)
    {
        this.game = game;
        this.me = me;
        this.done = done;
        Width = Stage.Width;
        Height = Stage.Height;
        var corner = SKRect.Create(BoxX - 120, BoxGround - 190, 240, 200);
        box = AddChild(new Furniture("place/home/leftovers", corner, home.Light, home.Season));
        foreach (var (art, x, y, words) in Leftovers)
            left.Add(AddChild(new Litter($"place/home/{art}", new SKPoint(x, y), home.Light, litter => Tidy(litter, words))));
        Mark();
    }

    protected override void OnEnterStage() => After(.8f, () => Say(Arrived));

    void Tidy(Litter litter, int words)
    {
        if (!left.Remove(litter)) return;
        litter.Name = null;
        litter.FlyTo(new SKPoint(BoxX, BoxGround - Opening));
        litter.Burst(Dust, 10);
        game.Sound.Play("drop");
        me.Do("stand", litter.X < box.X + Width / 4 ? -1 : 1);
        box.After(.5f, () => box.Pop(.1f));
        if (words != 0) Say(words);
        if (left.Count > 0) Mark();
        else Finish();
    }

    /// <summary>Names the next thing to tidy, for whoever shows the way.</summary>
    void Mark() => left[0].Name = Next;

    void Finish()
    {
        done();
        After(.9f, () =>
        {
            Say(Clean);
            me.Do("happy", times: 1);
            me.After(ReadingTime, () => Say(PenAndPaper));
            game.Sound.Play("work-done");
            box.MoveTo(-box.Width * 1.5f, box.Y, 1.2f, Ease.InBack).Then(Remove);
        });
    }

    void Say(int line)
    {
        var row = game.GameData.AllCommentDialogues.Find(line)!;
        me.Say(game.GameData.Pick(row.dialogue, row.dialogue_cht, row.dialogue_eng), ReadingTime);
    }

    static readonly ParticleStyle Dust = new(ParticleShapes.Spark, SKColors.White.WithAlpha(170))
    {
        Lifetime = (.4f, .8f),
        Size = (10, 22),
        Speed = (40, 180),
        Gravity = -60,
        Damping = 2,
    };
}
