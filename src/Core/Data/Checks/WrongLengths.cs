using System.Collections;

namespace LanternStreet.Core.Data.Checks;

/// <summary>Lists that are longer or shorter than the rules which read them expect.</summary>
sealed class WrongLengths : IContentChecker
{
    // Column -> how many entries, or the column that says it: by its number or by its own length.
    const string Lengths = """
        House.healthyEffect -> 2
        Sick.costMoney -> treatWays
        Sick.costTime -> treatWays
        Travel.contentID -> costDays
        Travel.triggerEvent -> costDays
        Boxer.pointRange -> 1,2

        Job.baseAttr -> 5
        BagUpgrade.param -> 5
        CompanyAttr.attrList -> 5

        TreatText.changePro -> 9
        DateEvent.changePro -> 9
        RandomEvent.changePro_1 -> 9
        RandomEvent.changePro_2 -> 9 when type=1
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

    public IEnumerable<ContentFault> Check(CheckedContent content)
    {
        foreach (var rule in ColumnRule.Read(Lengths))
        {
            foreach (var (line, row, value) in rule.Rows(content))
            {
                var expected = row.GetType().GetField(rule.Says)?.GetValue(row) switch
                {
                    null => rule.Says,
                    ICollection other => $"{other.Count}",
                    var number => $"{number}",
                };
                var length = ((ICollection)value).Count;
                if (ColumnRule.Parse(expected).Contains(length)) continue;
                yield return rule.Fault(line, $"{rule.Column} has {length} entries. It needs {expected}.");
            }
        }
    }
}
