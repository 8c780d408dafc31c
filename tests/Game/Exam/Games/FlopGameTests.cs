using LanternStreet.Game.Exam.Games;

namespace LanternStreet.Tests.Exam.Games;

public class FlopGameTests
{
    readonly TestDesk desk = new(6, (stage, host, index) => new FlopGameExam(stage, host, index, targetLevel: 2));

    [Fact]
    public void Whoever_turns_all_the_others_on_every_table_has_passed()
    {
        for (var level = 0; level < 2; level++)
        {
            AwaitTurn();
            foreach (var card in Cards.Where(card => !card.isBomb).ToList()) desk.Stage.Press(card, thenWait: .4);
        }
        desk.Stage.WaitUntil(() => desk.ShowsResult);
        desk.GoOn();
        Assert.Equal(TestDesk.Worth, desk.Points);
    }

    [Fact]
    public void A_balloon_ends_the_game_and_a_new_one_is_free()
    {
        AwaitTurn();
        desk.Stage.Press(Cards.First(card => card.isBomb), thenWait: .4);
        desk.Stage.Click(Cards.First(card => !card.isBomb));
        desk.Stage.WaitUntil(() => desk.ShowsResult);
        Assert.Single(Cards, card => card.mCardState == CardState.Front);
        desk.Stage.KeyPressed(new KeyPress(Key.Escape));
        Assert.True(desk.ShowsResult);

        desk.TryAgain();
        AwaitTurn();
        Assert.Equal(4, Cards.Count());
        Assert.Null(desk.Points);
    }

    IEnumerable<FlopItemExam> Cards => desk.Page.Subtree().OfType<FlopItemExam>();

    /// <summary>The cards have been shown and lie on their faces.</summary>
    void AwaitTurn()
    {
        desk.Stage.WaitUntil(() => Cards.Any() && Cards.All(card => card.mCardState == CardState.Front));
        desk.Stage.WaitUntil(() => Cards.All(card => card.mCardState == CardState.Back));
        desk.Stage.Advance(.1);
    }
}
