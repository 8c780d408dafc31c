using LanternStreet.Core.Data.Columns;
using LanternStreet.Core.MiniGames.Boxing;

namespace LanternStreet.Core.Data;

/// <summary>A task for one day.</summary>
public sealed record TaskDaily
{
    public int id;
    [Row<Contact>] public int npcId; // a chat with this contact does it; 0 if it asks for something else
    [Required, Row<Sence>] public int senceId; // where it is done
    public string des = "", des_cht = "", des_eng = ""; // {0} is the price of a lottery ticket
    public string[] reasons = [], reasons_cht = [], reasons_eng = []; // what happens there; they take turns day by day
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
    [Row<Contact>(Others = [], When = nameof(action), Is = new[]
    {
        TaskId.Guided.Greet, TaskId.Guided.Chat, TaskId.Guided.GivePresent, TaskId.Guided.PlayWithFriend, TaskId.Guided.Date,
        TaskId.Guided.ReachHearts,
    })]
    [Row<Contact>(Others = [CallRules.AnyFather, CallRules.AnyMother], When = nameof(action), Is = TaskId.Guided.Call)]
    [Row<Boxer>(Others = [BoxingRules.AnyBout, BoxingRules.AnyWin], When = nameof(action), Is = TaskId.Guided.Box)]
    [Row<Certificate>(Others = [], When = nameof(action), Is = TaskId.Guided.EarnCertificate)]

    // What is sold for coins can be bought again every day. A good for diamonds may be owned already.
    [Row<Shop>(Others = [], With = [nameof(Shop.onSale), nameof(Shop.amount)], When = nameof(action), Is = TaskId.Guided.BuyGood)]
    [Kind(
        typeof(GoodsKind),
        Only = [GoodsKind.Food, GoodsKind.LotteryTicket, GoodsKind.Present, GoodsKind.PetFood, GoodsKind.PetMedicine],
        When = nameof(action),
        Is = TaskId.Guided.BuyKindOfGoods)]

    [OneOf(ServiceTasks.KungFuTraining, When = nameof(action), Is = TaskId.Guided.TrainAtGym)]
    [OneOf(StockRules.AnyShares, When = nameof(action), Is = TaskId.Guided.BuyShares)]
    [OneOf(CompanyEventEffects.LargestOffice, When = nameof(action), Is = TaskId.Guided.ReachOfficeLevel)]
    [Kind(typeof(GameReviewRules.GameMilestone), When = nameof(action), Is = TaskId.Guided.ReachGameMilestone)]
    [Required(When = nameof(action), Is = new[] { TaskId.Guided.ReachWealth, TaskId.Guided.ReachEngineLevel })]
    public int actionPara1;

    [Range(0, ClosenessRules.MaxHearts)]
    [Required(When = nameof(action), Is = TaskId.Guided.ReachHearts)]
    public int actionPara2; // hearts

    // Where to go for it; -1 the workplace, -2 the match game. What is done with a friend, by phone or from the dock needs no place.
    [Row<Sence>]
    [Required(When = nameof(action), IsNot = new[]
    {
        TaskId.Guided.Call, TaskId.Guided.Chat, TaskId.Guided.PlayWithFriend, TaskId.Guided.Date, TaskId.Guided.Flirt,
        TaskId.Guided.Marry, TaskId.Guided.Write,
    })]
    public int senceId;

    [Unread] public int type;
}

/// <summary>A task for one week.</summary>
public sealed record WeekTask
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string des = "", des_cht = "", des_eng = ""; // {0} is the price of a lottery ticket
    [OneOf(0, 1)] public int showType; // 1: shown with a progress bar
    [Required, Amount] public int limit; // how often it is to be done
    [Row<Contact>] public int npcId; // whose hearts it asks for
    [Range(0, 6)] public int hearts; // how many of them
}

/// <summary>The tasks of one week, in the first mode of the game and in the others.</summary>
public sealed record WeekTaskConfig
{
    public int weeks;
    [Required, Row<WeekTask>] public int[] IDList1 = [], IDList2 = [];
}
