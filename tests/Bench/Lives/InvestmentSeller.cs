namespace LanternStreet.Tests.Bench.Lives;

/// <summary>How a simulated player plays the sale roulette.</summary>
static class InvestmentSeller
{
    /// <summary>The speed of the lights: <c>InvestSellPanel.LampSpeed</c>.</summary>
    const float LampSpeed = 3.5f;

    /// <summary>The best cell of the yellow ring: a triple offer between two cells without a buyer.</summary>
    const int AimedCell = 8;

    /// <summary>Sells on a newspaper tip. An offer at cost is turned down while a spin is left.</summary>
    /// <param name="wantsToPay">Whether the player spends this many diamonds to cancel a loss.</param>
    /// <param name="watchesClip">Watches the clip that triples a sale. Returns false if there is none.</param>
    public static void Sell(
        DataManager life, int investId, LampAim aim, Func<int, bool> wantsToPay, Func<bool>? watchesClip = null)
    {
        var invest = life.PlayerData.myInvests.Find(mine => mine.id == investId)!;
        if (life.Investments.StartSale(invest, hasTip: true) is not { } sale) return;
        if (sale.IsTripleOfferFree || watchesClip?.Invoke() == true)
        {
            sale.OfferTriple();
            sale.Accept();
        }
        while (Spin(sale, aim, life.Random) is { } outcome)
        {
            var diamonds = InvestmentSale.DiamondsAgainst(outcome);
            if (outcome == SaleOutcome.OfferAtCost && sale.SpinsLeft > 0) sale.Decline();
            else if (diamonds == 0 || !wantsToPay(diamonds) || !sale.PayDiamonds()) sale.Accept();
        }
        sale.Leave();
    }

    static SaleOutcome? Spin(InvestmentSale sale, LampAim aim, Random random) => sale.Spin(
        aim.Stop(AimedCell, sale.Roulette.YellowCells.Count, LampSpeed, random), random.Next(SaleRoulette.BlueCellCount));
}
