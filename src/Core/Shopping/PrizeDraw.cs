namespace LanternStreet.Core.Shopping;

/// <summary>A paid draw on the shop's lamp ring. The prize is collected later, so that the purse does not reveal it.</summary>
public sealed class PrizeDraw(DataManager life, int cell, ShopLottery prize)
{
    /// <summary>The <see cref="ShopLottery.itemId"/> of a prize of diamonds.</summary>
    const int DiamondsItemId = -2;

    bool isCollected;

    public int Cell => cell;
    public ShopLottery Prize => prize;

    /// <summary>The text that tells the player, after loading, what the draw has brought.</summary>
    public int QuitNoticeTextId => GivesSomething(prize) ? Txt.WonWhileAway : Txt.LostWhileAway;

    /// <summary>Whether a row gives anything. The ring also has a consolation prize that does not.</summary>
    public static bool GivesSomething(ShopLottery row) => row.itemId is > 0 or DiamondsItemId;

    /// <summary>Gives the prize to the player, once.</summary>
    public void Collect()
    {
        if (isCollected) return;
        isCollected = true;
        life.PlayerData.unseenDrawPrize = 0;
        if (prize.itemId > 0) life.GiveGoods(prize.itemId, prize.num);
        else if (prize.itemId == DiamondsItemId) life.changeDiamonds(prize.num);
    }

    static class Txt
    {
        public const int WonWhileAway = 747713;
        public const int LostWhileAway = 747714;
    }
}
