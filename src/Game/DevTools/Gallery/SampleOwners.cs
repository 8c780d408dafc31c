namespace LanternStreet.Game.DevTools;

/// <summary>The owners of a game company that half the street has invested in, and then a stranger.</summary>
static class SampleOwners
{
    const int LaterInvestor = 57;

    static readonly (int Id, int Share)[] Investors =
    [
        (LaterInvestor, 10), (ContactId.Hopper, 7), (ContactId.Angler, 7), (ContactId.AuntieHua, 4), (ContactId.Banker, 3),
        (ContactId.CafeOwner, 2), (ContactId.GrannyHou, 2), (ContactId.Librarian, 1), (ContactId.Professor, 1), (ContactId.Doctor, 1),
        (ContactId.Coach, 1),
    ];

    public static List<CompanyShareHolding> Create() =>
    [
        new() { npcId = 0, holding = 100 - Investors.Sum(investor => investor.Share) },
        .. Investors.Select(investor => new CompanyShareHolding { npcId = investor.Id, holding = investor.Share }),
    ];
}
