using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.MiniGames.Arcade.Bird;

namespace LanternStreet.Game.Exam.Games;

/// <summary>The sparrow game as an exam question. It is passed by flying past <see cref="targetCount"/> chimneys.</summary>
public sealed class BirdGame : GamePage
{
    // Wider than in the café, because many players fly for the first time here.
    const float GapHeight = 290;
    const float MaxGapOffset = 80;

    readonly BirdFlightView flight;

    public int targetCount { get; }

    public BirdGame(GameStage game, IQuestionHost host, int index, int targetCount = ExamGameDifficulty.Chimneys)
        : base(game, host, index, targetCount)
    {
        this.targetCount = targetCount;
        flight = new BirdFlightView(game)
        {
            GapHeight = GapHeight,
            MaxGapOffset = MaxGapOffset,
            Scored = ShowProgress,
            Ended = GameOver,
        };
        Field.Add(flight);
        ShowGoal(Txt.Goal, targetCount);
    }

    public override void InitGame()
    {
        Progress.LitCount = 0;
        flight.InitGame();
        flight.GameReadyStart();
    }

    void ShowProgress()
    {
        Progress.LitCount = flight.count;
        if (flight.count == targetCount) Pass();
    }

    void GameOver()
    {
        var retryButton = new Button(Game.Text(SharedTxt.TryAgain)) { Pressed = InitGame };
        ShowSteps(Txt.Steps, flight.count, targetCount, retryButton);
    }

    static class Txt
    {
        public const int Goal = 775021;
        public const int Steps = 724100;
    }
}
