/*
 * Pairs each table with its required columns and reports the rows where such a column is empty.
 * The columns come from two sources: RequiredTexts takes the translated texts from TextColumns and
 * leaves out OptionalTexts, while ListedColumns reads the lines of Required. Both yield reflected
 * fields, so Run can treat them alike and read their values from any row. A new translated text is
 * therefore required by default, but another column only once it is listed.
 */
using System.Reflection;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the rows that lack a required text or other column. 0, "" and [] count as missing.</summary>
sealed class RequiredColumnCheck : IContentCheck
{
    // A table, then its required columns. Texts in three languages are required without being listed. Columns for which
    // ValueRangeCheck or ListLengthCheck rejects an empty value need no entry either.
    const string Required = """
        Services serviceType costTime sprite
        House type price
        Sick treatWays
        Travel costDays closedID
        MovieLines movieId
        Pet id
        Boxer avatar hp power

        Contact avatar animation closeLevel
        NpcRelationBuff Icon npcIds values
        Letter npcName fromName contact
        NpcActive NpcId SuccessRate
        ActivePre type
        Chat startId interestId uninterestId
        ChatLike likeId icon
        OutingKind nameID place picture animation
        ChatText npcId
        CallDia diaId nextID
        HelloDia npcId nextID

        StoryEvent dialogueId nextEventId
        EventControl eventHeadID
        MainEvent dialogueId
        RandomEvent mode
        CommonEvent dialogueID nextEventID
        BaseEvent dialogId nextEventId
        BaseEventControl eventHeadID
        Reward desID

        Job money sceneId image limitValue
        JobAward con1
        JobTask para1
        Certificate icon
        Book icon
        Item itemType

        Shop sprite
        ShopLottery icon
        BagUpgrade capacity
        TaskFollow icon
        TaskDaily senceId
        WeekTask limit
        WeekTaskConfig IDList1 IDList2

        Staff avatar jobId baseSalary
        GameCompanyTraining jobId trainingDays
        GameCompanyEvent dialogueId nextEventId
        GameCompanyLan nameId
        GameEngineTech nameId
        GameProject typeId contentId
        GameProjectPre nameId
        GamingPlatform name popularTypeId

        CompanyTask nameID desID awardID
        MyCompanyInvest cost
        BusinessStaff jobId avatar baseSalary
        BusinessSupply price
        Invest costMoney
        Stock icon PriceInit PriceFloor PriceCap Holdings
        """;

    /// <summary>
    /// Exempts texts from the default rule only; a column that Required lists stays required.
    /// RequiredTexts compares the name of the first language's column, so an entry must use that
    /// name and not the one of a translation.
    /// </summary>
    static readonly (Type RowType, string Column)[] OptionalTexts =
    [
        (typeof(ActivePre), nameof(ActivePre.option1True)),
        (typeof(Invest), nameof(Invest.successContent)),
        (typeof(Invest), nameof(Invest.failContent)),

        // BuildingCheck says which places need it.
        (typeof(Sence), nameof(Sence.purpose)),

        // ServiceCheck says which services need them.
        (typeof(Services), nameof(Services.description)),
        (typeof(Services), nameof(Services.hostLines)),
    ];

    /// <summary>
    /// GetValue returns a boxed value, and a constant pattern matches only its own type: 0 fits an
    /// int, 0L a long and 0.0 a double. A column of another number type would need a pattern of its
    /// own. Negative numbers count as present.
    /// </summary>
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from table in content.Data.Tables
        from column in RequiredTexts(table).Concat(ListedColumns(table))
        from row in table.Rows
        where column.GetValue(row.Value) is 0 or 0L or 0.0 or "" or Array { Length: 0 }
        select row.Fault($"The row has no \"{column.Name}\". Every row of {table.Name} needs it.");

    // One language is enough here: TranslationCheck asks for the others.
    static IEnumerable<FieldInfo> RequiredTexts(ITable table) => TextColumns.Of(table.RowType)
        .Select(languages => languages[0])
        .Where(column => !OptionalTexts.Contains((table.RowType, column.Name)));

    /// <summary>
    /// The first word must equal the name of the table, and the rest are its columns: "House type
    /// price" gives type and price for House. RuleLines drops the blank lines, which only group the
    /// tables.
    /// </summary>
    static IEnumerable<FieldInfo> ListedColumns(ITable table) =>
        from words in RuleLines.Split(Required)
        where words[0] == table.Name
        from name in words.Skip(1)
        select ColumnRule.ColumnOf(table, name);
}
