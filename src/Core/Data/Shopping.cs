using System.Text.Json.Serialization;

namespace LanternStreet.Core.Data;

/// <summary>A good: anything that the player can own, including food, furniture and pets.</summary>
public sealed record Shop
{
    public int shopId;
    public string shopName = "", shopName_cht = "", shopName_eng = "";
    public string Des = "", Des_cht = "", Des_eng = "";
    public string sprite = "";
    public int tabType; // the shop's tab
    public int shopType; // a GoodsKind
    public int shopPrice;
    public int costDiamonds;
    public int onSale; // 1: the shop sells it; otherwise only events can give it or put it on sale
    public int amount; // stock per day

    // The effect of using it.
    public int leader;
    public int passion;
    public int foresight;
    public int social;
    public int iq;
    public int healthy;
    public int press;
    public int energy;

    public int close; // closeness it brings as a gift
    public int inInventory; // 1: goes into the backpack; otherwise it becomes a possession
    public int houseId; // needs this home or a better one, 0 none
    public int preId; // the good to own before this one, 0 none

    /// <summary>The effect of consuming one piece.</summary>
    [JsonIgnore]
    public StatChange Effect => new(Money: 0, healthy, press, new Attributes(leader, social, foresight, passion, iq), energy);
}

/// <summary>A prize of the shop's lottery.</summary>
public sealed record ShopLottery
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    public string icon = "";
    public int itemId; // the good
    public int num; // how many
}

/// <summary>A size of the bag.</summary>
public sealed record BagUpgrade
{
    public int id; // the bag's level
    public int capacity;
    public int cost;
    public int[] param = []; // at least: leadership, passion, foresight, social, IQ

    public Attributes RequiredAttributes => param is [var leader, var passion, var foresight, var social, var iq]
        ? new Attributes(leader, social, foresight, passion, iq)
        : default;
}
