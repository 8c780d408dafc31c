/*
 * Plays the guided tasks from first to last in six kinds of life, differing in company and
 * marriage. Begin prepares the life and starts the chain; the test then does and claims the
 * current task until none is left. At the end, only the tasks meant for other kinds of life may
 * still be unstarted.
 */
using LanternStreet.Core.DevTools;
using LanternStreet.Tests.Bench.Lives;

namespace LanternStreet.Tests.Tasks;

/// <summary>The real chain of guided tasks, done through the real rules in each kind of life.</summary>
public class GuidedTaskChainTests
{
    const int MaxTries = 20;

    static readonly int[] ActionsOfGameCompany =
    [
        TaskId.Guided.ReachGameMilestone,
        TaskId.Guided.ReachEngineLevel,
        TaskId.Guided.ReachOfficeLevel,
        TaskId.Guided.ListCompany,
        TaskId.Guided.TrainStaff,
        TaskId.Guided.PlaceAdvert,
    ];

    /// <summary>
    /// The fixed seed makes the luck the same in each run.
    /// </summary>
    readonly DataManager life = new SimulatedPlayer(PlayStyle.Average, TestGame.Tables, seed: 1).Life;

    PlayerData Player => life.PlayerData;

    [Theory]
    [InlineData(CompanyType.None, false)]
    [InlineData(CompanyType.None, true)]
    [InlineData(CompanyType.OnlineShop, false)]
    [InlineData(CompanyType.OnlineShop, true)]
    [InlineData(CompanyType.GameCompany, false)]
    [InlineData(CompanyType.GameCompany, true)]
    public void Every_kind_of_life_reaches_the_end(int company, bool isMarried)
    {
        Begin(company, isMarried);

        // The pattern fails on null, which is how the loop ends once the chain has no further
        // task.
        while (life.TaskRewards.GuidedTask is var (task, _))
        {
            // A game's score depends on luck, and falls for another game of the same kind.
            for (var tries = 0; tries < MaxTries && life.TaskRewards.GuidedTask is (_, false); tries++) Do(task);
            Assert.True(life.TaskRewards.ClaimGuidedTask(), $"not done: {task.name_eng}");
            Assert.Equal(company, Player.myCompanyType);
        }

        // An unmarried player without a company, for example, skips the six company actions and
        // Marry, but not FinishShift.
        int[] actionsOfOthers =
        [
            .. company == CompanyType.GameCompany ? [] : ActionsOfGameCompany,
            .. company == CompanyType.None ? Array.Empty<int>() : [TaskId.Guided.FinishShift],
            .. company == CompanyType.GameCompany || isMarried ? Array.Empty<int>() : [TaskId.Guided.Marry],
        ];
        Assert.Equal(
            TestGame.Tables.AllTaskFollows.Where(task => actionsOfOthers.Contains(task.action)).Select(task => task.id).Order(),
            Player.myTaskFollows.Where(task => task.status == GuidedTaskStatus.NotStarted).Select(task => task.id).Order());
    }

    void Begin(int company, bool isMarried)
    {
        Player.gameStatus = FirstDayStep.Over;
        if (company == CompanyType.GameCompany) new CheatRules(life).GiveGameCompany(officeLevel: 1);
        Player.myCompanyType = company;
        life.AddProp2(GoodsId.BrickPhone, 1);
        if (isMarried) life.GetNpcById(ContactId.Librarian)!.gfState = RomanceState.Married;
        // The marriage is reported before the chain starts, so Marry counts as done and does not
        // stay unstarted.
        if (isMarried) life.DoneMyTaskFollow_Once(TaskId.Guided.Marry, 0, 0);
        life.StartMyTaskFollow();
    }

    void Do(TaskFollow task)
    {
        // Emptying the list lets the same game be developed again on a further try. The refill
        // below keeps a task from failing for lack of means or because of the hour.
        Player.gameCompanyBase.developedProjectIdList.Clear();
        (Player.money, Player.Diamonds, Player.energy, Player.hour) = (100_000, 100, 100, 10);
        TaskDeedTests.Do(task, life);
    }
}
