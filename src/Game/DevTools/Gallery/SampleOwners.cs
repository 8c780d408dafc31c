namespace LanternStreet.Game.DevTools;

/// <summary>The owners of a company that half the street has invested in.</summary>
static class SampleOwners
{
    static readonly int[] Friends =
    [
        ContactId.CafeOwner, ContactId.GrannyPlum, ContactId.Monkey, ContactId.Angler, ContactId.AuntieHua, ContactId.Professor,
        ContactId.GrannyHou, ContactId.Doctor, ContactId.Librarian, ContactId.Coach,
    ];

    public static List<CompanyShareHolding> Create() =>
    [
        new() { npcId = 0, holding = 48 },
        new() { npcId = ContactId.Banker, holding = 12 },
        .. Friends.Select(friend => new CompanyShareHolding { npcId = friend, holding = 4 }),
    ];
}
