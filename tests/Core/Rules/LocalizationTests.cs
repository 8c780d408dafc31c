/*
 * Checks that texts, names and pictures follow the language of a life, and what comes out when a
 * translation, an id or a placeholder is unknown. One static set of tables holds the texts, and
 * CreateLifeIn takes a view of it for the wanted language and builds a life upon that. Most
 * lookups go through this life, while the answers of a question are asked for directly with a
 * language. The last two tests fill placeholders from the state of the player and the companies.
 */
namespace LanternStreet.Tests.Core.Rules;

public class LocalizationTests
{
    const int UnemployedText = 11173;
    const int ReviewText = 5;
    /// <summary>
    /// Book and Item have a row 1, but CommonContent has none, and there are no tables for
    /// investments or certificates.
    /// </summary>
    const int UnknownId = 1;

    static readonly GameData Tables = ContentFixture.Tables(
        ("OutingKind", """{"id":24,"nameID":18056}"""),
        ("CommonContent", """
            {"id":11094,"content_chs":"第","content_cht":"第","content_en":"No. "}
            {"id":11147,"content_chs":"年","content_cht":"年","content_en":"Year "}
            {"id":11150,"content_chs":"周","content_cht":"週","content_en":"Week "}
            {"id":11151,"content_chs":"春","content_cht":"春","content_en":"Spring"}
            {"id":11173,"content_chs":"无业","content_cht":"無業","content_en":"between jobs"}
            {"id":18006,"content_chs":"聊天","content_cht":"聊天","content_en":"Chat"}
            {"id":18056,"content_chs":"看海","content_cht":"看海","content_en":"See the sea"}
            """),
        ("GameCommon", """{"id":5,"t_chs":"好玩","t_cht":"好玩吧","t_eng":"Fun"}"""),
        ("Book", """{"id":1,"name":"书","name_cht":"書","name_eng":"Book","icon":"book"}"""),
        ("Item", """{"itemId":1,"itemTopic":"一加一？","itemTopic_chs":"一加一呢？","itemTopic_eng":"One and one?"}"""));

    /// <summary>
    /// Language 0 gives the same results as Simplified Chinese. The topic takes itemTopic for
    /// Simplified and itemTopic_chs for Traditional Chinese, so the suffix does not tell the
    /// language there. A picture gets the ending _3 in English.
    /// </summary>
    [Theory]
    [InlineData(0, "无业", "好玩", "书", "book", "一加一？", " 第2年", "周日")] // an unknown language
    [InlineData(LanguageId.SimplifiedChinese, "无业", "好玩", "书", "book", "一加一？", " 第2年", "周日")]
    [InlineData(LanguageId.TraditionalChinese, "無業", "好玩吧", "書", "book", "一加一呢？", " 第2年", "週日")]
    [InlineData(LanguageId.English, "between jobs", "Fun", "Book", "book_3", "One and one?", " Year 2", "Sun.")]
    public void Texts_and_pictures_follow_the_language(
        int language, string text, string review, string name, string icon, string topic, string year, string sunday)
    {
        var life = CreateLifeIn(language);

        Assert.Equal(text, life.GetCommonContentById(UnemployedText));
        Assert.Equal(review, life.GetGameCommonById(ReviewText));
        // A language passed along wins over the language of the life.
        Assert.Equal("好玩", life.GetGameCommonById(ReviewText, LanguageId.SimplifiedChinese));
        Assert.Equal("Fun", life.GetGameCommonById(ReviewText, LanguageId.English));
        Assert.Equal((name, icon), (life.GetBookName(Tables.AllBooks[0]), life.GetBookIcon(Tables.AllBooks[0])));
        Assert.Equal(topic, life.GetTopicContent(Tables.AllItems[0]));
        // The year 2000 is the second one. Chinese puts the number between two texts, while
        // English uses the word for year alone and leaves out 11094.
        Assert.Equal((year, sunday), (life.getYear(2000), life.GetWeek(7)));
    }

