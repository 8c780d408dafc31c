namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    /// <summary>Begins a new life: nothing of the one before is left, and no slot is chosen for it yet.</summary>
    public void initPlayerData()
    {
        saveNum = 0;
        PlayerData.TakeOver(new PlayerData
        {
            npcs = [.. GameData.AllContacts.Select(contact => new Npc { id = contact.id })],
            myJobAwards = [.. GameData.AllJobAwards.Select(award => new MyJobAward { id = award.id })],
            myTaskFollows = [.. GameData.AllTaskFollows.Select(row => new MyTaskFollow { id = row.id, senceId = row.senceId })],
        });
        SyncPlayerBookData();
        InitShopGoods();
        InitStories();

        // Two letters lie on the desk from the first day, the second one on top.
        foreach (var id in new[] { 2, 1 })
            if (GameData.AllLetters.Find(id) is { } letter) PlayerData.sentLetter.Add(letter with { });
    }

    /// <summary>Puts goods that the shop does not know yet on its shelves.</summary>
    public void InitShopGoods()
    {
        var goods = PlayerData.shopGoods;
        if (goods.Count < GameData.AllGoods.Count)
        {
            var known = goods.Select(good => good.id).ToHashSet();
            goods.AddRange(GameData.AllGoods.Where(row => !known.Contains(row.shopId)).Select(row => new MyShop
            {
                id = row.shopId,
                tabType = row.tabType,
                shopType = row.shopType,
                amount = row.amount,
                onSale = row.onSale,
            }));
        }

        foreach (var good in goods.Where(good => good.onSale < 0)) good.onSale = GetShopListOnsale(good.id);
    }
}
