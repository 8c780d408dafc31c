using LanternStreet.Game.Exam.Games;
using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>The exam hall with a running test: the clock, the invigilator, the progress, the question and the feedback.</summary>
sealed class ExamHallView : Node
{
    const float SecondsAfterRightAnswer = 1.1f;

    readonly GameStage game;
    readonly TestRun test;
    readonly IQuestionHost host;
    readonly ExamProgressBar progressBar;
    readonly QuestionSheetView sheet;
    readonly ExamActionBar actionBar;

    /// <summary>Leaves the answered question. Null while the question is open.</summary>
    Action? goOn;

    /// <summary>The time until the next question comes by itself. Infinite after a wrong answer, which may be retried.</summary>
    float secondsToNext;

    public ExamClockView Clock { get; }

    public InvigilatorView Invigilator { get; }

    /// <summary>Called when the time is up.</summary>
    public required Action TimeUp { get; init; }

    public ExamHallView(GameStage game, TestRun test, IQuestionHost host)
    {
        this.game = game;
        this.test = test;
        this.host = host;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        Add(new SceneryPicture(ExamHallScene.Picture, Light.Noon, Season.Summer));
        var art = Art.Get(ExamHallScene.Picture, Light.Noon, Season.Summer);
        Clock = AddChild(new ExamClockView(art.Slot("clock")));
        Invigilator = AddChild(new InvigilatorView(art.Slot("host")));
        progressBar = new ExamProgressBar(game, test);

        // Handing in is at the top, away from the buttons that the player presses for every question.
        var handIn = new Button(game.Text(ExamHallScene.Txt.HandInEarly))
        {
            Name = "test.hand-in",
            Kind = ButtonKind.Secondary,
            Icon = "flag",
            Pressed = host.Done,
        };
        Add(new Row(Gap.Block) { progressBar, new Space(), handIn }
            .FixedWidth(QuestionSheetView.SheetWidth)
            .Dock(Alignment.Start, Alignment.Start)
            .Margin(new Padding(QuestionSheetView.LeftMargin, Gap.Block, 0, 0)));
        sheet = AddChild(new QuestionSheetView(game, test, () => !IsInFront && game.Popups.Dims(this)));
        actionBar = AddChild(new ExamActionBar(game, openScratchPad: ShowDraw));
    }

    /// <summary>Shows a new page for the current question.</summary>
    public QuestionPage ShowQuestion()
    {
        goOn = null;
        // The keys begin at the first answer. The one nearest to the last choice would look like a hint.
        game.MoveFocus(null);
        progressBar.Refresh();
        var page = QuestionPages.Create(game, host, game.PlayerData.testNum);
        sheet.ShowPage(page);
        actionBar.Reset(withScratchPad: page is not GamePage);
        return page;
    }

    /// <summary>
    /// Marks and stamps an answered page. The next question comes with a click anywhere and, after a right answer, by itself. After a
    /// wrong one a retry is offered.
    /// </summary>
    public void ShowAnswer(QuestionPage page, string rightAnswer, int score, Action next, Action retry)
    {
        var isRight = score > 0;
        page.DisableInput();
        ShowMark(isRight);
        sheet.Stamp(isRight, score);
        goOn = next;
        secondsToNext = isRight ? SecondsAfterRightAnswer : float.PositiveInfinity;
        actionBar.ShowFeedback(new AnswerFeedbackBar(game, test, isRight, rightAnswer)
        {
            NextPressed = GoOn,
            RetryPressed = retry,
        });
    }

    /// <summary>Shows the marks and the score so far.</summary>
    public void RefreshProgress() => progressBar.Refresh();

    /// <summary>Shows an answer in the progress bar, with a sound and the invigilator's reaction.</summary>
    public void ShowMark(bool isRight)
    {
        game.Sound.Play(isRight ? Sfx.Right : Sfx.Wrong);
        progressBar.Refresh();
        Invigilator.React(isRight);
    }

    /// <summary>Whether nothing but the scratch pad is open in front of the test.</summary>
    bool IsInFront => game.Popups.Top is not { } top || top is Draw || IsInSubtreeOf(top);

    /// <summary>Runs the clock. It stops below dialogs, settings and clips, but not for the scratch pad.</summary>
    protected override void Update(float seconds)
    {
        var isInFront = IsInFront;
        if (isInFront && test.Timer(seconds))
        {
            (game.Popups.Top as Draw)?.Close();
            TimeUp();
        }
        Clock.Show(test.allTime);
        if (goOn == null || !isInFront) return;
        secondsToNext -= seconds;
        if (secondsToNext <= 0) GoOn();
    }

    /// <summary>A click beside the sheet, such as a late one on a button that has gone, does not end the typing.</summary>
    protected override void OnPress(Touch touch)
    {
        if (goOn == null) sheet.Page?.StartTyping();
    }

    protected override void OnClick() => GoOn();

    /// <summary>
    /// Goes on from a right answer on Enter or Space. After a wrong one, Tab leads to the button first, so that nobody misses the retry.
    /// Returns true if it used the key.
    /// </summary>
    public bool HandleKey(KeyPress key) => float.IsFinite(secondsToNext) && actionBar.HandleKey(key);

    void GoOn()
    {
        var next = goOn;
        goOn = null;
        next?.Invoke();
    }

    /// <summary>Opens the scratch pad.</summary>
    void ShowDraw() => new Draw(game) { Closed = () => sheet.Page?.StartTyping() }.Open(game);
}
