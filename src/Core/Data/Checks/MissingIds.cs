namespace LanternStreet.Core.Data.Checks;

/// <summary>Rows that rules ask for by their id and that are not there.</summary>
sealed class MissingIds : IContentChecker
{
    const string Needed = """
        Sences 1..12,14,16..21,24
        House 1..5
        Travel 1..4
        Shop 1..4,6..9,15..18,43,66,67,74..76
        ShopLottery 1..17,23
        BagUpgrade 1
        Certificate 13..18,35,40..53
        Job 1
        TaskDaily 1..18
        WeekTask 0..74
        WeekTaskConfig 0..33
        Letter 1,2,4..11,13,14
        ChatLike 1..20
        DateEvent 5..24
        CallDia 8,100,300001
        Contact 1,7,9,16..18,20,21,23..39,42..45,53,56..63
        CommentDialogue 6001..6008
        StoryEvent 10001,10101,11101,11201,12101,12201,13201,20001,21001,22001
        EventControl 50001..50004
        BaseEventControl 200001..200004
        BaseEvent 30002,30003,31001,38001,39002,39003,50002,50003,51004,71001,99901,99902,99904
        BaseEvent 100003,101001,101002,110001,111001,120001,120004,131001,200001,200003
        MainEvent 10001,10004,11001,11002,11004,11005,100069,200001,200002,200004,300001
        MainEvent 400001..400005,400014,400018,500007,500024,500026,500031,600007,600024,600026,600031
        MainEvent 900001,900008,900016
        Invest 10001,10002
        Staff 10001..10004
        GameProjectPre 10001,10002,20001,30001..30003
        CompanyAttr 1,2
        CompanyTask 10003
        BusinessStaff 10001..10008

        CommonContent 11109..11116,11150..11155,11253..11281,14010..14015,14021..14025,14033,14034,14093..14096
        CommonContent 14100..14107,15142..15147,15187..15192,18032..18056,140001..140008,140011,140012
        CommonContent 150001..150008,160001..160015,200001..200010,230001..230005
        GameCommon 10001..10007,30001..30004,40001..40011,41001..41011,42001..42011,43016..43021,43266..43270
        GameCommon 70001..70190,80001..80020,100001..100033
        BusinessCommon 10012..10015,10047..10053,10061..10072,30003..30006
        """;

    public IEnumerable<ContentFault> Check(CheckedContent content)
    {
        foreach (var line in Needed.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var name = line.Split(' ')[0];
            var numbers = line.Split(' ')[1];
            var table = content.Table(name);
            var ids = table.Rows.Select(row => (long)row.Id).ToHashSet();
            foreach (var id in ColumnRule.Parse(numbers).Except(ids))
                yield return new ContentFault(table.File, 0, $"Row {id} is missing. A rule asks for it: write it.");
        }
    }
}
