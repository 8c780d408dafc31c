namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports missing rows that rules look up by an id which has no constant in Core/Ids.</summary>
sealed class RequiredRowCheck : IContentCheck
{
    // Table, ids.
    const string Required = """
        House 1..5
        Travel 1..4
        Shop 9,15,18,43,67,74..76
        ShopLottery 1..17,23
        BagUpgrade 1
        Certificate 16,17,35,41,42,49,50,53
        Job 1
        Letter 1,2,4..11,13,14
        DateEvent 5..24
        OutingKind 0..24
        Contact 1,7,9,16,37,42,44,45,53,56..58,60..63
        CommentDialogue 6001..6008
        StoryEvent 10001,10101,11101,11201,12101,12201,13201,20001,21001,22001
        EventControl 50002,50003
        BaseEventControl 200001..200004
        BaseEvent 30002,30003,31001,38001,39002,39003,50002,51004,71001,99901,99902,99904
        BaseEvent 100003,101001,101002,110001,111001,120001,120004,131001,200001,200003
        MainEvent 10001,10004,11001,11002,11004,11005,100069,200001,200002,200004,300001
        MainEvent 400001..400005,400014,400018,500007,500024,500026,500031,600007,600024,600026,600031
        MainEvent 900001,900008,900016
        Staff 10001..10004
        GameProjectPre 10001,10002,20001,30001..30003
        CompanyAttr 1,2
        CompanyTask 10003
        BusinessStaff 10001..10008
        """;

    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from words in RuleLines.Split(Required)
        let table = words[0]
        from id in NumberList.Parse(words[1]).Except(content.IdsOf(table))
        select content.TableFault(table, $"Row {id} is missing. A rule needs it: see {nameof(RequiredRowCheck)}.");
}
