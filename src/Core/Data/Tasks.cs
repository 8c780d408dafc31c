using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>A task for one day.</summary>
public sealed record TaskDaily
{
    public int id;
    [Row<Contact>] public int npcId; // a chat with this contact does it; 0 if it asks for something else
    [Required, Row<Sence>] public int senceId; // where it is done
    public string des = "", des_cht = "", des_eng = "";
}

/// <summary>A task that guides the player, done by one action.</summary>
public sealed record TaskFollow
{
    public int id;
    [Required, Picture("icon")] public string icon = "";
    public string name = "", name_cht = "", name_eng = "";
    public string des = "", des_cht = "", des_eng = "";
    [Amount] public int reward; // money
    [Kind(typeof(TaskId.Guided))] public int action;

    // What the action is about, or how much.
    [Row<Contact>(When = nameof(action), Is = TaskId.Guided.Greet)]
    [Row<Contact>(When = nameof(action), Is = TaskId.Guided.GivePresent)]
    [Row<Contact>(When = nameof(action), Is = TaskId.Guided.ReachHearts)]
    [Row<Shop>(When = nameof(action), Is = TaskId.Guided.BuyGood)]
    [Row<Certificate>(When = nameof(action), Is = TaskId.Guided.EarnCertificate)]
    [Kind(typeof(GoodsKind), When = nameof(action), Is = TaskId.Guided.BuyKindOfGoods)]
    public int actionPara1;

    [Range(0, ClosenessRules.MaxHearts)] public int actionPara2; // hearts
    [Row<Sence>] public int senceId; // where to go for it; -1 the workplace, -2 the match game
    [Unread] public int type;
}

/// <summary>A task for one week.</summary>
public sealed record WeekTask
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string des = "", des_cht = "", des_eng = "";
    [OneOf(0, 1)] public int showType; // 1: shown with a progress bar
    [Required, Amount] public int limit; // how often it is to be done
    [Row<Contact>] public int npcId; // whose hearts it asks for
    [Range(0, 6)] public int hearts; // how many of them
    public bool isLong; // stays in the list until it is finished, because a week is not enough for it
}

/// <summary>The tasks of one week, in the first mode of the game and in the others.</summary>
public sealed record WeekTaskConfig
{
    public int weeks;
    [Required, Row<WeekTask>] public int[] IDList1 = [], IDList2 = [];
}
