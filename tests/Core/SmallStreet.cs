using LanternStreet.Tests.Core.Data;

namespace LanternStreet.Tests.Core;

/// <summary>Just enough of the street for a life to pass in it, with numbers that a test can reckon with.</summary>
static class SmallStreet
{
    public const int Home = 1;
    public const int Map = 17;
    public const int Office = 20;

    static readonly Dictionary<string, string> Rows = new()
    {
        ["House"] = """
            {"id":1,"type":1,"price":400,"pressLower":10,"healthyEffect":[3,-2]}
            {"id":2,"type":2,"price":9000,"pressLower":0,"healthyEffect":[2,1]}
            """,
        ["Sick"] = string.Join('\n', Enumerable.Range(1, 10).Select(id =>
            $$"""{"id":{{id}},"energyByHour":3,"healthyByDay":-1,"pressByDay":2}""")),
        ["News"] = """
            {"newsId":1,"newsType":1}
            {"newsId":2,"newsType":2,"InvestIdArray":[10001]}
            {"newsId":3,"newsType":2,"InvestIdArray":[10002]}
            {"newsId":4,"newsType":3,"InvestIdArray":[10001]}
            {"newsId":5,"newsType":3,"InvestIdArray":[10002]}
            {"newsId":6,"newsType":4}
            {"newsId":7,"newsType":5}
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
        ["NpcRelationBuff"] = """
            {"Id":1,"type":1,"values":[0,0,0,0,0,0,7,-5]}
            {"Id":2,"type":2,"values":[10]}
            {"Id":3,"type":2,"values":[20]}
            {"Id":4,"type":4,"values":[20]}
            {"Id":5,"type":6,"values":[15]}
            """,
        ["Letter"] = """
            {"id":1}
            {"id":2}
            {"id":13}
            """,
        ["TaskDaily"] = """
            {"id":1}
            {"id":2}
            """,
    };

    static readonly GameData Tables = ContentFixture.Tables([.. Rows.Select(table => (table.Key, table.Value))]);

    /// <summary>A life on its first morning, standing on the map.</summary>
    public static DataManager CreateLife(int seed = 1, IShell? shell = null) => CreateLife(Tables, seed, shell);

    /// <summary>The same on a street that has these tables too, or has them instead of its own.</summary>
    public static DataManager LifeWith(IShell? shell, params (string Table, string Rows)[] tables)
    {
        var all = new Dictionary<string, string>(Rows);
        foreach (var (table, rows) in tables) all[table] = rows;
        return CreateLife(ContentFixture.Tables([.. all.Select(table => (table.Key, table.Value))]), seed: 1, shell);
    }

    /// <summary>The state after some days of an ordinary year, one step a day.</summary>
    public static PlayerData Days(int days, Action<DataManager> given)
    {
        var life = CreateLife();
        life.PlayerData.SetDate(2, 1);
        life.senceNow = new Sence { id = Office }; // nobody falls ill there
        given(life);
        for (; days > 0; days--) life.ChangeDate(0, 0, 1, 0, 0);
        return life.PlayerData;
    }

    static DataManager CreateLife(GameData tables, int seed, IShell? shell)
    {
        var life = DataManager.NewLife(tables, shell ?? new SilentShell(), new StoppedClock(), new Random(seed));
        life.senceNow = new Sence { id = Map };
        return life;
    }

    /// <summary>Puts a life on another day without living through the days between.</summary>
    public static void SetDate(this PlayerData life, int month, int day, int hour = 9, int minute = 0, int year = 2000)
    {
        life.year = year;
        life.month = month;
        life.day = day;
        life.hour = hour;
        life.minute = minute;
        life.week = (day - 1) % 7 + 1;
    }
}
