using LanternStreet.Core.Save;
using LanternStreet.Tests.Core.Save;

namespace LanternStreet.Tests.Core.Events;

/// <summary>Plays every branch of the game's own event tables.</summary>
public class EventWalkTests
{
    public static MatrixTheoryData<bool, bool, bool> Situations => new([false, true], [false, true], [false, true]);

    [Theory]
    [MemberData(nameof(Situations))]
    public void Every_branch_ends_and_pays_once(bool hasMoney, bool hasPhone, bool ownsHome)
    {
        var problems =
            from walk in Walks()
            let life = CreateLife(walk.Start, hasMoney, hasPhone, ownsHome)
            from problem in EventWalker.Walk(life, walk.Start, walk.Branch)
            select $"{walk.Start}, branch {walk.Branch}: {problem}";
        AssertNone(problems);
    }

    [Fact]
    public void Every_row_is_reached() => AssertNone(EventWalker.UnreachableRows(EventLife.Tables));

    [Fact]
    public void The_walker_lists_the_rows_that_nothing_reaches()
    {
        var tables = ContentFixture.Tables(
            ("EventControl", """{"id":1,"eventHeadID":1}"""),
            ("StoryEvent", """
                {"id":1,"dialogueId":10,"nextEventId":[0,2]}
                {"id":2,"dialogueId":20,"nextEventId":[0]}
                """),
            ("StoryDialogue", """
                {"id":10}
                {"id":20}
                """));
        string[] expected = ["StoryEvent.jsonl:2: Nothing leads to row 2.", "StoryDialogue.jsonl:2: Nothing leads to row 20."];
        Assert.Equal(expected, EventWalker.UnreachableRows(tables));
    }

    [Fact]
    public void Quitting_at_any_line_changes_nothing()
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            var slots = new SaveSlots(folder.FullName, new MemorySettings());
            foreach (var (start, branch) in Walks())
            {
                var steady = CreateLife(start, hasMoney: true, hasPhone: true, ownsHome: false);
                var quitter = CreateLife(start, hasMoney: true, hasPhone: true, ownsHome: false, slots);
                EventWalker.Walk(steady, start, branch);
                EventWalker.Walk(quitter, start, branch, page =>
                {
                    // The later steps have walks of their own.
                    if (page.Step.Id != start.StepId) return;
                    Assert.True(slots.Write(1, quitter.PlayerData));
                    Assert.Equal(LoadResult.Loaded, quitter.LoadByJson(1));
                    Assert.Empty(quitter.Events.Resume().Faults);
                    Assert.Equal(page.Line, quitter.Events.CurrentPage?.Line);
                });
                quitter.PlayerData.dataLabel = steady.PlayerData.dataLabel;
                quitter.PlayerData.isAtHome = steady.PlayerData.isAtHome;
                Assert.Equal(SaveTestData.Values(steady.PlayerData), SaveTestData.Values(quitter.PlayerData));
            }
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    [Fact]
    public void Every_visitor_answers_the_players_choice_before_leaving()
    {
        foreach (var (start, branch) in Walks().Where(walk => walk.Start.Kind == EventKind.Main))
        {
            var life = CreateLife(start, hasMoney: true, hasPhone: false, ownsHome: false);
            life.Events.Start(start);
            life.Events.ReadOn();
            if (life.Events.CurrentPage is not { Prompt: AnswerPrompt }) continue;
            life.Events.Proceed(branch);
            Assert.True(life.Events.CurrentPage != null, $"{start} ends with answer {branch}.");
        }
    }

    [Fact]
    public void A_storys_question_names_the_time_that_its_answers_take()
    {
        foreach (var question in Walks().Where(walk => walk.Start.Kind == EventKind.Story).GroupBy(walk => walk.Start))
        {
            var life = EventLife.Create();
            life.Events.Start(question.Key);
            life.Events.ReadOn();
            if (life.Events.CurrentPage is not { Prompt: AnswerPrompt prompt }) continue;
            Assert.True(question.Max(walk => HoursAfter(walk.Branch)) == prompt.Hours, $"{question.Key} takes other than {prompt.Hours} hours.");

            int HoursAfter(int branch)
            {
                var player = EventLife.Create();
                player.Events.Start(question.Key);
                player.Events.ReadOn();
                player.Events.Answer(branch);
                player.Events.ReadOn();
                return player.PlayerData.hour - life.PlayerData.hour;
            }
        }
    }

    [Fact]
    public void A_story_that_can_repeat_is_told_once_a_day()
    {
        foreach (var trigger in EventLife.Tables.AllEventControls.Where(row => row is { repeatTrigger: not 0, clickNpc: 0 }))
        {
            var life = EventLife.Create(trigger.playerMode == 0 ? Mode.平民 : (Mode)trigger.playerMode);
            life.PlayerData.triggerEventList.RemoveAll(row => row.id != trigger.id);
            life.PlayerData.SetDate(Math.Max(trigger.month, 1), Math.Max(trigger.days.FirstOrDefault(), 1), trigger.time[0]);
            life.GoTo(trigger.senceID[0]);
            EventWalker.Walk(life, new EventStart(EventKind.Story, trigger.eventHeadID, trigger.id), firstBranch: 0);
            Assert.True(life.StoryEvents.checkTrigger() == null, $"Trigger {trigger.id} would come before every action again.");
        }
    }

    static IEnumerable<(EventStart Start, int Branch)> Walks()
    {
        foreach (var start in EventSteps.ReachableIn(EventLife.Tables).DistinctBy(step => (step.Kind, step.StepId)))
        {
            var life = EventLife.Create();
            life.Events.Start(start);
            var branches = EventWalker.BranchCountOf(life.Events.CurrentPage?.Step.Prompt);
            for (var branch = 0; branch < branches; branch++) yield return (start, branch);
        }
    }

    static DataManager CreateLife(EventStart start, bool hasMoney, bool hasPhone, bool ownsHome, SaveSlots? slots = null)
    {
        var life = EventLife.Create(slots: slots);
        var player = life.PlayerData;
        player.money = hasMoney ? 1_000_000 : 0;
        if (hasPhone) life.AddProp2(GoodsId.BrickPhone, 1);
        if (ownsHome) life.Homes.useMoney(new House { id = HouseId.RoomWithYard });
        if (start.Kind == EventKind.Main) player.SetDate(month: 2, day: WeekdayOf(start.StepId));
        if (start.Kind == EventKind.Staff)
        {
            player.myCompanyType = CompanyType.GameCompany;
            player.gameCompanyBase.funds = 100_000_000;
            life.Staff.AddStaffById(EventSteps.StaffWhoTalks);
        }
        if (start.Kind != EventKind.Company) return life;

        player.myCompanyType = start.StepId is >= 100_000 and < 200_000 ? CompanyType.OnlineShop : CompanyType.GameCompany;
        player.gameCompanyBase.funds = hasMoney ? 100_000_000 : 0;
        player.businessCompanyBase.funds = player.gameCompanyBase.funds;
        return life;
    }

    static int WeekdayOf(int mainEventId) => EventLife.Tables.AllMainEvents.Find(mainEventId)?.lineType switch
    {
        1 or 2 => 7,
        3 or 4 => 6,
        5 or 6 => 5,
        _ => 4,
    };

    static void AssertNone(IEnumerable<string> problems)
    {
        var text = string.Join('\n', problems.Distinct());
        Assert.True(text == "", text);
    }
}
