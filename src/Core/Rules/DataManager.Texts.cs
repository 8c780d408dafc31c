namespace LanternStreet.Core.Rules;

// Texts in the player's language, labels, and placeholders. A lookup by an id without a row gives an empty text.
public sealed partial class DataManager
{
    /// <summary>The language argument of <see cref="GetGameCommonById"/> that means the player's language.</summary>
    const int PlayerLanguage = 0;

    const string ChineseWeekdays = "一二三四五六日";

    static readonly string[] EnglishWeekdays = ["Mon.", "Tues.", "Wed.", "Thur.", "Fri.", "Sat.", "Sun."];

    /// <summary>The placeholders for the entries of <see cref="GameCompanyBase.agedInfo"/>.</summary>
    static readonly string[] YearReportPlaceholders = ["AAA", "BBB", "CCC", "DDD", "EEE"];

    bool IsEnglish => GameData.GameLanguage == LanguageId.English;

    /// <summary>A general text of the game.</summary>
    public string GetCommonContentById(int id) =>
        GameData.AllCommonContent.Find(id) is { } row ? GameData.Pick(row.content_chs, row.content_cht, row.content_en) : "";

    /// <summary>One of several general texts that take turns, such as greetings. A screen hands in its own dice.</summary>
    public string GetCommonContentInTurn(IEnumerable<int> ids, Random dice) =>
        GetCommonContentById(dice.DrawInTurn(ids, PlayerData.heardLines));

    /// <summary>
    /// One of several general texts that a contact says on a day. They follow each other day by day, and two contacts rarely say the
    /// same on one day. There must not be 7 or 14 of them, or else whoever comes once a week always hears the same one or two.
    /// </summary>
    public string GetCommonContentOfDay(IEnumerable<int> ids, int contactId) =>
        GetCommonContentById(ids.ElementAt((Today + contactId) % ids.Count()));

    /// <summary>A text of the online shop.</summary>
    public string GetBusinessContentById(int id) =>
        GameData.AllBusinessCommons.Find(id) is { } row ? GameData.Pick(row.t_chs, row.t_cht, row.t_eng) : "";

    /// <summary>A text of the game company, in the player's language unless a <see cref="LanguageId"/> is given.</summary>
    public string GetGameCommonById(int id, int language = PlayerLanguage)
    {
        if (GameData.AllGameCommons.Find(id) is not { } row) return "";
        return GameData.Pick(language == PlayerLanguage ? GameData.GameLanguage : language, row.t_chs, row.t_cht, row.t_eng);
    }

    public string GetContactNameById(int npcId) =>
        GetContactById(npcId) is { } row ? GameData.Pick(row.name, row.name_cht, row.name_eng) : "";

    /// <summary>The name of a good.</summary>
    public string GetPropName(int goodsId) =>
        GetGoodsDataById(goodsId) is { } row ? GameData.Pick(row.shopName, row.shopName_cht, row.shopName_eng) : "";

    /// <summary>The description of a good.</summary>
    public string GetPropInfo(int goodsId) =>
        GetGoodsDataById(goodsId) is { } row ? GameData.Pick(row.Des, row.Des_cht, row.Des_eng) : "";

    /// <summary>The name of a building in this life. The player's company has one of its own.</summary>
    public string GetPlaceName(Sence place) =>
        place.id == CompanyType.PlaceOf(PlayerData.myCompanyType) && PlayerData.myCompanyName is not "" and var ownName
            ? ownName
            : GameData.Pick(place.name, place.name_cht, place.name_eng);

    public string GetHouseNameById(int houseId) =>
        GameData.AllHouses.Find(houseId) is { } row ? GameData.Pick(row.name, row.name_cht, row.name_eng) : "";

    public string GetBookName(Book book) => GameData.Pick(book.name, book.name_cht, book.name_eng);

    public string GetBoxerName(Boxer opponent) => GameData.Pick(opponent.name, opponent.name_cht, opponent.name_eng);

