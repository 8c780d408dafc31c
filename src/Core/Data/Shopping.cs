using System.Text.Json.Serialization;
using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>A good: anything that the player can own, including food, furniture and pets.</summary>
public sealed record Shop
{
    public int shopId;
    public string shopName = "", shopName_cht = "", shopName_eng = "";
    public string Des = "", Des_cht = "", Des_eng = "";
    [Required, Picture("goods")] public string sprite = "";
    [OneOf(0, 1)] public int tabType; // 1: shown in a popup when it is bought
    [Kind(typeof(GoodsKind))] public int shopType;
    [Amount, Unused(When = nameof(costDiamonds), IsNot = 0)] public int shopPrice;
    [Amount, Unused(When = nameof(shopType), Is = GoodsKind.StallStock)] public int costDiamonds;
    [OneOf(0, 1)] public int onSale; // 1: the shop sells it; otherwise only events can give it or put it on sale
    [Amount] public int amount; // stock per day

    // The effect of using it. A mural and a large pot have theirs in each hour of sleep.
    [Change, Unused(When = nameof(shopType), IsNot = new[] { GoodsKind.Food, GoodsKind.Treat, GoodsKind.Refill })]
    public int leader, passion, foresight, social, iq, healthy;
    [Change, Unused(When = nameof(shopType), IsNot = new[] { GoodsKind.Food, GoodsKind.Treat, GoodsKind.Refill, GoodsKind.Mural })]
    public int press;
    [Change, Unused(When = nameof(shopType), IsNot = new[] { GoodsKind.Food, GoodsKind.Treat, GoodsKind.Refill, GoodsKind.LargePot })]
    public int energy;

    [Amount, Unused(When = nameof(shopType), IsNot = GoodsKind.Present)] public int close; // closeness it brings as a gift
    [OneOf(0, 1)] public int inInventory; // 1: goes into the backpack; otherwise it becomes a possession
    [Row<House>] public int houseId; // needs this home or a better one
    [Row<Shop>] public int preId; // the good to own before this one
    [Row<StoryEvent>] public int storyId; // the first step of what is told when it is used, or 0

    /// <summary>The effect of consuming one piece.</summary>
    [JsonIgnore]
    public StatChange Effect => new(Money: 0, healthy, press, new Attributes(leader, social, foresight, passion, iq), energy);
}

/// <summary>A prize of the shop's lottery.</summary>
public sealed record ShopLottery
{
    public int id;
    public string name = "", name_cht = "", name_eng = "";
    [Required, Picture("goods")] public string icon = "";
    [Row<Shop>] public int itemId; // -2 stands for diamonds, -1 for nothing
    [Amount] public int num; // how many
}

/// <summary>A size of the bag.</summary>
public sealed record BagUpgrade
{
    public int id; // the bag's level
    [Required, Amount] public int capacity;
    [Amount] public int cost;
    [Amount, Length(5)] public int[] param = []; // at least: leadership, passion, foresight, social, IQ

    public Attributes RequiredAttributes => param is [var leader, var passion, var foresight, var social, var iq]
        ? new Attributes(leader, social, foresight, passion, iq)
        : default;
}
