using LanternStreet.Core.Data.Checks;

namespace LanternStreet.Tests.Core.Data;

public class ContentCheckTests
{
    static readonly (string, string)[] Around =
    [
        ("Certificate", """{"id":13}"""),
        ("Shop", """{"shopId":4}"""),
        ("NpcDialogue", """{"id":1}"""),
        ("Chat", """{"id":2}"""),
    ];

    [Theory]
    [InlineData("Job", """{"id":1,"jobType":1,"jobLevel":1,"EndWorkHour":17,"baseAttr":[1,1,0,2,0],"skillId":[0,13]}""", "")]
    [InlineData("Job", """{"id":1,"jobType":3,"jobLevel":1,"EndWorkHour":17,"baseAttr":[0,0,0,0,0]}""", "jobType is 3")]
    [InlineData("Job", """{"id":1,"jobType":1,"jobLevel":1,"EndWorkHour":17,"baseAttr":[1]}""", "baseAttr has 1 entries")]
    [InlineData("JobTask", """{"id":1,"para1":1,"para2":14}""", "para2 names 14")]
    [InlineData("JobTask", """{"id":1,"para1":3,"para2":14}""", "")]
    [InlineData("Reward", """{"id":1,"props":[4,99]}""", "")]
    [InlineData("Reward", """{"id":1,"props":[5,99]}""", "props names 5")]
    [InlineData("NpcActive", """{"id":1,"behavorID":2,"closeLevel":1,"dialogueId":[2]}""", "")]
    [InlineData("NpcActive", """{"id":1,"behavorID":3,"closeLevel":1,"dialogueId":[2]}""", "dialogueId names 2")]
    [InlineData("Sick", """{"id":1,"treatWays":[1,2],"costMoney":[5,9],"costTime":[5]}""", "costTime has 1 entries. It needs 2")]
    [InlineData("ShopLottery", """{"id":1,"icon":"unicorn"}""", "there is no art/icon/unicorn.svg")]
    [InlineData("TaskDaily", """{"id":1,"des":"聊天","des_cht":"聊天"}""", "Nothing stands in des_eng")]
    [InlineData("Profession", """{"id":1,"type":1,"name_cht":"商科"}""", "Nothing stands in name_chs and name_eng")]
    [InlineData("CommonContent", """{"id":1,"content_chs":"好","content_cht":"好"}""", "Nothing stands in content_en")]
    [InlineData("Item", """{"itemId":1,"itemTopic":"几？","itemTopic_eng":"How many?"}""", "Nothing stands in itemTopic_chs")]
    [InlineData("Book", """{"id":1,"textList":["一"],"textEngList":["One"]}""", "Nothing stands in textChtList")]
    [InlineData("TaskDaily", """{"id":1,"dess":"聊天"}""", "There is no column \"dess\"")]
    [InlineData("TaskDaily", "{\"id\":1}\n{\"id\":1}", "Id 1 stands in line 1 already")]
    public void A_mistake_is_named_with_its_place(string table, string rows, string mistake)
    {
        var faults = ContentFixture.With([.. Around, (table, rows)], folder => ContentCheck.Mistakes(folder, folder));

        if (mistake == "")
        {
            Assert.Empty(faults);
            return;
        }
        var named = Assert.Single(faults, fault => fault.Message.Contains(mistake));
        Assert.Equal((table + ".jsonl", rows.Split('\n').Length), (named.File, named.Line));
    }

    [Fact]
    public void A_text_that_the_code_shows_must_be_written()
    {
        var faults = ContentFixture.With([("GameCommon", """{"id":7}""")], folder =>
        {
            File.WriteAllText(Path.Combine(folder, "Panel.cs"), """
                const int Hello = 12, Bye = 13;
                Text(11); Text(Hello); Text(id); GetGameCommonById(7, 1); GetGameCommonById(8);
                """);
            return ContentCheck.Mistakes(folder, folder);
        });

        Assert.Equal([11, 12, 8], faults.Select(fault => int.Parse(fault.Message.Split(' ', ',')[2])));
    }
}
