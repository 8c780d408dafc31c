using LanternStreet.Tests.Core.Data;

namespace LanternStreet.Tests.Core.Rules;

public class TextTests
{
    static readonly GameData Tables = ContentFixture.Tables(
        ("CommonContent", """
            {"id":11094,"content_chs":"第","content_cht":"第","content_en":"No. "}
            {"id":11147,"content_chs":"年","content_cht":"年","content_en":"Year "}
            {"id":11151,"content_chs":"春","content_cht":"春","content_en":"Spring"}
            {"id":11173,"content_chs":"无业","content_cht":"無業","content_en":"between jobs"}
            {"id":18006,"content_chs":"聊天","content_cht":"聊天","content_en":"Chat"}
            {"id":18056,"content_chs":"看海","content_cht":"看海","content_en":"See the sea"}
            """),
        ("GameCommon", """{"id":5,"t_chs":"好玩","t_cht":"好玩吧","t_eng":"Fun"}"""),
        ("Book", """{"id":1,"name":"书","name_cht":"書","name_eng":"Book","icon":"book"}"""),
        ("Item", """{"itemId":1,"itemTopic":"一加一？","itemTopic_chs":"一加一呢？","itemTopic_eng":"One and one?"}"""));

    static DataManager Reader(int language) =>
        DataManager.NewLife(Tables.In(language), new SilentShell(), new StoppedClock(), new Random(1));

    [Theory]
    [InlineData(0, "无业", "好玩", "书", "book", "一加一？", " 第2年", "周日")]
    [InlineData(1, "无业", "好玩", "书", "book", "一加一？", " 第2年", "周日")]
    [InlineData(2, "無業", "好玩吧", "書", "book", "一加一呢？", " 第2年", "周日")]
    [InlineData(3, "between jobs", "Fun", "Book", "book_3", "One and one?", " Year 2", "Sun.")]
    public void Everything_is_said_in_the_language_of_the_player(
        int language, string text, string review, string name, string icon, string topic, string year, string sunday)
    {
        var life = Reader(language);

        Assert.Equal(text, life.GetCommonContentById(11173));
        Assert.Equal([review, "好玩", "Fun"], new[] { 0, 1, 3 }.Select(type => life.GetGameCommonById(5, type)));
        Assert.Equal((name, icon), (life.GetBookName(Tables.AllBooks[0]), life.GetBookIcon(Tables.AllBooks[0])));
        Assert.Equal(topic, life.GetTopicContent(Tables.AllItems[0]));
        Assert.Equal((year, sunday), (life.getYear(2000), life.GetWeek(7)));
    }

    [Theory]
    [InlineData(1, "面", "7", "面条")]
    [InlineData(2, "麵", "7", "麵條")]
    [InlineData(3, "Noodles", "7", "Noodles")]
    public void An_answer_is_read_in_the_language_of_the_player_and_a_number_by_everybody(
        int language, string first, string second, string written)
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
        Assert.Equal((written, ""), (question.Answer(language), question.Tray(language)));
    }

    [Fact]
    public void A_label_that_nobody_wrote_says_so()
    {
        var life = Reader(3);

        Assert.Equal(["Chat", "ButtonName", "ButtonName"], new[] { 3, 11, -1 }.Select(life.GetButtonName));
        Assert.Equal(("See the sea", "TreatDateAction"), (life.GetTreatDateAction(24), life.GetTreatDateAction(25)));
        Assert.Equal(("", "", ""), (life.GetCommonContentById(1), life.GetInvestName(1), life.GetCertificateIcon(1)));
    }

    [Theory]
    [InlineData(0, "XXX of XXX", "500 of 500")]
    [InlineData(1, "XXX!", "Bean!")]
    [InlineData(2, "I am XXX.", "I am between jobs.")]
    [InlineData(3, "AAA-BBB=CCC, DDD, EEE", "9-4=5, 1, 0")]
    [InlineData(4, "XXX", "1234.5")]
    [InlineData(5, "XXX", "123450")]
    [InlineData(7, "XXX", "XXX")]
    public void A_line_speaks_of_the_role_that_reads_it(int kind, string line, string read)
    {
        var life = Reader(3);
        life.PlayerData.name = "Bean";
        life.PlayerData.gameCompanyBase.agedInfo = [9, 4, 5, 1, 0];
        life.PlayerData.gameCompanyBase.funds = 12345;

        Assert.Equal(read, life.ReplaceTextLogic(kind, line, 500));
    }

    [Theory]
    [InlineData(0, "15, 100, 12")]
    [InlineData(100, "12, 500, 10")]
    [InlineData(9999, "6, 10000, 4")]
    [InlineData(20_000, "4, 10000, 4")]
    public void Parcels_get_cheaper_with_every_step(int orders, string read)
    {
        var life = Reader(3);
        life.PlayerData.businessCompanyBase.LastDailyOrderCompleted = orders;

        Assert.Equal(read, life.ReplaceTextLogic(6, "XXX, YYY, ZZZ", 0));
    }

    [Theory]
    [InlineData(-20_000, "-20000", "-20000", "-20000")]
    [InlineData(999, "999", "999", "999")]
    [InlineData(1500, "1500", "1.5K", "1500")]
    [InlineData(9999, "9999", "9.999K", "9999")]
    [InlineData(10_000, "10.00K", "10K", "10000")]
    [InlineData(123_456, "123.46K", "123.456K", "123456")]
    [InlineData(999_999, "1000.00K", "999.999K", "999999")]
    [InlineData(1_000_000, "1.00M", "1M", "1000000")]
    [InlineData(100_000_000, "100.00M", "100M", "100.0M")]
    [InlineData(long.MaxValue, "9.22ab", "9.22337203685478ab", "9.2ab")]
    public void Large_numbers_are_short(long number, string usual, string narrow, string money) =>
        Assert.Equal(
            (usual, narrow, money),
            (GameFunc.NumDispose(number), GameFunc.NumDispose2(number), GameFunc.MoneyDispose(number)));
}
