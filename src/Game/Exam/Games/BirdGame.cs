using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.MiniGames.Arcade.Bird;

namespace LanternStreet.Game.Exam.Games;

/// <summary>The flying sparrow as a question of an exam.</summary>
public sealed class BirdGame : GamePage
{
    readonly BirdFlight flight;

    public int targetCount { get; }

    public BirdGame(GameStage game, IQuestionHost host, int index, int targetCount = Goals.Chimneys)
        : base(game, host, index, targetCount)
    {
        this.targetCount = targetCount;
        flight = new BirdFlight(game, "Score:") { Spread = 80, Counted = Count, Ended = GameOver };
        Field.Add(flight);
    }

    public override void InitGame()
    {
        Progress.Lit = 0;
        flight.InitGame();
        flight.GameReadyStart();
    }

    void Count()
    {
        Progress.Lit = flight.count;
        if (flight.count != targetCount) return;
        Stage.Sound.Play(62);
        Progress.Burst(ParticleStyle.Confetti, 60);
    }

    void GameOver() => ShowPoints(flight.count >= targetCount, flight.count,
        new Button(Game.Text(101001)) { Pressed = InitGame });
}
