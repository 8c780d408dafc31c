using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.Exam.Games;

/// <summary>
/// The playing field of the quick sums game. A calculator shows one sum after another, and the player says within a time
/// limit whether each is right. The first mistake ends the run.
/// </summary>
public sealed class QuickSumsView : Node
{
    const float RevealSeconds = 1.6f;

    static readonly SKRect CaseBounds = new(410, 22, 1216, 598);

    readonly GameStage game;
    readonly float timef;
    readonly PersonView examinerView;
    readonly SumDisplay display = new()
    {
        X = CaseBounds.Left + 36,
        Y = CaseBounds.Top + 34,
        Width = CaseBounds.Width - 72,
        Height = 236,
    };
    readonly FuseTimerView fuse = new(CaseBounds.Width - 84) { X = CaseBounds.Left + 42, Y = CaseBounds.Top + 284 };

    float secondsLeft;
    bool ended;

    /// <summary>Whether the time limit is running.</summary>
    public bool countdown { get; private set; }

    /// <summary>The sum on the display.</summary>
    public SumQuestion sum { get; private set; }

    /// <summary>The number of right answers in this run.</summary>
    public int num { get; private set; }

    /// <summary>Called after each right answer.</summary>
    public Action? Scored { get; init; }

    /// <summary>Called when the run has ended and the true result has been shown.</summary>
    public Action? Ended { get; init; }

    /// <param name="game">The stage.</param>
    /// <param name="timef">The time limit for each sum in seconds. The first sum has none.</param>
    /// <param name="examiner">Who sets the sums. By default Auntie Hua in her shop.</param>
    /// <param name="showsRoom">Whether the view has the examiner's room as its own background.</param>
    public QuickSumsView(GameStage game, float timef, SumsExaminer? examiner = null, bool showsRoom = true)
    {
        examiner ??= SumsExaminer.AuntieHua;
        examinerView = new PersonView(examiner.Person, .94f);
        this.game = game;
        this.timef = timef;
        Width = GamePage.FieldWidth;
        Height = GamePage.FieldHeight;
        if (showsRoom)
        {
            var room = RoomPicture.Create(game, examiner.Room, Width, Height);
            room.Radius = 0;
            Add(room);
        }
        Add(new CalculatorPicture(CaseBounds) { Width = Width, Height = Height, FadesBackground = showsRoom });
        Add(examinerView.StandAt(206, 606));
        examinerView.Figure.Turn = .4f;
        Add(display);
        display.Add(new PauseCover(game, () => !ended && Stage.Popups.Dims(this)) { Surface = SumDisplay.DrawGlass }
            .Dock(Alignment.Stretch, Alignment.Stretch));
        Add(fuse);
        var keyWidth = (CaseBounds.Width - 72 - Gap.Edge) / 2;
        var rightKey = new CalculatorButton("check", game.Text(Txt.Right), Theme.Good, () => check(true));
        var wrongKey = new CalculatorButton("close", game.Text(Txt.Wrong), Theme.Bad, () => check(false));
        AddKey(CaseBounds.Left + 36, keyWidth, rightKey);
        AddKey(CaseBounds.Right - 36 - keyWidth, keyWidth, wrongKey);
    }

    public void InitGame()
    {
        num = 0;
        ended = false;
        examinerView.Play("speak");
        examinerView.Say(game.Text(Txt.IsItRight), seconds: 8);
        MakeSum();
    }

    /// <summary>Judges the player's answer to the current sum.</summary>
    public void check(bool saysRight)
    {
        if (ended) return;
        if (saysRight != sum.IsTrue)
        {
            Stage.Sound.Play(Sfx.Wrong);
            display.Shake(18);
            End(sum.IsTrue ? Txt.ItWasRight : Txt.ItWasWrong);
            return;
        }
        num++;
        Stage.Sound.Play(Sfx.Right);
        display.Pop(.12f, .25f);
        display.Burst(ParticleStyle.Stars, Math.Min(3 + num, 16));
        if (num % 5 == 0) Praise(game.Text(Txt.Quick));
        Scored?.Invoke();
        MakeSum();
    }

    /// <summary>Makes the examiner cheer and say a text.</summary>
    public void Praise(string text)
    {
        examinerView.Play("cheer", 2);
        examinerView.Say(text, seconds: 4);
    }

    protected override void OnEnterStage() => Stage.KeyListener = this;

    protected override void Update(float seconds)
    {
        if (!countdown) return;
        secondsLeft -= seconds;
        fuse.Remaining = secondsLeft / timef;
        if (secondsLeft > 0) return;
        fuse.Explode();
        End(Txt.TooLate);
    }

    protected override bool OnKey(KeyPress key)
    {
        if (ended || key.Repeated || key.Key is not (Key.Left or Key.Right)) return false;
        check(key.Key == Key.Left);
        return true;
    }

    void AddKey(float x, float width, CalculatorButton key)
    {
        var holder = AddChild(new Node { X = x, Y = CaseBounds.Top + 346, Width = width, Height = 200 });
        holder.Add(key.Dock(Alignment.Stretch, Alignment.Stretch));
    }

    void MakeSum()
    {
        sum = SumQuestion.CreateRandom(game.DataManager.Random);
        display.Show(sum, num);
        secondsLeft = timef;
        // The first sum has no time limit, so that the player can read the rules.
        countdown = num != 0;
        fuse.IsBurning = countdown;
        fuse.Remaining = 1;
    }

    void End(int remarkTextId)
    {
        ended = true;
        countdown = false;
        fuse.IsBurning = false;
        display.Reveal();
        examinerView.Play("hips");
        examinerView.Say(game.Text(remarkTextId), seconds: 5);
        After(RevealSeconds, () => Ended?.Invoke());
    }

    static class Txt
    {
        public const int Right = 67770;
        public const int Wrong = 67771;
        public const int IsItRight = 67772;
        public const int Quick = 67773;
        public const int ItWasWrong = 67774;
        public const int ItWasRight = 67775;
        public const int TooLate = 67776;
    }
}
