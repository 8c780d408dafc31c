/*
 * Feeds small, deliberately faulty tables to ContentChecks and compares the faults with a fragment
 * of the expected message. ContentFixture.With receives pairs of table name and JSON lines, and
 * hands a content folder to the check it is given. FindErrors is tested for rows that contradict a
 * rule, FindGaps for things that are absent. The first group must produce no stray faults in its
 * passing cases, whereas the gap cases run on nearly empty content and look for one fault among
 * others.
 */
using LanternStreet.Tests.Content.Checks;

namespace LanternStreet.Tests.Content;

public class ContentCheckTests
{
    /// <summary>
    /// The rows that cases refer to, such as Certificate 13 in the first job's skillId and Contact
    /// 24 in a TaskFollow. They must be free of errors themselves, because a passing case allows no
    /// fault at all. Shop 4 has neither onSale nor amount on purpose: the case with action 14
    /// expects a complaint about that.
    /// </summary>
    static readonly (string, string)[] ReferencedRows =
    [
        ("Certificate", """{"id":13}"""),
        ("Shop", """{"shopId":4}"""),
        ("NpcDialogue", """{"id":1}"""),
        ("Chat", """{"id":2}"""),
        ("Contact", """{"id":24}"""),
    ];

    /// <summary>
    /// The last argument is a part of the message, or "" for rows that must pass. Neighbouring
    /// cases show where a rule ends. In a JobTask, para2 14 is an unknown id when para1 is 1, but
    /// passes when para1 is 3. Reward props [4,99] pass because Shop 4 exists and 99 isn't looked
    /// up, while [5,99] fail on 5. For Sick, two treatWays demand two entries in costTime. In
    /// TaskFollow the action decides what actionPara1 may hold: -2 passes with action 25 and fails
    /// with action 30.
    /// </summary>
    [Theory]
    [InlineData("Job", """{"id":1,"jobType":1,"jobLevel":1,"EndWorkHour":17,"baseAttr":[1,1,0,2,0],"skillId":[0,13]}""", "")]
    [InlineData("Job", """{"id":1,"jobType":3,"jobLevel":1,"EndWorkHour":17,"baseAttr":[0,0,0,0,0]}""", "jobType is 3")]
    [InlineData("Job", """{"id":1,"jobType":1,"jobLevel":1,"EndWorkHour":17,"baseAttr":[1]}""", "baseAttr has 1 entries")]
    [InlineData("Job", """{"id":1,"jobType":1,"jobLevel":1,"EndWorkHour":17,"baseAttr":[0,0,0,0,0],"money":-3300}""", "money is -3300")]
    [InlineData("Job", """{"id":1,"jobType":1,"jobLevel":1,"EndWorkHour":17,"baseAttr":[0,0,0,0,0],"costEnergy":4}""", "costEnergy is 4")]
    [InlineData("Shop", """{"shopId":4,"shopPrice":-60}""", "shopPrice is -60. It cannot be negative")]
    [InlineData("Shop", """{"shopId":4,"shopType":4,"press":-60,"healthy":5}""", "")]
    [InlineData("Shop", """{"shopId":4,"shopType":15,"press":-1}""", "")]
    [InlineData("Shop", """{"shopId":4,"shopType":15,"energy":1}""", "A row of Shop whose shopType is 15 makes no use of \"energy\"")]
    [InlineData("Shop", """{"shopId":4,"shopPrice":60,"costDiamonds":3}""", "makes no use of \"shopPrice\"")]
    [InlineData("Services", """{"id":1,"serviceType":11,"healthy":2}""", "makes no use of \"healthy\"")]
    [InlineData("RandomEvent", """{"id":1,"changePro_1":[0,0,0,0,0,0,0,0,0],"changePro_2":[0,0,0,0,0,0,0,0,5]}""", "makes no use of \"changePro_2\"")]
    [InlineData("JobTask", """{"id":1,"para1":1,"para2":14}""", "para2 names 14")]
    [InlineData("JobTask", """{"id":1,"para1":3,"para2":14}""", "")]
    [InlineData("Reward", """{"id":1,"props":[4,99]}""", "")]
    [InlineData("Reward", """{"id":1,"props":[5,99]}""", "props names 5")]
    [InlineData("NpcActive", """{"id":1,"behavorID":2,"closeLevel":1,"dialogueId":[2]}""", "")]
    [InlineData("NpcActive", """{"id":1,"behavorID":3,"closeLevel":1,"dialogueId":[2]}""", "dialogueId names 2")]
    [InlineData("Sick", """{"id":1,"treatWays":[1,2],"costMoney":[5,9],"costTime":[5]}""", "costTime has 1 entries. It needs 2")]
    [InlineData("RandomEvent", """{"id":1,"type":1,"options":[1,2,3]}""", "changePro_3 has 0 entries. It needs 9")]
    [InlineData("CommentDialogue", """{"id":1,"changePro":[1,2]}""", "changePro has 2 entries")]
    [InlineData("NpcRelationBuff", """{"Id":1,"type":1,"values":[5]}""", "values has 1 entries. It needs 8")]
    [InlineData("ShopLottery", """{"id":1,"icon":"unicorn"}""", "there is no art/goods/unicorn.svg")]
    [InlineData("Shop", """{"shopId":1,"sprite":"star"}""", "there is no art/goods/star.svg")]
    [InlineData("Book", """{"id":1,"icon":"star"}""", "there is no art/book/star.svg")]
    [InlineData("News", """{"newsId":1,"newsType":1,"picture":"news/star"}""", "there is no art/news/star.svg")]
    [InlineData("StoryDialogue", """{"id":1,"place":"none","picture":"none"}""", "")]
    [InlineData("StoryDialogue", """{"id":1,"place":"moon@night"}""", "there is no art/place/moon.svg")]
    [InlineData("StoryDialogue", """{"id":1,"gesture":"juggle"}""", "there is no art/people/anim/juggle.json")]
    [InlineData("StoryDialogue", """{"id":1,"diaLOR":3}""", "diaLOR is 3. Allowed values: 0 Narrator, 1 Other, 2 Player")]
    [InlineData("Pet", """{"id":4,"shopId":4,"type":4,"hp":4}""", "type is 4. Allowed values: 18, 19")]
    [InlineData("NpcActive", """{"id":1,"behavorID":4,"closeLevel":1,"teaseDialogueId":["0,7"]}""", "teaseDialogueId names 7")]
    [InlineData("TaskDaily", """{"id":1,"des":"聊天","des_cht":"聊天"}""", "No text in des_eng")]
    [InlineData("Profession", """{"id":1,"type":1,"name_cht":"商科"}""", "No text in name_chs and name_eng")]
    [InlineData("CommonContent", """{"id":1,"content_chs":"好","content_cht":"好"}""", "No text in content_en")]
    [InlineData("Item", """{"itemId":1,"itemTopic":"几？","itemTopic_eng":"How many?"}""", "No text in itemTopic_chs")]
    [InlineData("Book", """{"id":1,"textList":["一"],"textEngList":["One"]}""", "No text in textChtList")]
    [InlineData("TaskDaily", """{"id":1,"des":"干活","des_cht":"幹活","des_eng":"Work"}""", "des_cht has \"幹\"")]
    [InlineData("TaskDaily", """{"id":1,"des":"网吧","des_cht":"電影院周圍的樹幹","des_eng":"Trees"}""", "")]
    [InlineData("Item", """{"itemId":1,"itemTopic":"周二","itemTopic_chs":"周二"}""", "write 週")]
    [InlineData("Book", """{"id":1,"textChtList":["一","網吧"]}""", "write 網咖")]
    [InlineData("TaskDaily", """{"id":1,"des":"涂色","des_cht":"塗色","des_eng":"Coloring"}""", "des_eng has \"Coloring\". For Britain, write -our")]
    [InlineData("TaskDaily", """{"id":1,"des":"书","des_cht":"書","des_eng":"Citizen Honorary won a prize of literature"}""", "")]
    [InlineData("Services", """{"id":1,"serviceType":9,"hostLines":["一","二"],"hostLines_cht":["一","二"],"hostLines_eng":["One"]}""", "hostLines 2, hostLines_cht 2, hostLines_eng 1")]
    [InlineData("TaskDaily", """{"id":1,"des":"灯","des_cht":"燈","des_eng":"A 灯笼"}""", "des_eng has \"灯笼\"")]
    [InlineData("TaskDaily", """{"id":1,"des":"好！","des_cht":"好！","des_eng":"Good！"}""", "des_eng has \"！\"")]
    [InlineData("TaskDaily", """{"id":1,"des":"５？","des_cht":"５？","des_eng":"５？"}""", "")]
    [InlineData("TaskDaily", """{"id":1,"dess":"聊天"}""", "There is no column \"dess\"")]
    [InlineData("TaskDaily", "{\"id\":1}\n{\"id\":1}", "Id 1 is used in lines 1 and 2. Give the newer row another id.")]
    [InlineData("TaskDaily", """{"id":1,"id":2}""", "The column \"id\" is given twice")]
    [InlineData("Shop", """{"shopPrice":5}""", "The row has no \"shopId\"")]
    [InlineData("Shop", """{"shopId":4,"shopPrice":"5"}""", "\"shopPrice\" cannot hold this value. It needs a whole number")]
    [InlineData("Shop", """{"shopId":4,"shopName":"灯" "shopPrice":5}""", "The JSON is broken near column 28, at \"shopName\"")]
    [InlineData("Reward", """{"id":1,"props":4}""", "\"props\" cannot hold this value. It needs a list in [ ]")]
    [InlineData("Services", """{"id":1,"serviceType":5}""", "serviceType is 5. Allowed values: 9 Cinema, 10 Gym, 11 Bar, 18 Cafe")]
    [InlineData("WeekTask", """{"id":0}""", "")]
    [InlineData("TaskFollow", """{"id":1,"action":14}""", "actionPara1 is 0. It needs an id of Shop")]
    [InlineData("TaskFollow", """{"id":1,"action":14,"actionPara1":4}""", "actionPara1 names 4, which has no onSale and no amount")]
    [InlineData("TaskFollow", """{"id":1,"action":24}""", "actionPara1 is 0. Allowed values: 4 Food")]
    [InlineData("TaskFollow", """{"id":1,"action":21,"actionPara1":5}""", "actionPara1 is 5. Allowed values: 4")]
    [InlineData("TaskFollow", """{"id":1,"action":39,"actionPara1":9}""", "actionPara1 is 9. Allowed values: 1 Reviewed")]
    [InlineData("TaskFollow", """{"id":1,"action":30,"actionPara1":999}""", "actionPara1 names 999, which is not in Contact")]
    [InlineData("TaskFollow", """{"id":1,"action":30,"actionPara1":-2}""", "actionPara1 is -2. It needs an id of Contact")]
    [InlineData("TaskFollow", """{"id":1,"action":25,"actionPara1":-3}""", "actionPara1 is -3. It needs -2 or -1 or an id of Contact")]
    [InlineData("TaskFollow", """{"id":1,"action":25,"actionPara1":-2}""", "")]
    [InlineData("TaskFollow", """{"id":1,"action":36,"actionPara1":24}""", "")]
    [InlineData("TaskFollow", """{"id":1,"action":27}""", "")]
    public void An_error_is_reported_with_its_file_and_line(string table, string rows, string error)
    {
        var faults = ContentFixture.With([.. ReferencedRows, (table, rows)], ContentChecks.FindErrors);

        // The empty string needs its own branch, since every message contains "" and the search
        // below would accept any fault.
        if (error == "")
        {
            Assert.Empty(faults);
            return;
        }
        // Faults with other messages are tolerated, but the expected one must occur exactly once.
        var reported = Assert.Single(faults, fault => fault.Message.Contains(error));
        Assert.Equal((table + ".jsonl", rows.Split('\n').Length), (reported.File, reported.Line));
    }

