namespace LanternStreet.Core.State;

/// <summary>A line of the reminder list; the kinds are 0 to 8, the text is a row of the text table.</summary>
public sealed class Remind
{
    public int type;
    public int infoID;
}

/// <summary>A task of this week.</summary>
public sealed class MyWeekTask
{
    public int id;
    public bool inWeek;
    public int currValue;
    public int maxValue;
    public int status;
}

/// <summary>A guided task: -1 not started, 1 running, 0 done.</summary>
public sealed class MyTaskFollow
{
    public int id;
    public int status = -1;
    public int senceId;
}

/// <summary>Today's task: 0 open, 1 done.</summary>
public sealed class MyTaskDaily
{
    public int id;
    public int status;
}

/// <summary>A job award: 0 inactive, 1 collecting, 2 reached.</summary>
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
