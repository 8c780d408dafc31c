namespace LanternStreet.Core.Rules;

/// <summary>What the shop says about a good, and what it has of it today.</summary>
public sealed partial class DataManager
{
    public Shop? GetGoodsDataById(int goodsId) => GameData.AllGoods.Find(goodsId);

    public string GetPropName(int goodsId) =>
        GetGoodsDataById(goodsId) is { } row ? GameData.Pick(row.shopName, row.shopName_cht, row.shopName_eng) : "";

    public string GetPropInfo(int goodsId) =>
        GetGoodsDataById(goodsId) is { } row ? GameData.Pick(row.Des, row.Des_cht, row.Des_eng) : "";

    /// <summary>What a good costs in diamonds.</summary>
    public int GetShopCostDiamonds(int shopId) => GetGoodsDataById(shopId)?.costDiamonds ?? 0;

    /// <summary>How many of a good are left today.</summary>
    public int GetGoodsAmountById(int goodsId) => OnShelf(goodsId)?.amount ?? 0;

    /// <summary>Adds to the shop's stock of a good, or takes from it.</summary>
    public void ChangeGoodsAmountById(int goodsId, int n)
    {
        if (OnShelf(goodsId) is { } good) good.amount += n;
    }

    /// <summary>Whether the role has paid for this good with diamonds. It can do so once, until the good is gone.</summary>
    public bool GetShopCostDiamond(int shopId) => OnShelf(shopId)?.costDiamond ?? false;

    /// <summary>Notes that the role has paid for this good with diamonds, or can do so again.</summary>
    public void SetShopCostDiamond(int shopId, bool t)
    {
        if (OnShelf(shopId) is { } good) good.costDiamond = t;
    }

    /// <summary>Counts the sponsor clips watched for a good.</summary>
    public void AddShopShowVideos(int shopId, int num)
    {
        if (OnShelf(shopId) is { } good) good.showVideos += num;
    }

    /// <summary>How many sponsor clips were watched for a good.</summary>
    public int GetShopShowVideos(int shopId) => OnShelf(shopId)?.showVideos ?? 0;

    /// <summary>Whether the shop has a good at all.</summary>
    public bool GetShopOnsale(int id) => OnShelf(id)?.onSale == 1;

    /// <summary>What the table says about a good being on sale.</summary>
    public int GetShopListOnsale(int id) => GetGoodsDataById(id)?.onSale ?? 0;

    /// <summary>The pet that a good is.</summary>
    public Pet? GetPetDataById(int id) => GameData.AllPets.Find(id);

    MyShop? OnShelf(int goodsId) => PlayerData.shopGoods.Find(good => good.id == goodsId);
}