    public string GetBoxerDes(Boxer opponent) => GameData.Pick(opponent.des, opponent.des_cht, opponent.des_eng);

    public string GetUniversityName(University university) =>
        GameData.Pick(university.name_chs, university.name_cht, university.name_eng);

    public string GetProfessionName(Profession major) => GameData.Pick(major.name_chs, major.name_cht, major.name_eng);

    public string GetJobName(Job job) => GameData.Pick(job.jobName, job.jobName_cht, job.jobName_eng);

    public string GetCertificateName(Certificate certificate) =>
        GameData.Pick(certificate.cerName, certificate.cerName_cht, certificate.cerName_eng);

    public string GetNewsContent(News news) => GameData.Pick(news.newsContent, news.newsContent_cht, news.newsContent_eng);

    public string GetStoryDialogueContent(StoryDialogue line) => GameData.Pick(line.content, line.content_cht, line.content_eng);

    public string GetBaseEventDialogContent(BaseEventDialog line) =>
        GameData.Pick(line.content, line.content_cht, line.content_eng);

    public string GetInvestName(int investId) => GameData.AllInvests.Find(investId) is { } row
        ? GameData.Pick(row.investName, row.investName_cht, row.investName_eng)
        : "";

    public string GetInvestContent(Invest row) => GameData.Pick(row.content, row.content_cht, row.content_eng);

    public string GetInvestSuccessContent(Invest row) =>
        GameData.Pick(row.successContent, row.successContent_cht, row.successContent_eng);

    public string GetInvestFailContent(Invest row) => GameData.Pick(row.failContent, row.failContent_cht, row.failContent_eng);

    /// <summary>The text of an exam question.</summary>
    public string GetTopicContent(Item question) =>
        GameData.Pick(question.itemTopic, question.itemTopic_chs, question.itemTopic_eng);

    /// <summary>The name of a book's picture. English has pictures of its own.</summary>
    public string GetBookIcon(Book book) => LocalizeIcon(book.icon);

    /// <summary>The name of a certificate's picture. English has pictures of its own.</summary>
    public string GetCertificateIcon(int certificateId) =>
        GameData.AllCertificates.Find(certificateId) is { } row ? LocalizeIcon(row.icon) : "";

    /// <summary>The label of a year, counted from the first year of a life. It begins with a space.</summary>
    public string getYear(int year)
    {
        var number = year - FirstYear + 1;
        var word = GetCommonContentById(Txt.YearWord);
        return IsEnglish ? $" {word}{number}" : $" {GetCommonContentById(Txt.OrdinalPrefix)}{number}{word}";
    }

    /// <summary>The name of the season of a month, 1 to 4. The month 0 gives "all year".</summary>
    public string getMonth(int month) => month == 0 ? GetCommonContentById(Txt.AllYear) : SeasonName(month);

    /// <summary>The short name of a day of the week, 1 to 7.</summary>
    public string GetWeek(int weekday) =>
        IsEnglish ? EnglishWeekdays[weekday - 1] : GetCommonContentById(Txt.WeekWord) + ChineseWeekdays[weekday - 1];

    /// <summary>Returns the caption of a cash flow: the season of a month, and the current week of the month.</summary>
    public string SetMoneyFluDate(int month) => WeekCaption(month, weeksOfMonth());

    /// <summary>The caption of a cash flow in the current language.</summary>
    public string CaptionOf(MoneyFlu flow) => flow.month == 0 ? flow.date : WeekCaption(flow.month, flow.weekOfMonth);

    /// <summary>The name of a <see cref="CompanyType"/>. Any value but the game company gives the online shop.</summary>
    public string GetMyCompanyTypeName(int companyType) =>
        GetCommonContentById(companyType == CompanyType.GameCompany ? Txt.GameCompany : Txt.OnlineShop);

