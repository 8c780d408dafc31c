namespace LanternStreet.Core.MiniGames.Blocks;

/// <summary>The parcels that the owner of the online shop can unpack once a week, and what that brings the owner and the shop.</summary>
public sealed class BlockGameRules(DataManager life)
{
    /// <summary>Up to this number of fans, the hundreds that a game brings are worth a reminder.</summary>
    const int FansOfSmallShop = 25_000;

    PlayerData Player => life.PlayerData;

    /// <summary>Why there is nothing to unpack, or null.</summary>
    public Refusal? RefusalOfGame() => Player.weeks < Player.businessCompanyBase.nextParcelWeek ? Refusal.Of(Txt.NoParcels) : null;

    /// <summary>Whether to remind the owner of the parcels.</summary>
    public bool IsReminderDue => RefusalOfGame() == null && Player.businessCompanyBase.fans <= FansOfSmallShop;

    public BlockGameManager InitGame() => new(life.Random);

    /// <summary>Pays for a game and ends the week's unpacking. A game in which nothing was touched can be played later.</summary>
    /// <returns>The coins that were paid.</returns>
    public int exitGame(BlockGameManager game)
    {
        if (!game.HasBegun || RefusalOfGame() != null) return 0;
        Player.businessCompanyBase.nextParcelWeek = Player.weeks + 1;
        var pay = PayFor(game);
        life.Earn(pay, Booking.GameWinnings);
        life.OnlineShop.RefreshFans(FansFor(game));
        return pay;
    }

    /// <summary>The fans that the shop gains, as the customers get their parcels sooner.</summary>
    public static int FansFor(BlockGameManager game) => game.Points;

    public static int PayFor(BlockGameManager game) => game.Points + game.Reward;

    static class Txt
    {
        public const int NoParcels = 779001;
    }
}
