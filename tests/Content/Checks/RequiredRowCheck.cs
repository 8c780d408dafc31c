namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports missing rows that rules look up by an id which neither a constant of Core/Ids nor another row names.</summary>
sealed class RequiredRowCheck : IContentCheck
{
    static readonly Dictionary<Type, IEnumerable<int>> Required = new()
    {
        [typeof(BagUpgrade)] = [1],
        [typeof(ShopLottery)] = [.. Enumerable.Range(1, 17), 23],
        [typeof(OutingKind)] = Enumerable.Range(0, 5),
        [typeof(CompanyAttr)] = [CompanyType.OnlineShop, CompanyType.GameCompany],
        [typeof(Staff)] = [10001, 10002, 10003, 10004],
        [typeof(BusinessStaff)] = [10002, 10007, 10008],
        [typeof(GameProjectPre)] = [10001, 10002, 20001, 30001, 30002, 30003],

        // What lies between the first and the last constant of a series.
        [typeof(Certificate)] = [41, 42],
        [typeof(EventControl)] = [50002, 50003],
        [typeof(BaseEventControl)] = [200002, 200003, 200004],
    };

    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from rows in Required
        let table = content.Table(rows.Key)
        from id in rows.Value.Except(content.IdsOf(table))
        select content.TableFault(table.Name, $"Row {id} is missing. A rule needs it: see {nameof(RequiredRowCheck)}.");
}
