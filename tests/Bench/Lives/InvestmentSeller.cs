namespace LanternStreet.Tests.Bench.Lives;

/// <summary>How a simulated player answers the sale roulette.</summary>
static class InvestmentSeller
{
    /// <summary>Sells on a newspaper tip. An offer at cost is turned down while a spin is left.</summary>
    /// <param name="wantsToPay">Whether the player spends this many diamonds to cancel a loss.</param>
    /// <param name="watchesClip">Watches the clip that triples a sale. Returns false if there is none.</param>
    public static void Sell(DataManager life, int investId, Func<int, bool> wantsToPay, Func<bool>? watchesClip = null)
    {
        var invest = life.PlayerData.myInvests.Find(mine => mine.id == investId)!;
        if (life.Investments.StartSale(invest, hasTip: true) is not { } sale) return;
        if (sale.IsTripleOfferFree || watchesClip?.Invoke() == true)
        {
            sale.OfferTriple();
            sale.Accept();
        }
        while (sale.Spin() is { Outcome: var outcome })
        {
            var diamonds = InvestmentSale.DiamondsAgainst(outcome);
            if (outcome == SaleOutcome.OfferAtCost && sale.SpinsLeft > 0) sale.Decline();
            else if (diamonds == 0 || !wantsToPay(diamonds) || !sale.PayDiamonds()) sale.Accept();
        }
        sale.Leave();
    }
}
