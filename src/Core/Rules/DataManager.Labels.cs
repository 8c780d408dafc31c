namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    const int English = 3; // GameData.GameLanguage

    static readonly int[] ButtonNames = [18024, 18025, 18026, 18006, 18010, 18027, 18028, 18029, 18030, 18031, 14110];

    /// <summary>A day of the week, 1 to 7, as the calendar in the corner writes it.</summary>
    public string GetWeek(int d) => GameData.GameLanguage == English
        ? ((string[])["Mon.", "Tues.", "Wed.", "Thur.", "Fri.", "Sat.", "Sun."])[d - 1]
        : "周" + "一二三四五六日"[d - 1];

    /// <summary>What kind of company it is: 2 makes games, any other sells online.</summary>
    public string GetMyCompanyTypeName(int cType) => GetCommonContentById(cType == GameCompanyType ? 11487 : 11486);

    /// <summary>What is written on the button for one of the eleven things to do with somebody.</summary>
    public string GetButtonName(int id) =>
        id >= 0 && id < ButtonNames.Length ? GetCommonContentById(ButtonNames[id]) : "ButtonName";

    /// <summary>The name of a treat or a date.</summary>
    public string GetTreatDateAction(int id) => id is >= 0 and <= 24 ? GetCommonContentById(18032 + id) : "TreatDateAction";

    /// <summary>The year, counted from the first one of the life, with the space that sets it apart.</summary>
    public string getYear(int y)
    {
        var year = GetCommonContentById(11147);
        return GameData.GameLanguage == English ? $" {year}{y - 1998}" : $" {GetCommonContentById(11094)}{y - 1998}{year}";
    }

    /// <summary>The season, 1 to 4; 0 is the word for any of them.</summary>
    public string getMonth(int d) => GetCommonContentById(d == 0 ? 11155 : 11150 + d);

    /// <summary>What somebody is to the role.</summary>
    public string getNpcLevelName(Npc npc) => npc switch
    {
        { Level: > 6 } => "",
        { inBlackList: true } => GetCommonContentById(11514),
        { gfState: Married } => GetCommonContentById(11435),
        { toRaise: Invests } => GetCommonContentById(GetContactById(npc.id)?.breakUpID is null or 0 ? 11172 : 11171),
        { Level: 6 } => GetCommonContentById(14117),
        _ => GetCommonContentById(11165 + npc.Level),
    };

    /// <summary>The kind of employer behind a line of jobs.</summary>
    public string getCompanyByJobType(int jobType) => jobType is >= 1 and <= 8 ? GetCommonContentById(11108 + jobType) : "";

    /// <summary>What comes with a rung of a career, beside the pay.</summary>
    public string GetWorkRewardName(int id, int lv)
    {
        int? thing = (lv, id) switch
        {
            (3, _) => 14175,
            (4, 20) or (5, 11 or 37 or 42) or (6, _) => null, // the top of its line
            (4, _) => 14176,
            (5, _) => 14177,
            _ => 14174,
        };
        return thing is { } text ? GetCommonContentById(14173) + GetCommonContentById(text) : GetCommonContentById(11077);
    }
}