    /// <summary>What the owner of such a company does, and what it earns.</summary>
    public string DescribeCompanyType(int companyType) =>
        GetCommonContentById(companyType == CompanyType.GameCompany ? Txt.RunningGameCompany : Txt.RunningOnlineShop);

    /// <summary>The name of the employer of a <see cref="JobLine"/>.</summary>
    public string getCompanyByJobType(int jobLine) => TextAt(Txt.Employers, jobLine - 1) ?? "";

    /// <summary>The caption of an action with a contact, by the value of its <see cref="ActionName"/>.</summary>
    public string GetButtonName(int action) =>
        action >= 0 && action < Txt.ContactActions.Length ? GetCommonContentById(Txt.ContactActions[action]) : "ButtonName";

    /// <summary>The name of a treat or a date.</summary>
    public string GetTreatDateAction(int id) =>
        GameData.AllOutingKinds.Find(id) is { } row ? GetCommonContentById(row.nameID) : "TreatDateAction";

    /// <summary>The name of the player's relationship with a contact, such as "Stranger" or "Investor".</summary>
    public string getNpcLevelName(Npc npc) => npc switch
    {
        { Level: > ClosenessRules.MaxHearts } => "",
        { inBlackList: true } => GetCommonContentById(Txt.NotSpeaking),
        { gfState: RomanceState.Married } => GetCommonContentById(Txt.Married),
        { gfState: RomanceState.Together } => GetCommonContentById(Txt.Partner),
        { toRaise: PledgeState.Invests } => GetCommonContentById(CanBePartner(npc) ? Txt.DearInvestor : Txt.Investor),
        { Level: ClosenessRules.MaxHearts } => GetCommonContentById(Txt.LikeFamily),
        _ => TextAt(Txt.RelationshipsByHearts, npc.Level) ?? "",
    };

    /// <summary>Fills the placeholders of a text. An unknown kind leaves the text as it is.</summary>
    /// <param name="kind">The <see cref="PlaceholderKind"/>.</param>
    /// <param name="text">The text with placeholders.</param>
    /// <param name="number">The value for <see cref="PlaceholderKind.Number"/>.</param>
    public string ReplaceTextLogic(int kind, string text, int number) => kind switch
    {
        PlaceholderKind.Number => text.Replace("XXX", FormatNumber(number)),
        PlaceholderKind.PlayerName => text.Replace("XXX", PlayerData.name),
        PlaceholderKind.JobName => text.Replace("XXX", CurrentJobName()),
        PlaceholderKind.YearReport => FillYearReport(text),
        PlaceholderKind.TenthOfFunds => text.Replace("XXX", FormatNumber(PlayerData.gameCompanyBase.funds / 10)),
        PlaceholderKind.TenTimesFunds => text.Replace("XXX", FormatNumber(PlayerData.gameCompanyBase.funds * 10)),
        PlaceholderKind.ParcelPrices => FillParcelPrices(text),
        PlaceholderKind.Couple => text
            .Replace("XXX", NameOfFirst(RomanceState.Married))
            .Replace("YYY", NameOfFirst(RomanceState.Together)),
        PlaceholderKind.WarehousePrice => text.Replace("XXX", FormatNumber(CompanyEventEffects.PriceOfNextWarehouse)),
        PlaceholderKind.OfficeRent => text.Replace("XXX", FormatNumber(CompanyAccount.Rent)),
        PlaceholderKind.NextOfficeOffer => text.Replace("XXX", DescribeNextOfficeOffer()),
        _ => text,
    };

    /// <summary>Fills the placeholders XXX and YYY with two numbers.</summary>
    public string ReplaceTextLogic2(string text, int first, int second) =>
        text.Replace("XXX", FormatNumber(first)).Replace("YYY", FormatNumber(second));

    static string FormatNumber(long number) => $"{number:#,0}";

    /// <summary>The text at an index of a range; null if the index is outside it.</summary>
    string? TextAt(TextRange texts, int index) => index >= 0 && index < texts.Count ? GetCommonContentById(texts[index]) : null;

