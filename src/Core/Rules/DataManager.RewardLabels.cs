namespace LanternStreet.Core.Rules;

/// <summary>How a reward is shown before and after it is given.</summary>
public sealed partial class DataManager
{
    /// <summary>Whether the role already owns what a reward would give. Another phone is no use to anybody.</summary>
    public bool CheckOwnReward(int id)
    {
        if (GetRewardDataById(id)?.props is not [var good, _]) return false;
        return GetGoodsDataById(good) switch
        {
            { inInventory: not 0 } => false,
            { shopType: GoodsKind.Phone } => checkPhone(),
            { shopType: GoodsKind.Computer } => checkComputer(),
            _ => checkProp2(good),
        };
    }

    /// <summary>The picture of a reward: its good, or the money.</summary>
    public string GetRewardIcon(int id) => GetRewardDataById(id) switch
    {
        { props: [var good, _] } => GetGoodsDataById(good)?.sprite ?? "",
        { money: not 0 } => "icon_money",
        _ => "",
    };

    /// <summary>What a reward says about itself.</summary>
    public string GetRewardDes(int id) =>
        GetRewardDataById(id) is { desID: not 0 } reward ? GetCommonContentById(reward.desID) : "";
}
