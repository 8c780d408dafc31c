namespace LanternStreet.Core.Rules;

/// <summary>The errand of the first day: two letters are posted, and the first newspaper is bought.</summary>
public sealed partial class DataManager
{
    /// <summary>What posting the letters costs. It is also the price of a newspaper.</summary>
    public const int Postage = 2;

    /// <summary>Whether the role has come to the shop for its errand.</summary>
    public bool HasShopErrand => PlayerData.gameStatus == FirstDayStep.PostAndPaper;

    /// <summary>Posts what was written at home. Whoever can't pay the postage pays what there is.</summary>
    public void SentLetter()
    {
        PayInShop((int)Math.Min(Postage, PlayerData.money));
        PlayerData.startMainEvent = true;
        foreach (var letter in PlayerData.letters)
        {
            if (GameData.AllLetters.Find(letter.nextId) is { } reply) PlayerData.getLetters.Add(reply with { });
        }
        PlayerData.letters.Clear();
    }

    /// <summary>Buys the first newspaper, which ends the errand.</summary>
    public void BuyNewsPaper()
    {
        OpenBooks();
        ResetNews();
        // Somebody who strayed into the market before may have found work already.
        PlayerData.gameStatus = PlayerData.isEmployee ? FirstDayStep.SeeMap : FirstDayStep.FindWork;
    }
}
