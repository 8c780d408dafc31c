namespace LanternStreet.Tests.Bench.Lives.StandIns;

/// <summary>Stands in for the investment that a friend proposes at three hearts. Delete it when the game has that rule.</summary>
static class ProposalStandIn
{
    public static Invest? Of(DataManager life, Npc friend)
    {
        if (friend is not { Level: 3, invest1: false }) return null;
        if (life.GetContactById(friend.id)?.investDiaId is not [> 0 and var call, ..]) return null;
        return life.GameData.AllInvests.Find(life.GameData.AllCallDias.Find(call)?.investID ?? 0);
    }

    public static void Accept(DataManager life, Npc friend, Invest row)
    {
        friend.invest1 = true;
        life.ChangePlayerPro(-row.costMoney);
        life.AddInvest(row.id, 0);
    }
}
