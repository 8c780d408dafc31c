namespace LanternStreet.Game.Exam.Games;

/// <summary>
/// Auntie Hua's calculator, which is wrong every other time. The player judges sum after sum, each before its fuse has
/// burnt down. The first mistake ends the run.
/// </summary>
public sealed class SumRun : Node
{
    const int Right = 67770;
    const int Wrong = 67771;
    const int IsItRight = 67772;
    const int Quick = 67773;
    const int Fooled = 67774;
    const int ItWasRight = 67775;
    const int TooLate = 67776;
    const float TimeToSeeWhy = 1.6f;

    static readonly SKRect Body = new(410, 22, 1216, 598);

    readonly GameStage game;
    readonly float timef;
    readonly PersonView hua = new(Wardrobe.Shared.GetPerson("hua"), .94f);
    readonly SumDisplay display = new() { X = Body.Left + 36, Y = Body.Top + 34, Width = Body.Width - 72, Height = 236 };
    readonly Fuse fuse = new(Body.Width - 84) { X = Body.Left + 42, Y = Body.Top + 284 };

    float left;
    bool countdown, over;

    /// <summary>What the calculator says.</summary>
    public Sum sum { get; private set; }

    /// <summary>Right calls in this run.</summary>
    public int num { get; private set; }

    /// <summary>Called after each of them.</summary>
    public Action? Counted { get; init; }

    /// <summary>Called when the player has seen what went wrong.</summary>
    public Action? Ended { get; init; }

    /// <param name="game">Where it is played.</param>
    /// <param name="timef">The seconds for each sum but the first, which waits.</param>
    public SumRun(GameStage game, float timef)
    {
        this.game = game;
        this.timef = timef;
        Width = GamePage.FieldWidth;
        Height = GamePage.FieldHeight;
        Add(new Picture("place/shop", Width, Height) { Light = Light.Noon, Radius = 0 });
        Add(new Calculator(Body) { Width = Width, Height = Height });
        Add(hua.StandAt(206, 606));
        hua.Figure.Turn = .4f;
        Add(display);
        Add(fuse);
        var width = (Body.Width - 72 - Gap.Edge) / 2;
        AddKey(Body.Left + 36, width, new AnswerKey("check", game.Text(Right), Theme.Good, () => check(true)));
        AddKey(Body.Right - 36 - width, width, new AnswerKey("close", game.Text(Wrong), Theme.Bad, () => check(false)));
    }

    public void InitGame()
    {
        num = 0;
        over = false;
        hua.Play("speak");
        hua.Say(game.Text(IsItRight), seconds: 8);
        MakeSum();
    }

    /// <summary>The player says that the sum is right, or that it is wrong.</summary>
    public void check(bool r)
    {
        if (over) return;
        if (r != sum.IsTrue)
        {
            Stage.Sound.Play(43);
            display.Shake(18);
            End(sum.IsTrue ? ItWasRight : Fooled);
            return;
        }
        num++;
        Stage.Sound.Play(42);
        display.Pop(.12f, .25f);
        display.Burst(ParticleStyle.Stars, Math.Min(3 + num, 16));
        if (num % 5 == 0) Praise(game.Text(Quick));
        Counted?.Invoke();
        MakeSum();
    }

    /// <summary>Auntie Hua is impressed.</summary>
    public void Praise(string words)
    {
        hua.Play("cheer", 2);
        hua.Say(words, seconds: 4);
    }

    protected override void OnEnterStage() => Stage.KeyListener = this;

    protected override void Update(float seconds)
    {
        if (!countdown) return;
        left -= seconds;
        fuse.Left = left / timef;
        if (left > 0) return;
        fuse.Bang();
        End(TooLate);
    }

    protected override bool OnKey(KeyPress key)
    {
        if (over || key.Repeated || key.Key is not (Key.Left or Key.Right)) return false;
        check(key.Key == Key.Left);
        return true;
    }

    void AddKey(float x, float width, AnswerKey key) => AddChild(new Node { X = x, Y = Body.Top + 346, Width = width, Height = 200 })
        .Add(key.Dock(Alignment.Stretch, Alignment.Stretch));

    void MakeSum()
    {
        sum = Sum.Next(game.DataManager.Random);
        display.Show(sum, num);
        left = timef;
        // The first one waits until the player has understood.
        countdown = fuse.Burns = num != 0;
        fuse.Left = 1;
    }

    void End(int remark)
    {
        over = true;
        countdown = false;
        fuse.Burns = false;
        display.Reveal();
        hua.Play("hips");
        hua.Say(game.Text(remark), seconds: 5);
        After(TimeToSeeWhy, () => Ended?.Invoke());
    }
}