    /// <summary>
    /// One mistake should give one fault. The Services row lacks a comma, so film 9 can't be read,
    /// yet a MovieLines row names it and a film file belongs to it. Neither of them may be reported
    /// as pointing to a missing row.
    /// </summary>
    [Fact]
    public void A_row_that_cannot_be_read_is_not_reported_as_missing_too()
    {
        var faults = ContentFixture.With(
            [("Services", """{"id":9,"serviceType":9 "sprite":"kettle"}"""), ("MovieLines", """{"id":1,"movieId":9}""")],
            folder =>
            {
                // Named after the sprite in the broken row. Without that row it would look like a
                // film that no service shows.
                ContentFixture.Write(folder, "films/kettle.json", "");
                ContentFixture.Write(folder, "art/people/rig.json", "{}");
                ContentFixture.Write(folder, "sound/music/README.md", "");
                // The folder is passed both as content and as source code, and the faults of both
                // checks are joined, because either could report the consequences of the broken
                // row.
                return ContentChecks.FindErrors(folder).Concat(ContentChecks.FindArtFaults(folder, folder)).ToList();
            });

        // Only the three files involved are counted, so gaps elsewhere in this small folder don't
        // matter.
        Assert.Single(faults, fault => fault.File is "Services.jsonl" or "MovieLines.jsonl" or "films/kettle.json");
    }

