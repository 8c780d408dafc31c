namespace LanternStreet.Game.Street.Guide;

/// <summary>The evening of the first day: after the shift one is shown the way to the shop, and from the shop to bed.</summary>
static class FirstEvening
{
    const int FirstDate = 1999_01_09;
    const int ShiftDone = 2;
    const int Shop = 6;
    const int Home = 1;
    // PlayerData.mapTip
    const int ToShop = 1;
    const int ToBed = 2;
    const int Supper = 69680;
    const int Bedtime = 69681;

    /// <summary>Why a building is pointed at this evening, or nothing.</summary>
    public static int? ReasonFor(GameStage game, int building) => (game.PlayerData.mapTip, building) switch
    {
        _ when game.DataManager.gameDate != FirstDate => null,
        (ToShop, Shop) => Supper,
        (ToBed, Home) => Bedtime,
        _ => null,
    };

    public static void LeaveWork(GameStage game)
    {
        if (game.DataManager.gameDate == FirstDate && game.PlayerData is { dayWork: ShiftDone, mapTip: 0 })
            Lead(game, ToShop, Shop);
    }

    public static void LeaveShop(GameStage game)
    {
        if (game.PlayerData.mapTip == ToShop) Lead(game, ToBed, Home);
    }

    static void Lead(GameStage game, int step, int building)
    {
        game.PlayerData.mapTip = step;
        game.DataManager.SenceID = building;
        game.DataManager.ShowBuildingUI = true;
    }
}