    string WeekCaption(int month, int weekOfMonth)
    {
        var season = SeasonName(month);
        var weekWord = GetCommonContentById(Txt.WeekWord);
        if (IsEnglish) return $"{season} {weekWord}{weekOfMonth}";

        var seasonWord = GetCommonContentById(Txt.SeasonWord);
        return $"{season}{seasonWord}{GetCommonContentById(Txt.OrdinalPrefix)}{weekOfMonth}{weekWord}";
    }

    string SeasonName(int month) => TextAt(SharedTxt.SeasonNames, month - 1) ?? "";

    string LocalizeIcon(string icon) => IsEnglish ? $"{icon}_{LanguageId.English}" : icon;

    string CurrentJobName() => PlayerData.CurrentJob is { } job ? GetJobName(job) : GetCommonContentById(Txt.Unemployed);

    /// <summary>The name of the first contact with a <see cref="RomanceState"/>.</summary>
    string NameOfFirst(int romance) => PlayerData.npcs.Find(npc => npc.gfState == romance) is { } npc ? GetContactNameById(npc.id) : "";

    // Only the contacts who can become a partner have a text for the break-up.
    bool CanBePartner(Npc npc) => GetContactById(npc.id) is { breakUpID: not 0 };

    string FillYearReport(string text)
    {
        foreach (var (placeholder, value) in YearReportPlaceholders.Zip(PlayerData.gameCompanyBase.agedInfo))
            text = text.Replace(placeholder, FormatNumber(value));
        return text;
    }

    string DescribeNextOfficeOffer()
    {
        if (CompanyEventQueue.IsOfficeOfferWaiting) return GetCommonContentById(Txt.OfficeOfferWaiting);
        return CompanyEventQueue.FundsForNextOffice is > 0 and var funds
            ? string.Format(GetCommonContentById(Txt.NextOfficeOffer), FormatNumber(funds))
            : GetCommonContentById(Txt.NoOfficeOfferLeft);
    }

    // At the last level, that level is also shown as the next one.
    string FillParcelPrices(string text)
    {
        var shop = PlayerData.businessCompanyBase;
        var level = OnlineShop.GetExpressLevel(shop.LastDailyOrderCompleted);
        var nextLevel = Math.Min(level + 1, shop.ExpressPrices.Length - 1);
        return text
            .Replace("XXX", FormatNumber(shop.ExpressPrices[level]))
            .Replace("YYY", FormatNumber(shop.ExpressOrders[nextLevel - 1]))
            .Replace("ZZZ", FormatNumber(shop.ExpressPrices[nextLevel]));
    }

    static partial class Txt
    {
        // Dates.
        public const int OrdinalPrefix = 11094;
        public const int YearWord = 11147;
        public const int WeekWord = 11150;
        public const int AllYear = 11155;
        public const int SeasonWord = 11246;

        // Offices.
        public const int NextOfficeOffer = 764109;
        public const int NoOfficeOfferLeft = 764110;
        public const int OfficeOfferWaiting = 764112;

        // Work.
        public const int Unemployed = 11173;
        public const int OnlineShop = 11486;
        public const int GameCompany = 11487;
        public const int RunningGameCompany = 764500;
        public const int RunningOnlineShop = 764501;
        public static readonly TextRange Employers = new(11109, 8);

        // Contacts.
        public const int DearInvestor = 11171;
        public const int Investor = 11172;
        public const int Married = 11435;
        public const int Partner = 740530;
        public const int NotSpeaking = 11514;
        public const int LikeFamily = 14117;
        public static readonly TextRange RelationshipsByHearts = new(11165, 6);

        /// <summary>In the order of <see cref="ActionName"/>.</summary>
        public static readonly int[] ContactActions =
            [18024, 18025, 18026, 18006, 18010, 18027, 18028, 18029, 18030, 18031, 14110];
    }
}