    /// <summary>
    /// The ids become rows of the file, in the order given. The cases probe the edges of an id
    /// range: 734999 belongs to career, 735000 to life and 740000 to social. As 11001 passes in
    /// life as well, a feature can own more than one range. Ids must also ascend within a file, be
    /// unique across the files of a table, and lie in a file that GameData loads.
    /// </summary>
    [Theory]
    [InlineData("CommonContent/life", "11001 735000", "")]
    [InlineData("CommonContent/life", "11001 15001", "life.jsonl:2: Id 15001 is used in CommonContent/exam.jsonl:1 and CommonContent/life.jsonl:2")]
    [InlineData("CommonContent/life", "11002 11001", "life.jsonl:2: Id 11001 comes after 11002")]
    [InlineData("CommonContent/life", "734999", "life.jsonl:1: Id 734999 is in the range of career")]
    [InlineData("CommonContent/life", "740000", "life.jsonl:1: Id 740000 is in the range of social")]
    [InlineData("CommonContent/misc", "11001", "misc.jsonl: The feature misc has no id range")]
    [InlineData("CommonContent/old/life", "11001", "old/life.jsonl: No table of GameData loads this file")]
    [InlineData("Jobs", "1", "Jobs.jsonl: No table of GameData loads this file")]
    public void A_misplaced_row_or_file_is_reported(string file, string ids, string error)
    {
        // "11002 11001" becomes two lines, {"id":11002} and {"id":11001}, so the position of an id
        // in the list is its line number.
        var rows = string.Join('\n', ids.Split(' ').Select(id => $$"""{"id":{{id}}}"""));

        // Exam's 15001 is there in each case, so that life can clash with it. A fault-free exam
        // file is needed for the cases that expect one fault or none.
        var faults = ContentFixture.With([("CommonContent/exam", """{"id":15001}"""), (file, rows)], ContentChecks.FindErrors);

        // Single makes this stricter than the test of errors above: a misplaced id must not cause
        // a second fault. The text of a fault includes its file and line, which the expected
        // fragments rely on.
        if (error == "") Assert.Empty(faults);
        else Assert.Contains(error, Assert.Single(faults).ToString());
    }

