namespace LanternStreet.Core.Data;

/// <summary>A task for one day.</summary>
public sealed record TaskDaily
{
    public int id;
    public int npcId; // a chat with this Contact does it; 0 if it asks for something else
    public int senceId; // the building where it is done
    public string des = "", des_cht = "", des_eng = "";
}

/// <summary>A task that guides the player, done by one action.</summary>
public sealed record TaskFollow
{
    public int id;
    public string icon = "";
    public string name = "", name_cht = "", name_eng = "";
    public string des = "", des_cht = "", des_eng = "";
    public int reward;
    public int action;
    public int actionPara1;
    public int actionPara2;
    public int senceId; // where to go for it; -1 the workplace, -2 the match game

    // Columns that no rule reads.
    public int type;
}

/// <summary>A task for one week.</summary>
public sealed record WeekTask
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string des = "", des_cht = "", des_eng = "";
    public int showType; // 1: shown with a progress bar
    public int limit; // how often it is to be done
    public int npcId; // the Contact whose hearts it asks for, 0 none
    public int hearts; // how many of them
    public bool isLong; // stays in the list until it is finished, because a week is not enough for it
}

/// <summary>The tasks of one week, in the first mode of the game and in the others.</summary>
public sealed record WeekTaskConfig
{
    public int weeks;
    public int[] IDList1 = [];
    public int[] IDList2 = [];
}
