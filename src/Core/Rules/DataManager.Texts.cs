using System.Globalization;

namespace LanternStreet.Core.Rules;

// Texts in the player's language, labels and placeholders.
public sealed partial class DataManager
{
    /// <summary>A text of the street in the player's language; a text that is not there is empty.</summary>
    public string GetCommonContentById(int id) =>
        GameData.AllCommonContent.Find(id) is { } row ? GameData.Pick(row.content_chs, row.content_cht, row.content_en) : "";

    /// <summary>A text of the online shop.</summary>
    public string GetBusinessContentById(int id) =>
        GameData.AllBusinessCommons.Find(id) is { } row ? GameData.Pick(row.t_chs, row.t_cht, row.t_eng) : "";

    /// <summary>A text of the game company: type 0 in the player's language, 1 to 3 in the language of that number.</summary>
    public string GetGameCommonById(int id, int type = 0)
    {
        if (GameData.AllGameCommons.Find(id) is not { } row) return "";
        return type == 0 ? GameData.Pick(row.t_chs, row.t_cht, row.t_eng) : GameData.Pick(type, row.t_chs, row.t_cht, row.t_eng);
    }

    public string GetBookName(Book book) => GameData.Pick(book.name, book.name_cht, book.name_eng);

    public string GetBoxerName(Boxer boxer) => GameData.Pick(boxer.name, boxer.name_cht, boxer.name_eng);

    public string GetBoxerDes(Boxer boxer) => GameData.Pick(boxer.des, boxer.des_cht, boxer.des_eng);

    public string GetUniversityName(University university) =>
        GameData.Pick(university.name_chs, university.name_cht, university.name_eng);

    public string GetProfessionName(Profession profession) =>
        GameData.Pick(profession.name_chs, profession.name_cht, profession.name_eng);

    public string GetJobName(Job job) => GameData.Pick(job.jobName, job.jobName_cht, job.jobName_eng);

    public string GetCertificateName(Certificate cer) => GameData.Pick(cer.cerName, cer.cerName_cht, cer.cerName_eng);

    public string GetNewsContent(News news) => GameData.Pick(news.newsContent, news.newsContent_cht, news.newsContent_eng);

    public string GetStoryDialogueContent(StoryDialogue line) => GameData.Pick(line.content, line.content_cht, line.content_eng);

    public string GetBaseEventDialogContent(BaseEventDialog line) =>
        GameData.Pick(line.content, line.content_cht, line.content_eng);

    public string GetInvestContent(Invest row) => GameData.Pick(row.content, row.content_cht, row.content_eng);

    public string GetInvestSuccessContent(Invest row) =>
        GameData.Pick(row.successContent, row.successContent_cht, row.successContent_eng);

    public string GetInvestFailContent(Invest row) => GameData.Pick(row.failContent, row.failContent_cht, row.failContent_eng);

    public string GetInvestName(int investId) =>
        GameData.AllInvests.Find(investId) is { } row
            ? GameData.Pick(row.investName, row.investName_cht, row.investName_eng)
            : "";

    public string GetHouseNameById(int houseId) =>
        GameData.AllHouses.Find(houseId) is { } row ? GameData.Pick(row.name, row.name_cht, row.name_eng) : "";

    /// <summary>What a question of an exam asks.</summary>
    public string GetTopicContent(Item question) =>
        GameData.Pick(question.itemTopic, question.itemTopic_chs, question.itemTopic_eng);

    /// <summary>One of the four answers of a question, 0 to 3, as the player reads it; for a picture answer its picture.</summary>
    public string GetOptionText(Item question, int place) => question.Option(place, GameData.GameLanguage);

    /// <summary>What the player has to write as the answer to a fill-in question.</summary>
    public string GetAnswerText(Item question) => question.Answer(GameData.GameLanguage);

    /// <summary>The characters from which a fill-in answer can be put together; empty if it is a number.</summary>
    public string GetAnswerTray(Item question) => question.Tray(GameData.GameLanguage);

    /// <summary>The picture of a book. English books have covers of their own.</summary>
    public string GetBookIcon(Book book) => InLanguage(book.icon);

    /// <summary>The picture of a certificate. English certificates are worded differently.</summary>
    public string GetCertificateIcon(int cerId) => GameData.AllCertificates.Find(cerId) is { } row ? InLanguage(row.icon) : "";

    string InLanguage(string icon) => GameData.GameLanguage == English ? $"{icon}_{English}" : icon;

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

    /// <summary>
    /// Fills the gaps that a writer left in a line. Its <c>textReplaceID</c> says with what: 0 a number, 1 the role's
    /// name, 2 its job, 3 last year's books of the game company, 4 and 5 a tenth and ten times that company's money,
    /// 6 what the online shop pays for a parcel. Any other line stays as it is.
    /// </summary>
    public string ReplaceTextLogic(int id, string str, int nums) => id switch
    {
        0 => str.Replace("XXX", Digits(nums)),
        1 => str.Replace("XXX", PlayerData.name),
        2 => str.Replace("XXX", PlayerData.job is { } job ? GetJobName(job) : GetCommonContentById(11173)),
        3 => FillGameCompanyYear(str),
        4 => str.Replace("XXX", (PlayerData.gameCompanyBase.funds * 0.1m).ToString("0.#", CultureInfo.InvariantCulture)),
        5 => str.Replace("XXX", Digits(PlayerData.gameCompanyBase.funds * 10)),
        6 => FillParcelPrices(str),
        _ => str,
    };

    /// <summary>Fills in two numbers.</summary>
    public string ReplaceTextLogic2(string str, int num1, int num2) =>
        str.Replace("XXX", Digits(num1)).Replace("YYY", Digits(num2));

    string FillGameCompanyYear(string str)
    {
        string[] gaps = ["AAA", "BBB", "CCC", "DDD", "EEE"];
        foreach (var (gap, value) in gaps.Zip(PlayerData.gameCompanyBase.agedInfo)) str = str.Replace(gap, Digits(value));
        return str;
    }

    // The price now, the orders a day that lower it, and the price then. At the best price both stay as they are.
    string FillParcelPrices(string str)
    {
        var company = PlayerData.businessCompanyBase;
        var level = company.ExpressOrders.Count(orders => company.LastDailyOrderCompleted >= orders);
        var next = Math.Min(level + 1, company.ExpressPrices.Length - 1);
        return str.Replace("XXX", Digits(company.ExpressPrices[level]))
            .Replace("YYY", Digits(company.ExpressOrders[next - 1]))
            .Replace("ZZZ", Digits(company.ExpressPrices[next]));
    }

    static string Digits(long number) => number.ToString(CultureInfo.InvariantCulture);
}
