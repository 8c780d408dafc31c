namespace LanternStreet.Tests.Core;

/// <summary>Creates lives for rule tests, with the few table rows that the daily rules need.</summary>
static class TestLife
{
    static readonly Dictionary<string, string> DefaultRows = new()
    {
        ["House"] = """
            {"id":1,"type":1,"price":400,"pressLower":10,"healthyEffect":[3,-2]}
            {"id":2,"type":2,"price":9000,"pressLower":0,"healthyEffect":[2,1]}
            """,
        ["Sick"] = string.Join('\n', Enumerable.Range(1, 10).Select(id =>
            $$"""{"id":{{id}},"energyByHour":3,"healthyByDay":-1,"pressByDay":2}""")),
        ["News"] = $$"""
            {"newsId":1,"newsType":{{NewsType.SmallAd}}}
            {"newsId":2,"newsType":{{NewsType.InvestOffer}},"InvestIdArray":[10001]}
            {"newsId":3,"newsType":{{NewsType.InvestOffer}},"InvestIdArray":[10002]}
            {"newsId":4,"newsType":{{NewsType.SellingTip}},"InvestIdArray":[10001]}
            {"newsId":5,"newsType":{{NewsType.SellingTip}},"InvestIdArray":[10002]}
            {"newsId":6,"newsType":{{NewsType.Headline}}}
            {"newsId":7,"newsType":{{NewsType.Weather}}}
            """,
        ["Invest"] = """
            {"id":10001,"sellType":0,"type":1,"costMoney":1000,"per":0.07,"rewardDay":3}
            {"id":10002,"sellType":0,"type":2,"costMoney":500,"sellDay":4}
            {"id":10003,"sellType":1,"type":2,"costMoney":500,"sellDay":4}
            """,
        ["Contact"] = """
            {"id":1,"type":0}
            {"id":2,"type":2}
            """,
        ["NpcRelationBuff"] = $$"""
            {"Id":1,"type":{{RelationBuffType.DailyEffect}},"values":[0,0,0,0,0,0,7,-5]}
            {"Id":2,"type":{{RelationBuffType.TestScore}},"values":[10]}
            {"Id":3,"type":{{RelationBuffType.TestScore}},"values":[20]}
            {"Id":4,"type":{{RelationBuffType.TrainingDays}},"values":[20]}
            {"Id":5,"type":{{RelationBuffType.Salary}},"values":[15]}
            """,
        ["Letter"] = $$"""
            {"id":{{LetterId.ToParents}}}
            {"id":{{LetterId.ToOldFriend}}}
            {"id":{{LetterId.LoanReminder}}}
            """,
        ["TaskDaily"] = """
            {"id":1}
            {"id":2}
            """,
        ["GameProject"] = """
            {"id":10001,"typeId":10001,"contentId":20001,"degree":1}
            {"id":10002,"typeId":10001,"contentId":20002,"degree":2}
            {"id":10003,"typeId":10001,"contentId":20003,"degree":3}
            """,
        ["GamingPlatform"] = """{"id":3,"name":"Kettle"}""",
    };

    static readonly GameData DefaultTables = LoadTables(DefaultRows);

    /// <summary>Creates a new life whose current scene is the street.</summary>
    public static DataManager CreateLife(int seed = 1, IShell? shell = null) => CreateLife(DefaultTables, seed, shell);

    /// <summary>Creates such a life with more tables. A table replaces the default one of the same name.</summary>
    public static DataManager CreateLifeWith(IShell? shell, params (string Table, string Rows)[] tables)
    {
        var all = new Dictionary<string, string>(DefaultRows);
        foreach (var (table, rows) in tables) all[table] = rows;
        return CreateLife(LoadTables(all), seed: 1, shell);
    }

    /// <summary>Sets up a life on a date after the first year, passes days one at a time, and returns its state.</summary>
    public static PlayerData PlayerAfterDays(int days, Action<DataManager> setUp)
    {
        var life = CreateLife();
        life.PlayerData.SetDate(month: 2, day: 1);
        life.senceNow = new Sence { id = PlaceId.OnlineShop }; // no illness is drawn there
        setUp(life);
        for (var day = 0; day < days; day++) life.ChangeDate(0, 0, 1, 0, 0);
        return life.PlayerData;
    }

    /// <summary>The refusal with a text, or null for 0. Test data can hold only the text's id.</summary>
    /// <param name="textId">The id.</param>
    /// <param name="create">Names the text's table, as <see cref="Refusal.OfShop"/> does. By default, it is a general text.</param>
    public static Refusal? RefusalWith(int textId, Func<int, Refusal>? create = null) =>
        textId == 0 ? null : (create ?? Refusal.Of)(textId);

    /// <summary>Sets the date without running any rule.</summary>
    public static void SetDate(this PlayerData player, int month, int day, int hour = 9, int minute = 0, int year = 2000)
    {
        player.year = year;
        player.month = month;
        player.day = day;
        player.hour = hour;
        player.minute = minute;
        player.week = (day - 1) % 7 + 1;
    }

    static DataManager CreateLife(GameData tables, int seed, IShell? shell)
    {
        var life = DataManager.NewLife(tables, shell ?? new SilentShell(), new StoppedClock(), new Random(seed));
        life.senceNow = new Sence { id = PlaceId.Street };
        return life;
    }

    static GameData LoadTables(Dictionary<string, string> rows) =>
        ContentFixture.Tables([.. rows.Select(table => (table.Key, table.Value))]);
}
