namespace LanternStreet.Core.Shopping;

/// <summary>The first day's errand in the shop: posting the letters and buying the first newspaper.</summary>
public sealed class ShopErrandRules(DataManager life)
{
    /// <summary>The price of posting the letters.</summary>
    public const int Postage = 2;

    PlayerData Player => life.PlayerData;

    /// <summary>Whether the shop offers the errand. Written letters can be posted before the tutorial asks for it.</summary>
    public bool IsDue => Player.gameStatus == FirstDayStep.PostAndPaper || (life.FirstDay.IsRunning && Player.letters.Count > 0);

    /// <summary>Posts the written letters and schedules their replies. The postage is limited to the cash at hand.</summary>
    public void SentLetter()
    {
        life.Pay(Postage, Booking.Shop);
        Player.startMainEvent = true;
        foreach (var letter in Player.letters) life.Letters.SendToPlayer(letter.nextId);
        Player.letters.Clear();
    }

    /// <summary>Buys the first newspaper, which ends the errand.</summary>
    public void BuyNewsPaper()
    {
        if (Player.myNewsInvests.Count == 0) life.NewspaperArticles.RefillOffers();
        life.ResetNews();
        life.FirstDay.Complete(FirstDayStep.PostAndPaper);
    }
}
