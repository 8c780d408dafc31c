using LanternStreet.Game.Exam.Games;

namespace LanternStreet.Tests.Exam.Games;

public class FlopGameTests
{
    readonly TestQuestionHost desk =
        new(QuestionType.Memory, (stage, host, index) => new FlopGameExam(stage, host, index));

    [Fact]
    public void No_card_is_shown_until_the_player_is_ready()
    {
        desk.Stage.Advance(10);
        Assert.Empty(Cards);
        desk.Stage.Press("memory.start", thenWait: 1);
        Assert.NotEmpty(Cards);
    }

    [Fact]
    public void Turning_all_safe_cards_in_every_level_passes()
    {
        desk.Stage.Press("memory.start", thenWait: 0);
        for (var level = 0; level < ExamGameDifficulty.MemoryLevels; level++)
        {
            WaitForPlayerTurn();
            foreach (var card in Cards.Where(card => !card.isBomb).ToList()) desk.Stage.Press(card, thenWait: .4);
        }
        desk.Stage.WaitUntil(() => desk.ShowsResult);
        desk.PressContinue();
        Assert.Equal(TestQuestionHost.QuestionPoints, desk.Points);
    }

    [Fact]
    public void A_balloon_reveals_all_cards_before_the_result_and_a_retry_is_free()
    {
        desk.Stage.Press("memory.start", thenWait: 0);
        WaitForPlayerTurn();
        desk.Stage.Press(Cards.First(card => card.isBomb), thenWait: .4);
        desk.Stage.Click(Cards.First(card => !card.isBomb));
        Assert.False(desk.ShowsResult);
        desk.Stage.WaitUntil(() => desk.ShowsResult);
        Assert.All(Cards, card => Assert.Equal(CardState.Front, card.mCardState));
        desk.Stage.KeyPressed(new KeyPress(Key.Escape));
        Assert.True(desk.ShowsResult);

        desk.PressRetry();
        WaitForPlayerTurn();
        Assert.Equal(4, Cards.Count());
        Assert.Null(desk.Points);
    }

    IEnumerable<FlopItemExam> Cards => desk.Page.Subtree().OfType<FlopItemExam>();

    /// <summary>Waits until the cards have been shown and turned face down.</summary>
    void WaitForPlayerTurn() => desk.Stage.WaitUntil(() => ((FlopGameExam)desk.Page).IsPlayersTurn);
}