    /// <summary>
    /// Each case has one table, and the fragment says who needs what is absent. Rows can be
    /// required by constants in the code, as PlaceId.Gym requires row 10 of Sences, or by other
    /// rows, as a job of level 3 requires one of level 2 in its career line. An empty list counts
    /// as absent, as interestId shows. Which columns a row needs can depend on its kind: a
    /// TaskFollow with action 11 needs senceId, one with action 37 needs actionPara1.
    /// </summary>
    [Theory]
    [InlineData("Job", """{"id":1}""", "MapRandomEvent.jsonl: GameData loads the table MapRandomEvent, but it has no file")]
    [InlineData("Job", """{"id":1}""", "Job.jsonl:1: The row has no \"jobName\"")]
    [InlineData("Chat", """{"id":1}""", "Chat.jsonl:1: The row has no \"startId\"")]
    [InlineData("Chat", """{"id":1,"interestId":[]}""", "Chat.jsonl:1: The row has no \"interestId\"")]
    [InlineData("Sences", """{"id":1}""", "Sences.jsonl: Row 10 is missing. PlaceId.Gym names it")]
    [InlineData("Contact", """{"id":1}""", "Contact.jsonl: Row 26 is missing. ContactId.Coach names it")]
    [InlineData("JobTask", """{"id":1}""", "JobTask.jsonl: Row 10005 is missing. TaskId.Promotion.Films names it")]
    [InlineData("TaskFollow", """{"id":6,"action":11}""", "The row has no \"senceId\". A row of TaskFollow whose action is 11 needs it")]
    [InlineData("TaskFollow", """{"id":6,"action":37}""", "The row has no \"actionPara1\"")]
    [InlineData("Shop", """{"shopId":6,"onSale":1,"amount":3}""", "The good is on sale without a price")]
    [InlineData("Shop", """{"shopId":6,"onSale":1,"shopPrice":3}""", "The good is always sold out")]
    [InlineData("Services", """{"id":9,"serviceType":18}""", "The row has no \"servicePrice\"")]
    [InlineData("Certificate", """{"id":6,"costMoney":400}""", "No job, promotion task or condition asks for course 6")]
    [InlineData("Job", """{"id":1,"jobType":4,"jobLevel":3}""", "Career line 4 has a job of level 3 but none of level 2")]
    [InlineData("Services", """{"id":9,"serviceType":9}""", "Services.jsonl:1: The film has 0 comments and needs 12")]
    [InlineData("Services", """{"id":9,"serviceType":18}""", "Services.jsonl:1: The row has no \"description\"")]
    [InlineData("BusinessSupply", """{"id":99}""", "BusinessSupply.jsonl:1: The picture of the row, art/supply/99.svg, is missing")]
    [InlineData("House", """{"id":6}""", "House.jsonl:1: The picture of the row, art/place/home6.svg, is missing")]
    public void A_gap_is_reported_with_what_needs_it(string table, string rows, string gap)
    {
        // The referenced rows of the first test are left out here, so the table of the case is the
        // only one.
        var faults = ContentFixture.With([(table, rows)], ContentChecks.FindGaps);

        // With a single table many other things are absent too, so the case asks only that its gap
        // is among the faults.
        Assert.Contains(faults, fault => fault.ToString().Contains(gap));
    }

    /// <summary>
    /// The boxer's avatar is "tiger". It is found as a key of the looks, or as the alias of another
    /// key such as "7". An entry "7" without an alias doesn't help.
    /// </summary>
    [Theory]
    [InlineData("""{"7": {"alias": "tiger"}}""", "")]
    [InlineData("""{"tiger": {}}""", "")]
    [InlineData("""{"7": {}}""", "Boxer.jsonl:1: \"tiger\" has no look")]
    public void A_person_needs_a_look_under_a_key_or_an_alias(string looks, string error)
    {
        var faults = ContentFixture.With([("Boxer", """{"id":1,"avatar":"tiger"}""")], folder =>
        {
            ContentFixture.Write(folder, "art/people/people.json", looks);
            // The fault is located in Boxer.jsonl, at the row that needs the look, so people.json
            // has to be searched for in the text of the fault and not in its File. The filter also
            // drops the unrelated gaps of the small folder.
            return ContentChecks.FindGaps(folder).Select(fault => fault.ToString()).Where(fault => fault.Contains("people.json"));
        });

        // The message must begin with the file and line of the boxer, and it must be the only one
        // about looks.
        if (error == "") Assert.Empty(faults);
        else Assert.StartsWith(error, Assert.Single(faults));
    }
}
