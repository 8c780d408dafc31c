namespace LanternStreet.Core.Shopping;

/// <summary>The first day's errand in the shop: posting the letters and buying the first newspaper.</summary>
public sealed class ShopErrandRules(DataManager life)
{
    /// <summary>The price of posting the letters.</summary>
    public const int Postage = 2;

    PlayerData Player => life.PlayerData;

    /// <summary>Whether the errand is the current step of the first day.</summary>
    public bool IsDue => Player.gameStatus == FirstDayStep.PostAndPaper;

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
        life.ResetNews();
        life.FirstDay.Complete(FirstDayStep.PostAndPaper);
    }
}
