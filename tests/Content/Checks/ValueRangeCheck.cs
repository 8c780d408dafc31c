/*
 * Compares numbers in the content tables with the list in AllowedValues. Each line there names a
 * table and column, then single values or ranges, and may end in a condition on another column of
 * the same row. Run parses the lines into rules and reports each number that its rule does not
 * allow. A column without a line is not checked, so a new value that the game learns to handle has
 * to be added here too.
 */
namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the numbers that are outside the values that the rules understand.</summary>
sealed class ValueRangeCheck : IContentCheck
{
    // Column -> its allowed values.
    const string AllowedValues = """
        Sences.senceStartTime -> 0..2400
        Sences.senceEndTime -> 0..2400
        Pet.type -> 18,19
        Pet.hp -> 1..4

        Job.jobType -> 1,2,4..8
        Job.jobLevel -> 1..10
        Job.StartWorkHour -> 0..23
        Job.EndWorkHour -> 1..24
        Profession.type -> 1,2

        Shop.inInventory -> 1 when shopType=4,6..9,12..14,22
        Shop.inInventory -> 0 when shopType=0..2,5,10,11,15..21
        Shop.onSale -> 0,1
        TaskFollow.action -> 1..46
        WeekTask.showType -> 0,1
        WeekTask.hearts -> 0..6

        Contact.type -> 0..3
        NpcRelationBuff.type -> 1..4,6
        NpcRelationBuff.closeLv -> 1..6
        NpcActive.behavorID -> 1..10
        NpcActive.closeLevel -> 1..7
        OutingKind.light -> 0..4
        OutingLine.speaker -> 0..2
        CommentDialogue.diaLOR -> 0..2
        StoryDialogue.diaLOR -> 0..2
        BaseEventDialog.diaLOR -> 0..2
        GameCompanyEventDialogue.diaLOR -> 0..2
        StoryDialogue.textReplaceID -> 0..6
        BaseEventDialog.textReplaceID -> 0..6,8
        GameCompanyEventDialogue.textReplaceID -> 0..7

        EventControl.senceID -> 1,9,11,14,16,17,20,21
        StoryEvent.mode -> 1..3
        StoryEvent.eventType -> 0..2
        BaseEvent.mode -> 1..5
        MainEvent.lineType -> 1..9
        MainEvent.dialogueType -> 0,1
        CommonEvent.eventType -> 0..2
        Condition.type -> 1..8
        Condition.para1 -> 1..6 when type=1
        Condition.para1 -> 1..5 when type=5
        Condition.para1 -> 1..3 when type=6
        Condition.para1 -> 1..12 when type=7

        Staff.rank -> 1..4
        GameCompanyEvent.eventType -> 0..4
        GameCompanyEvent.effect -> 0..9
        GameCompanyNews.AdBonus -> 0..3
        GameCompanyAD.type -> 1..3
        GameCompanyTechTree.kind -> 1..3
        GameCompanyTechTree.qualityType -> 1..8 when kind=3
        GameEngineTech.type -> 1..5
        GameEngineTech.unLockLv -> 0..9
        GameProject.degree -> 1..3
        GameProject.stagePoint -> 1..9
        GameProjectPre.type -> 1..3
        GamingPlatform.years -> 1..10

        BusinessStaff.officeLevel -> 1..3
        BusinessSupply.type -> 1..4
        CompanyTask.type -> 1,2
        CompanyTask.condition -> 1..6
        Invest.sellType -> 0..2
        Invest.type -> 1..4
        News.newsType -> 1..5
        Stock.id -> 1..998
        """;

    /// <summary>
    /// Contains sees only the number, so a "when" condition must already have narrowed the cells
    /// that Numbers returns. For example, para1 of a Condition is limited to 1..5 only in rows of
    /// type 5, while types 2, 3, 4 and 8 have no line and stay unchecked here. An EndWorkHour of 0
    /// is outside 1..24 and gives a fault in its own row, which quotes the allowed values.
    /// </summary>
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from rule in ColumnRule.Parse(AllowedValues)
        let allowed = NumberList.Parse(rule.Requirement)
        from cell in rule.Numbers(content)
        where !allowed.Contains(cell.Number)
        select cell.Row.Fault($"{rule.Column} is {cell.Number}. Allowed values: {rule.Requirement}.");
}
