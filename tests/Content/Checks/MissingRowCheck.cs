/*
 * Keeps the references between tables as text, one rule to a line, and checks the numbers in each
 * named column against the ids of the table on the right. Run reports the numbers without a row,
 * while IdsNamedIn reads the same rules backwards and returns the numbers that point at one table,
 * so a changed line in References affects both. A condition lets one column point at different
 * tables: CommentDialogue.itemId names a row of Shop when itemType is 1 and of Book when it is 2.
 * The names are plain strings, so renaming a table or column means changing them here too.
 */
namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the columns that name a missing row of another table.</summary>
sealed class MissingRowCheck : IContentCheck
{
    // Column -> the table whose ids it holds. 0 and negative numbers mean "none".
    const string References = """
        HelloDia.options -> CommonContent
        ActivePre.options -> CommonContent
        CallDia.options -> CommonContent
        CommentDialogue.options -> CommonContent
        StoryEvent.optionIds -> CommonContent
        BaseEvent.optionIds -> CommonContent
        RandomEvent.options -> CommonContent
        MapRandomEvent.options -> CommonContent
        CommonEvent.optionID -> CommonContent
        CommonEvent.dialogueID -> CommonContent
        ChatLike.likeId -> CommonContent
        OutingKind.nameID -> CommonContent
        Contact.breakUpID -> CommonContent
        Letter.npcName -> CommonContent
        Letter.fromName -> CommonContent
        Letter.contact -> CommonContent
        Sick.treatWays -> CommonContent
        Travel.contentID -> CommonContent
        Travel.closedID -> CommonContent
        Boxer.belowID -> CommonContent
        Boxer.higherID -> CommonContent
        Reward.desID -> CommonContent
        Item.itemTypeID -> CommonContent
        CompanyTask.nameID -> CommonContent
        CompanyTask.desID -> CommonContent
        CompanyTask.awardID -> CommonContent
        CompanyTask.diaIDs -> CommonContent
        GameCompanyEvent.optionIds -> GameCommon
        GameCompanyLan.nameId -> GameCommon
        GameEngineTech.nameId -> GameCommon
        GameProjectPre.nameId -> GameCommon
        Staff.jobId -> GameCommon
        BusinessStaff.jobId -> BusinessCommon
        BusinessStaff.introductionId -> BusinessCommon

        Services.serviceType -> Sences
        MovieLines.movieId -> Services
        House.preID -> House
        Pet.shopId -> Shop
        Travel.unlockEventID -> CommonEvent
        Travel.randomEventID -> CommonEvent
        Travel.unlockNpcID -> Contact
        Travel.unlockTaskID -> WeekTask

        Contact.likeId -> ChatLike
        Contact.giftID -> Shop
        Contact.datePres -> DateEvent
        Contact.investDiaId -> CallDia
        NpcRelationBuff.npcIds -> Contact
        Letter.nextId -> Letter
        Letter.formNpcId -> Contact
        Treat.npcId -> Contact
        Treat.btn1 -> TreatText
        Treat.btn2 -> TreatText
        Treat.btn3 -> TreatText
        Treat.btn4 -> TreatText
        Treat.btn5 -> TreatText
        TreatText.lines -> OutingLine
        DateEvent.lines -> OutingLine
        OutingLine.onlyWith -> Contact
        Courtship.id -> Contact
        Courtship.letterId -> Letter
        Courtship.opening -> CommentDialogue
        Courtship.closing -> CommentDialogue
        Courtship.vows -> CommentDialogue

        NpcActive.NpcId -> Contact
        NpcActive.dialogueId -> Chat when behavorID=2
        NpcActive.dialogueId -> NpcDialogue when behavorID=1,3..10
        NpcActive.failId -> NpcDialogue
        NpcActive.eventId -> NpcDialogue
        NpcActive.TreatDateFailId -> NpcDialogue
        ActivePre.npcId -> Contact
        Chat.startId -> ChatText
        Chat.interestId -> ChatText
        Chat.uninterestId -> ChatText
        ChatText.npcId -> Contact
        CallDia.npcId -> Contact
        CallDia.diaId -> CallDiaText
        CallDia.nextID -> CallDia
        CallDia.noMoneyID -> CallDia
        CallDia.investID -> Invest
        CallDiaText.npcId -> Contact
        HelloDia.npcId -> Contact
        HelloDia.nextID -> HelloDia
        CommentDialogue.npcID -> Contact
        CommentDialogue.effectNpcId -> Contact
        CommentDialogue.addNpcId -> Contact
        CommentDialogue.alternatives -> CommentDialogue
        CommentDialogue.itemId -> Shop when itemType=1
        CommentDialogue.itemId -> Book when itemType=2

        StoryEvent.dialogueId -> StoryDialogue
        StoryEvent.conditionID -> Condition
        StoryEvent.nextEventId -> StoryEvent
        StoryEvent.jobAwardId -> JobAward
        StoryEvent.rewardID -> Reward
        StoryDialogue.npcID -> Contact
        StoryDialogue.nextID -> StoryDialogue
        StoryDialogue.alternatives -> StoryDialogue
        EventControl.senceID -> Sences
        EventControl.eventHeadID -> StoryEvent
        EventControl.para1 -> StoryEvent when triggerType=1
        EventControl.para2 -> WeekTask when triggerType=2
        MainEvent.dialogueId -> CommentDialogue
        MainEvent.nextEvent_Normal -> MainEvent
        MainEvent.nextEvent_1 -> MainEvent
        MainEvent.nextEvent_2 -> MainEvent
        MainEvent.nextEvent_3 -> MainEvent
        MainEvent.eventTaskNext -> MainEvent
        MainEvent.investID -> Invest
        MainEvent.taskID -> WeekTask
        RandomEvent.nextEvent_1 -> RandomEvent
        RandomEvent.nextEvent_2 -> RandomEvent
        RandomEvent.nextEvent_3 -> RandomEvent
        CommonEvent.nextEventID -> CommonEvent
        CommonEvent.condition -> Condition when eventType=2
        CommonEvent.rewardID -> Reward
        CommonEvent.taskID -> WeekTask
        BaseEvent.dialogId -> BaseEventDialog
        BaseEvent.conditionId -> Condition
        BaseEvent.nextEventId -> BaseEvent
        BaseEventDialog.npcId -> Contact
        BaseEventDialog.nextID -> BaseEventDialog
        BaseEventDialog.alternatives -> BaseEventDialog
        BaseEventControl.senceID -> Sences
        BaseEventControl.eventHeadID -> BaseEvent
        Condition.para1 -> Shop when type=2
        Condition.para1 -> Certificate when type=3
        Reward.npcID -> Contact
        Reward.buyInvestId -> Invest
        Reward.sellInvestId -> Invest
        Reward.props[0] -> Shop
        Reward.professionId -> Profession
        Reward.cerId -> Certificate
        Reward.houseId -> House

        Job.skillId -> Certificate
        Job.professionId -> Profession
        Job.sceneId -> Sences
        Job.upTaskIds -> JobTask
        JobTask.para2 -> Certificate when para1=1
        JobTask.para2 -> Profession when para1=2
        JobTask.para2 -> JobAward when para1=8
        JobTask.para3 -> Certificate when para1=8
        JobTask.senceId -> Sences
        Certificate.cerId -> Certificate
        Certificate.professionId -> Profession

        Shop.houseId -> House
        Shop.preId -> Shop
        ShopLottery.itemId -> Shop
        TaskFollow.senceId -> Sences
        TaskDaily.senceId -> Sences
        TaskDaily.npcId -> Contact
        WeekTask.npcId -> Contact
        WeekTaskConfig.IDList1 -> WeekTask
        WeekTaskConfig.IDList2 -> WeekTask

        GameCompanyEvent.staffId -> Staff
        GameCompanyEvent.dialogueId -> GameCompanyEventDialogue
        GameCompanyEvent.nextEventId -> GameCompanyEvent
        GameCompanyEventDialogue.nextID -> GameCompanyEventDialogue
        GameProject.typeId -> GameCompanyTechTree
        GameProject.contentId -> GameCompanyTechTree
        GamingPlatform.popularTypeId -> GameCompanyTechTree
        News.InvestIdArray -> Invest
        """;

    /// <summary>
    /// The ids are fetched once for each rule, before its cells are visited. The test for a
    /// positive number comes first, so a House.preID of 0 passes without a lookup, while 7 passes
    /// only if House has a row 7. A number that two rows name is reported for both, as the fault
    /// belongs to the row that holds it. IdsNamedIn below neither applies this test nor removes
    /// duplicates, so its callers must allow for 0, negative and repeated numbers.
    /// </summary>
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from rule in ColumnRule.Parse(References)
        let ids = content.IdsOf(rule.Requirement)
        from cell in rule.Numbers(content)
        where cell.Number > 0 && !ids.Contains(cell.Number)
        select cell.Row.Fault($"{rule.Column} names {cell.Number}, which is not in {rule.Requirement}. Add it or name another.");

    /// <summary>The ids of a table that the columns of any table name.</summary>
    public static IEnumerable<int> IdsNamedIn(string table, CheckedContent content) =>
        from rule in ColumnRule.Parse(References)
        where rule.Requirement == table
        from cell in rule.Numbers(content)
        select cell.Number;
}
