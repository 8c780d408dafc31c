using LanternStreet.Game.Exam.Games;
using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>The exam hall with a running test: the clock, the invigilator, the progress, the question and the feedback.</summary>
sealed class ExamHallView : Node
{
    readonly GameStage game;
    readonly ITestRun test;
    readonly IQuestionHost host;
    readonly ExamProgressBar progressBar;
    readonly QuestionSheetView sheet;
    readonly ExamActionBar actionBar;

    public ExamClockView Clock { get; }

    public InvigilatorView Invigilator { get; }

    /// <summary>The page of the current question, or null before <see cref="ShowQuestion"/>.</summary>
    public QuestionPage? Page { get; private set; }

    public ExamHallView(GameStage game, ITestRun test, IQuestionHost host)
    {
        this.game = game;
        this.test = test;
        this.host = host;
        Width = Stage.Width;
        Height = Stage.Height;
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
        sheet = AddChild(new QuestionSheetView(game, test));
        actionBar = AddChild(new ExamActionBar(game, openScratchPad: ShowDraw));
    }

    /// <summary>Shows a new page for the current question.</summary>
    public void ShowQuestion()
    {
        progressBar.Refresh();
        Page = QuestionPages.Create(game, host, game.PlayerData.testNum);
        sheet.ShowPage(Page);
        actionBar.Reset(withScratchPad: Page is not GamePage);
    }

    /// <summary>Marks and stamps an answered page, and offers the next question or, after a wrong answer, a retry.</summary>
    public void ShowAnswer(QuestionPage page, string rightAnswer, int score, Action next, Action retry)
    {
        var isRight = score > 0;
        page.DisableInput();
        ShowMark(isRight);
        sheet.Stamp(isRight, score);
        actionBar.ShowFeedback(new AnswerFeedbackBar(game, test, isRight, rightAnswer)
        {
            NextPressed = next,
            RetryPressed = retry,
        });
    }

    /// <summary>Shows an answer in the progress bar, with a sound and the invigilator's reaction.</summary>
    public void ShowMark(bool isRight)
    {
        game.Sound.Play(isRight ? Sfx.Right : Sfx.Wrong);
        progressBar.Refresh();
        Invigilator.React(isRight);
    }

    /// <inheritdoc cref="ExamActionBar.HandleKey"/>
    public bool HandleKey(KeyPress key) => actionBar.HandleKey(key);

    /// <summary>Opens the scratch pad.</summary>
    void ShowDraw() => new Draw(game).Open(game);
}
