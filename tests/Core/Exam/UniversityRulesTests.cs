namespace LanternStreet.Tests.Core.Exam;

public sealed class UniversityRulesTests : IDisposable
{
    readonly ExamFixture fixture = new();

    public void Dispose() => fixture.Dispose();

    [Theory]
    [InlineData(1, true, 1.75)]
    [InlineData(2, false, 1)]
    [InlineData(3, true, 1.75)]
    public void Every_solved_puzzle_raises_the_pay(int branch, bool solved, double payRatio)
    {
        var life = fixture.CreateLife(BirthStation.University);
        var university = life.University;
        university.ChooseBranch(branch);
        var puzzles = 0;
        do
        {
            if (!university.IsPuzzle) continue;
            puzzles++;
            university.EndPuzzle(solved);
        }
        while (university.AdvanceDay());
        university.Graduate();

        Assert.Equal((UniversityRules.PuzzleCount, UniversityRules.DayCount), (puzzles, university.Day));
        Assert.Equal(payRatio, life.PlayerData.payRatio);
    }

    [Fact]
    public void A_life_loaded_after_a_win_continues_after_the_puzzle()
    {
        var university = fixture.CreateLife(BirthStation.University).University;
        university.ChooseBranch(2);
        university.EndPuzzle(solved: true);
        university.EndPuzzle(solved: true);

        var loaded = fixture.LoadLife();
        loaded.University.EndPuzzle(solved: true);

        Assert.Equal(university.CurrentEvent, loaded.University.CurrentEvent);
        Assert.Equal((false, 1), (loaded.University.IsPuzzle, loaded.PlayerData.universityWins));
    }
}