    /// <summary>
    /// Option B has no translated fields, so "7" must come back in each language instead of an
    /// empty text.
    /// </summary>
    [Theory]
    [InlineData(LanguageId.SimplifiedChinese, "面", "7", "面条")]
    [InlineData(LanguageId.TraditionalChinese, "麵", "7", "麵條")]
    [InlineData(LanguageId.English, "Noodles", "7", "Noodles")]
    public void An_answer_without_a_translation_is_the_same_in_every_language(
        int language, string first, string second, string answer)
    {
        var question = new Item
        {
            itemOptionA = "面",
            itemOptionA_cht = "麵",
            itemOptionA_eng = "Noodles",
            itemOptionB = "7",
            itemAnswer = "面条",
            itemAnswer_cht = "麵條",
            itemAnswer_eng = "Noodles",
        };

        Assert.Equal((first, second), (question.Option(0, language), question.Option(1, language)));
        // Tray was never filled in, and that gives an empty text, not null.
        Assert.Equal((answer, ""), (question.Answer(language), question.Tray(language)));
    }

    [Fact]
    public void An_unknown_id_gives_a_default_label_or_an_empty_text()
    {
        var life = CreateLifeIn(LanguageId.English);

        // Button 3 finds its text in row 18006. The other two have no text and get the fixed
        // label.
        Assert.Equal(["Chat", "ButtonName", "ButtonName"], new[] { 3, 11, -1 }.Select(life.GetButtonName));
        // Outing 24 leads through nameID 18056 to its text. There is no row 25, so the fixed label
        // appears.
        Assert.Equal(("See the sea", "TreatDateAction"), (life.GetTreatDateAction(24), life.GetTreatDateAction(25)));
        Assert.Equal("", life.GetCommonContentById(UnknownId));
        Assert.Equal("", life.GetInvestName(UnknownId));
        Assert.Equal("", life.GetCertificateIcon(UnknownId));
    }

    /// <summary>
    /// Every XXX in a text is replaced, not just the first. A tenth of 12,345 is rounded down to
    /// 1,234, and an unknown kind leaves the text as it is.
    /// </summary>
    [Theory]
    [InlineData(PlaceholderKind.Number, "XXX of XXX", "500 of 500")]
    [InlineData(PlaceholderKind.PlayerName, "XXX!", "Bean!")]
    [InlineData(PlaceholderKind.JobName, "I am XXX.", "I am between jobs.")]
    [InlineData(PlaceholderKind.YearReport, "AAA-BBB=CCC, DDD, EEE", "9-4=5, 1, 0")]
    [InlineData(PlaceholderKind.TenthOfFunds, "XXX", "1,234")]
    [InlineData(PlaceholderKind.TenTimesFunds, "XXX", "123,450")]
    [InlineData(PlaceholderKind.OfficeRent, "XXX", "600,000")]
    [InlineData(99, "XXX", "XXX")] // an unknown kind
    public void Placeholders_are_filled_from_the_life(int kind, string text, string filled)
    {
        var life = CreateLifeIn(LanguageId.English);
        life.PlayerData.name = "Bean";
        // The five numbers go to AAA, BBB, CCC, DDD and EEE in this order.
        life.PlayerData.gameCompanyBase.agedInfo = [9, 4, 5, 1, 0];
        life.PlayerData.gameCompanyBase.funds = 12345;
        life.PlayerData.gameCompanyBase.rentCost = 600_000;
        life.PlayerData.myCompanyType = CompanyType.GameCompany;

        Assert.Equal(filled, life.ReplaceTextLogic(kind, text, 500));
    }

    /// <summary>
    /// YYY is the next number of orders to reach and ZZZ the value that XXX takes there: with 0
    /// orders 15 applies, and from 100 on 12, which the second case confirms. Beyond the last step,
    /// at 20,000, XXX and ZZZ are both 4.
    /// </summary>
    [Theory]
    [InlineData(0, "15, 100, 12")]
    [InlineData(100, "12, 500, 10")]
    [InlineData(9999, "6, 10,000, 4")]
    [InlineData(20_000, "4, 10,000, 4")]
    public void The_parcel_placeholders_follow_the_daily_orders(int orders, string filled)
    {
        var life = CreateLifeIn(LanguageId.English);
        life.PlayerData.businessCompanyBase.LastDailyOrderCompleted = orders;

        Assert.Equal(filled, life.ReplaceTextLogic(PlaceholderKind.ParcelPrices, "XXX, YYY, ZZZ", 0));
    }

    /// <summary>
    /// The tables are shared, but each life is new, so names and funds set by one case do not reach
    /// another.
    /// </summary>
    static DataManager CreateLifeIn(int language) =>
        DataManager.NewLife(Tables.In(language), new SilentShell(), new StoppedClock(), new Random(1));
}
