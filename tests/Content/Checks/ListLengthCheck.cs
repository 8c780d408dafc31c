/*
 * Compares the number of entries in list columns with the rules in Lengths, one rule to a line.
 * ColumnRule parses the rules and finds the cells they cover. AllowedLengths then turns the right
 * side of a rule into a list of numbers for the row at hand, because it may name another column of
 * that row, and Run reports the cell if its count is not among them.
 */
using System.Collections;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the lists that are longer or shorter than the rules expect.</summary>
sealed class ListLengthCheck : IContentCheck
{
    // Column -> its allowed lengths, or another column whose value or length it must have.
    const string Lengths = """
        House.healthyEffect -> 2
        Sick.costMoney -> treatWays
        Sick.costTime -> treatWays
        Travel.openDate -> 3
        Travel.contentID -> costDays
        Travel.triggerEvent -> costDays
        Boxer.pointRange -> 1,2

        Job.baseAttr -> 5
        BagUpgrade.param -> 5
        CompanyAttr.attrList -> 5
        Boxer.winAttrs -> 3
        Boxer.loseAttrs -> 3
        NpcRelationBuff.values -> 8 when type=1
        NpcRelationBuff.values -> 1 when type=2..4,6

        TreatText.changePro -> 9
        DateEvent.changePro -> 9
        CommentDialogue.changePro -> 0,9
        MapRandomEvent.changePro_1 -> 0,9
        MapRandomEvent.changePro_2 -> 0,9
        MapRandomEvent.changePro_3 -> 0,9
        RandomEvent.changePro_1 -> 9
        RandomEvent.changePro_2 -> 9 when type=1
        RandomEvent.changePro_3 -> 9 when options=3
        RandomEvent.options -> 2,3 when type=1
        ActivePre.options -> 1,2
        HelloDia.options -> 0..2
        CallDia.options -> 0..3

        StoryEvent.nextEventId -> optionIds when eventType=1
        BaseEvent.nextEventId -> optionIds when eventType=1
        GameCompanyEvent.nextEventId -> optionIds when eventType=1
        GameCompanyEvent.nextEventId -> 5 when eventType=3
        StoryEvent.changeDate -> 0,1,5
        BaseEvent.changeDate -> 0,1,5
        MainEvent.changeDate -> 0,1,5
        MainEvent.options -> 0..3
        Reward.pressEnergy -> 0,2
        Reward.attr -> 0,5
        Reward.props -> 0,2

        GameProject.stagePoint -> 3
        GameProject.saleRange -> 2
        MyCompanyInvest.sellWeek -> 2
        """;

    /// <summary>
    /// "Boxer.pointRange -&gt; 1,2" accepts one or two entries, and a list of three is reported as
    /// needing 1,2. The cast requires that a column named in Lengths holds a collection; a plain
    /// number there would throw.
    /// </summary>
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from rule in ColumnRule.Parse(Lengths)
        from cell in rule.Cells(content)
        let length = ((ICollection)cell.Value).Count
        let allowed = AllowedLengths(rule, cell.Row.Value)
        where !NumberList.Parse(allowed).Contains(length)
        select cell.Row.Fault($"{rule.Column} has {length} entries. It needs {allowed}.");

    /// <summary>
    /// The right side is first tried as a public field of the row. For "treatWays", a list of three
    /// entries gives "3"; for "costDays", a value of 4 gives "4". "0,9" is no field, so the lookup
    /// gives null and the text itself is the answer. A misspelt column name takes that path too and
    /// reaches NumberList.Parse as text. Collections must be matched before the last arm, which
    /// would print the object instead of its count.
    /// </summary>
    static string AllowedLengths(ColumnRule rule, object row) => row.GetType().GetField(rule.Requirement)?.GetValue(row) switch
    {
        null => rule.Requirement,
        ICollection otherList => $"{otherList.Count}",
        var number => $"{number}",
    };
}
