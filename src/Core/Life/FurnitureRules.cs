namespace LanternStreet.Core.Life;

/// <summary>The furniture that the player has bought for the home.</summary>
public sealed class FurnitureRules(DataManager life)
{
    /// <summary>Notes that the player has seen a piece of furniture at home. Returns true the first time.</summary>
    public bool MarkAsSeen(int goodsId)
    {
        if (life.PlayerData.propList2.Find(prop => prop.propId == goodsId) is not { isNew: true } piece) return false;
        piece.isNew = false;
        return true;
    }
}
