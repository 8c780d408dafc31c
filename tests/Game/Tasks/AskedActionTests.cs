/*
 * Checks that a contact's action or a service is marked exactly while an open task asks for it.
 * The constructor clears all kinds of tasks, then each test puts in one task through SetTask,
 * first open and then done. Marked collects what the rules mark for two contacts over all actions,
 * so a mark too many fails a test just like a missing one.
 */
using static LanternStreet.Tests.Tasks.TaskKey;
using GuidedId = LanternStreet.Core.Ids.TaskId.Guided;
using JobId = LanternStreet.Core.Ids.TaskId.Promotion;
using WeekId = LanternStreet.Core.Ids.TaskId.Week;

namespace LanternStreet.Tests.Tasks;

/// <summary>Which actions with a contact are marked because an open task asks for them.</summary>
public class AskedActionTests
{
    const int FirstBankJob = 1;
    const int ChatWithDoctor = 8;

    /// <summary>
    /// The contacts of a row must stand in the order in which Marked visits them, since the
    /// sequences are compared in order. The theory passes an index because attributes accept only
    /// constants.
    /// </summary>
    static readonly (TaskKey Task, ActionName Action, int[] Contacts)[] Table =
    [
        (Daily(ChatWithDoctor), ActionName.Chat, [ContactId.Doctor]),
        (Promotion(JobId.Chats), ActionName.Chat, [ContactId.Doctor, ContactId.Barkeeper]),
        (Week(WeekId.Chat), ActionName.Chat, [ContactId.Doctor, ContactId.Barkeeper]),
        (Week(WeekId.Greet), ActionName.Hello, [ContactId.Doctor, ContactId.Barkeeper]),
        (Week(WeekId.PlayWithFriend), ActionName.Game, [ContactId.Doctor, ContactId.Barkeeper]),
        (Guided(GuidedId.GivePresent), ActionName.GiveGift, [ContactId.Barkeeper]),
    ];

    readonly DataManager life = TestGame.Create().DataManager;

    PlayerData Player => life.PlayerData;

    public AskedActionTests()
    {
        // Promotion tasks are kept on the job, so the player must be employed before their list
        // can be emptied.
        life.Hiring.Employ(life.GameData.AllJobs.Find(FirstBankJob)!);
        Player.job!.JobTaskStates = [];
        Player.myWeekTasks = [];
        Player.myTaskFollows = [];
        Player.myTaskFollowIndex = 0;
        Player.myTaskDaily = new MyTaskDaily();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void Only_what_an_open_task_asks_for_is_marked(int index)
    {
        var (task, action, contacts) = Table[index];

        SetTask(task, isDone: false);
        Assert.Equal(contacts.Select(contact => (contact, action)), Marked());

        SetTask(task, isDone: true);
        Assert.Empty(Marked());
    }

    [Fact]
    public void A_service_is_marked_as_long_as_a_task_asks_for_it()
    {
        var lesson = life.GameData.AllServices.Find(ServiceId.DanceLesson)!;
        // Each task is done before the next one is opened, so a mark can come only from the task
        // at hand.
        foreach (var task in new[] { Promotion(JobId.DanceLessons), Week(WeekId.DanceLessons), Daily(TaskId.Daily.DanceLesson) })
        {
            SetTask(task, isDone: false);
            Assert.True(life.AskedActions.IsAskedFor(lesson));
            SetTask(task, isDone: true);
            Assert.False(life.AskedActions.IsAskedFor(lesson));
        }
    }

    IEnumerable<(int Contact, ActionName Action)> Marked() =>
        from contact in new[] { ContactId.Doctor, ContactId.Barkeeper }
        from action in Enum.GetValues<ActionName>()
        where life.AskedActions.IsAskedFor(life.GetNpcById(contact)!, action)
        select (contact, action);

    /// <summary>
    /// Replaces the whole list of the task's kind, leaving the others untouched. The id 0 in the
    /// comparisons is irrelevant, as only the kind is read.
    /// </summary>
    void SetTask(TaskKey task, bool isDone)
    {
        // 100 is well above the week task's goal of 1, so it counts as done.
        var progress = isDone ? 100 : 0;
        if (task.Kind == Week(0).Kind) Player.myWeekTasks = [new MyWeekTask { id = task.Id, maxValue = 1, currValue = progress }];
        else if (task.Kind == Daily(0).Kind)
            Player.myTaskDaily = new MyTaskDaily { id = task.Id, status = isDone ? DailyTaskStatus.Done : DailyTaskStatus.Open };
        else if (task.Kind == Promotion(0).Kind) Player.job!.JobTaskStates = [new JobTaskState { id = task.Id, current = progress }];
        else
        {
            // A guided key holds the action, not the row's id, so the first row with that action
            // supplies the id to store.
            var row = life.GameData.AllTaskFollows.First(row => row.action == task.Id);
            var status = isDone ? GuidedTaskStatus.Done : GuidedTaskStatus.Running;
            Player.myTaskFollows = [new MyTaskFollow { id = row.id, status = status }];
        }
    }
}
