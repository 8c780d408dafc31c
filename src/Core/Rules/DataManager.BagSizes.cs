namespace LanternStreet.Core.Rules;

/// <summary>Larger backpacks. Whoever carries more has to be somebody, too.</summary>
public sealed partial class DataManager
{
    /// <summary>The next size of the backpack, or null if there is none.</summary>
    public BagUpgrade? NextBag => GameData.AllBagUpgrades.Find(PlayerData.InventoryLevel + 1);

    /// <summary>What a size asks of its owner: the text with the name of each attribute, how much there is, and how much is asked.</summary>
    public IEnumerable<(int Name, int Has, int Asked)> DemandsOf(BagUpgrade bag) =>
    [
        (81003, PlayerData.leader, bag.param[0]),
        (81004, PlayerData.passion, bag.param[1]),
        (81005, PlayerData.foresight, bag.param[2]),
        (81007, PlayerData.social, bag.param[3]),
        (81006, PlayerData.iq, bag.param[4]),
    ];

    /// <summary>Whether the role is ready for the next size, and can pay it.</summary>
    public bool CanUpgrade =>
        NextBag is { } bag && PlayerData.money >= bag.cost && DemandsOf(bag).All(demand => demand.Has >= demand.Asked);

    /// <summary>Buys the next size. False if that is not possible now.</summary>
    public bool upgrade()
    {
        if (!CanUpgrade) return false;
        ChangePlayerPro(-NextBag!.cost);
        PlayerData.InventoryLevel++;
        return true;
    }
}
