using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>A line of the reminder list.</summary>
public sealed class Remind
{
    public int type; // a RemindType
    public int infoID; // its text
}

/// <summary>A task of this week.</summary>
public sealed class MyWeekTask
{
    public int id;
    [Unread] public bool inWeek;
    public int currValue;
    public int maxValue;
    [Unread] public int status;
}

/// <summary>A guided task and its <see cref="GuidedTaskStatus"/>.</summary>
public sealed class MyTaskFollow
{
    public int id;
    public int status = GuidedTaskStatus.NotStarted;
    [Unread] public int senceId;
    public int restsUntil; // the day number from which a task that was put off is asked for again
}

/// <summary>Today's task and its <see cref="DailyTaskStatus"/>.</summary>
public sealed class MyTaskDaily
{
    public int id;
    public int status;
}

/// <summary>A job award and its <see cref="JobAwardStatus"/>.</summary>
public sealed class MyJobAward
{
    public int id;
    public int value;
    public int status;
}

/// <summary>A company task: 0 open, 1 done and waiting for its reward, 2 rewarded.</summary>
public sealed class MyCompanyTask
{
    public int id;
    public int type; // 1 online shop, 2 game company
    public int status;
}

/// <summary>A task set by an event, and its progress.</summary>
public sealed class MyTask
{
    public int id;
    public int status;
    public int type;
    public bool noShow;
    public bool follow;
    public int currValue;
    public int days;
}
