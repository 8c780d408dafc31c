using LanternStreet.Core.Data;
using LanternStreet.Core.Rules;

namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>Whatever is paid for and does good: a film, a training, a coffee, a bowl of soup, a cure.</summary>
static class Venues
{
    public static bool CanServe(DataManager life, Services row) =>
        life.PlayerData.money >= row.servicePrice + 2 && life.PlayerData.energy > Math.Abs(row.energy) + 1
        && Street.IsOpen(life, row.serviceType, row.costTime);

    public static bool Eat(DataManager life, int good)
    {
        if (life.GameData.AllGoods.Find(good) is not { } row || life.GetGoodsAmountById(good) < 1) return false;
        if (life.PlayerData.money < row.shopPrice) return false;
        life.ChangeGoodsAmountById(good, -1);
        life.ChangePlayerPro(-row.shopPrice, row.healthy, row.press, energy: row.energy);
        return true;
    }

    /// <summary>The cheap queue and the cheap cure.</summary>
    public static bool BeCured(DataManager life)
    {
        var (fee, _) = DataManager.RegistrationOf(DataManager.Queue);
        if (life.Illness is not { } sick || life.PlayerData.money < fee + sick.costMoney[0]) return false;
        return life.Register(DataManager.Queue) && life.Treat(0);
    }
}
