using LanternStreet.Game.Exam.Choice;
using LanternStreet.Game.Exam.Games;
using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Start.Opening;

namespace LanternStreet.Tests.Start.FirstHour;

/// <summary>
/// A beginner who reads every text once, then clicks what leads on. Counts the clicks and the seconds of each station, from the
/// introduction to the end of the first day's guide.
/// </summary>
/// <param name="game">The stage.</param>
/// <param name="goesToUniversity">Whether the player knows all answers of the exam, and so gets a place. Otherwise no choice is right.</param>
sealed class NewPlayer(GameStage game, bool goesToUniversity)
{
    const double SecondsToClick = .7;
    const double CharactersPerSecond = 9;
    const double WordsPerSecond = 4.5;
    const double SecondsToThink = 4;
    const double MaxSecondsToRead = 9;
    const int SparrowClicks = 12;
    const double SparrowSeconds = 10;
    const int MaxClicks = 1200;

    readonly HashSet<string> readTexts = [];
    readonly Dictionary<string, (int Clicks, double Seconds)> stations = [];

    /// <summary>The clicks and seconds of each station, in the order in which the player came to them.</summary>
    public IReadOnlyDictionary<string, (int Clicks, double Seconds)> Stations => stations;

    string Station => game.Screen.Children.FirstOrDefault() switch
    {
        IntroScene => "Introduction",
        _ when game.PlayerData.station != BirthStation.Born => $"{game.PlayerData.station}",
        _ => $"Street: {game.PlayerData.gameStatus}",
    };

    public void PlayToFreeStreet()
    {
        for (var click = 0; click < MaxClicks; click++)
        {
            if (game.PlayerData is { station: BirthStation.Born, gameStatus: FirstDayStep.Over }) return;
            Step();
        }
        Assert.Fail($"Still at {Station}.\n{game.Describe()}");
    }

    void Step()
    {
        Wait(.3);
        if (game.Curtain.IsDown) return;
        Read();
        var top = (Node?)game.Popups.Top ?? game.Screen;
        if (top.All<PipeBoardView>().FirstOrDefault(board => board.Cells.Count > 3 && !board.IsGameOver) is { } pipes) Solve(pipes);
        else if (game.Popups.Top == null && top.All<QuestionPage>().FirstOrDefault(page => page.OnStage) is { } page && CanAnswer(page)) Answer(page);
        else if (game.PlayerData.point > 0 && top.AllVisible<Button>().FirstOrDefault(IsForPoints) is { } spend) Click(spend);
        else if (game.Notices.AllVisible<Pointer>().LastOrDefault(pointer => pointer is { Opacity: > 0, Target.OnStage: true }) is { } pointer)
            Click(pointer.Target);
        else if (top.AllVisible<ChooseModeTips>().FirstOrDefault() is { } takeExam) Click(takeExam);
        else if (top.Find("door 1") is { } door) Click(door);
        else if (top.All<TextField>().FirstOrDefault() is { Text: "" } field)
        {
            field.Type("Robin");
            Wait(5);
        }
        else if (top.AllVisible<Button>().LastOrDefault(CanPress) is { } next) Click(next);
        else if (game.Root.HitTest(game.Root.StageCenter) is IntroScene or SceneTalk) Click(game.Screen);
    }

    bool CanPress(Button button) => button is { Kind: ButtonKind.Main, Disabled: false, Opacity: > 0 }
        && game.Root.HitTest(button.StageCenter)?.IsInSubtreeOf(button) == true;

    static bool IsForPoints(Button button) => button.Name == "points.even";

    static bool CanAnswer(QuestionPage page) => page is GamePage || page.All<Pressable>().Any(control => control.Touchable);

    void Answer(QuestionPage page)
    {
        var question = game.PlayerData.testArray[page.Index];
        switch (page)
        {
            case Select:
                Wait(SecondsToThink);
                Click(page.All<AnswerCard>().First(card => IsRight(card) == goesToUniversity));
                break;
            case Blank:
                Wait(SecondsToThink);
                page.All<TextField>().Single().Type(question.Answer(game.GameData.GameLanguage));
                Wait(3);
                Click(page.All<Button>().Last(button => button.Kind == ButtonKind.Main));
                break;
            case PuzzleGameExam:
                game.SolveJigsaw();
                Count(12, 6);
                Wait(14);
                break;
            case FlopGameExam memory:
                if (page.Find("memory.start") is { } start) Click(start);
                else if (!memory.IsPlayersTurn) Wait(.2);
                else Click(page.All<FlopItemExam>().First(card => !card.isBomb && card.mCardState == CardState.Back));
                break;
            case OneSecondGameExam when page.Find("exam.passed") is { } passed: Click(passed); break;
            case OneSecondGameExam:
                for (var sum = 0; sum < ExamGameDifficulty.Sums; sum++)
                {
                    Wait(1.4);
                    game.KeyPressed(new KeyPress(page.All<QuickSumsView>().Single().sum.IsTrue ? Key.Left : Key.Right));
                    Count(1, 0);
                }
                break;
            case BirdGame when page.Find("exam.passed") is { } passed: Click(passed); break;
            case BirdGame:
                game.FlyPast(ExamGameDifficulty.Chimneys);
                Count(SparrowClicks, SparrowSeconds);
                break;
        }

        bool IsRight(AnswerCard card) => question.Option("ABCD".IndexOf(card.Letter)) == question.itemAnswer;
    }

    void Solve(PipeBoardView board)
    {
        foreach (var cell in board.Cells)
        {
            while (!cell.IsInRightRotation && !board.IsGameOver)
            {
                board.TurnCell(cell);
                Count(1, 0);
                Wait(.8);
            }
        }
    }

    void Click(Node target)
    {
        Wait(SecondsToClick);
        // Lines that have appeared meanwhile are read first.
        while (Read()) { }
        Count(1, 0);
        if (target.OnStage) game.Click(target);
    }

    /// <summary>Reads the new texts on the screen. Returns whether there were any.</summary>
    bool Read()
    {
        var seconds = 0.0;
        foreach (var text in game.Root.Texts().Where(text => readTexts.Add(string.Concat(text.Where(letter => !char.IsDigit(letter))))))
            seconds += game.Language == Language.English ? text.Split(' ').Length / WordsPerSecond : text.Length / CharactersPerSecond;
        Wait(Math.Min(seconds, MaxSecondsToRead));
        return seconds > 0;
    }

    void Wait(double seconds)
    {
        Count(0, seconds);
        if (seconds > 0) game.Advance(seconds);
    }

    void Count(int clicks, double seconds)
    {
        var before = stations.GetValueOrDefault(Station);
        stations[Station] = (before.Clicks + clicks, before.Seconds + seconds);
    }
}
