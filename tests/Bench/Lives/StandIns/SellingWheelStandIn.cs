namespace LanternStreet.Tests.Bench.Lives.StandIns;

/// <summary>Stands in for the wheel that decides what a buyer pays. Delete it when the game has that rule.</summary>
static class SellingWheelStandIn
{
    // Results of a spin. A result above 0 is a sale for that multiple of the cost.
    const int NoSale = 0;
    const int SmallLoss = -1;
    const int LargeLoss = -2;
    const int Ruin = -3;

    // The date of the tutorial's sale, which always succeeds.
    const int FirstSale = 1999_01_11;

    /// <summary>Spins up to twice. A loss is cancelled if the player pays the diamonds that it asks for.</summary>
    public static void Turn(DataManager life, MyInvest invest, Func<int, bool> pays)
    {
        life.PlayerData.isSellInvest = life.PlayerData.newsInvestSell = true;
        if (life.gameDate == FirstSale)
        {
            Sell(life, invest, 3);
            return;
        }
        foreach (var isLast in (bool[])[false, true])
        {
            switch (Spin(life.Random))
            {
                case var times and > 0 when times > 1 || isLast:
                    Sell(life, invest, times);
                    return;
                case Ruin when !pays(5):
                    life.RemoveInvestById(invest.id);
                    return;
                case SmallLoss when !pays(2):
                    life.ChangePlayerPro(-3000);
                    break;
                case LargeLoss when !pays(2):
                    life.ChangePlayerPro(-8000);
                    break;
            }
        }
        invest.state = 1;
        life.ChangePlayerPro(0, 0, press: 10);
    }

    static int Spin(Random random)
    {
        var yellow = random.Next(20);
        var luckyBlue = random.Next(16) == 0;
        return yellow switch
        {
            0 => SmallLoss,
            10 => LargeLoss,
            6 or 16 => Ruin,
            3 or 9 or 13 or 19 => NoSale,
            8 => 3,
            _ when luckyBlue => 3,
            4 or 12 or 18 => 2,
            2 or 14 => 1,
            _ => NoSale,
        };
    }

    static void Sell(DataManager life, MyInvest invest, int times)
    {
        var sum = times * invest.cost;
        life.setCreditValue(5);
        life.ChangePlayerPro(sum, 0, press: -10, foresight: times * 2, iq: times * 2);
        life.Book(sum, Booking.InvestmentSale);
        life.RemoveInvestById(invest.id);
    }
}
