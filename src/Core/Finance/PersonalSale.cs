namespace LanternStreet.Core.Finance;

/// <summary>The sale of one of the player's own investments. It pays into the cash, and the player learns from it.</summary>
public sealed class PersonalSale(DataManager life, MyInvest invest, SaleAttempt attempt) : InvestmentSale(life, attempt)
{
    const int CreditForSale = 5;
    const int PressureOfSale = -10;
    const int AttributeGainPerMultiple = 2;

    /// <summary>The day on which the guide leads to the first sale.</summary>
    const int GuidedSaleDate = 1999_01_11;

    public PersonalSale(DataManager life, MyInvest invest)
        : this(life, invest, new SaleAttempt { investId = invest.id, spinsLeft = SpinsPerSale })
    {
    }

    public override SaleRoulette Roulette => SaleRoulette.Personal;
    public override string Name => Life.GetInvestName(invest.id);
    public override long Cost => Life.Investments.CostOf(invest);
    public override int PressureOfLeaving => 10;
    public override bool IsTripleOfferFree => Life.gameDate == GuidedSaleDate;

    /// <summary>Whether this is the investment of the first lesson, for which tomorrow's newspaper names the buyer of the guided sale.</summary>
    public bool IsTripleOfferFreeTomorrow => Life.gameDate == GuidedSaleDate - 1 && invest.id == InvestId.NoodleCart;

    public override bool IsFailureFinal => Row.sellType != InvestSellType.Newspaper;

    /// <summary>As <see cref="InvestmentSale.AverageGain"/>, for a later day, on which the player may have the cash for all damages.</summary>
    public double LaterAverageGain => AverageGainWith(LargeLossAmount);

    /// <summary>The investment's row in the table Invest.</summary>
    public Invest Row => Life.Investments.RowOf(invest);

    protected override bool IsHeld => Life.PlayerData.myInvests.Contains(invest);

    public override StatChange EffectOf(SaleOutcome offer)
    {
        var gain = (int)offer * AttributeGainPerMultiple;
        return new StatChange(Pressure: PressureOfSale, Attributes: new Attributes { Foresight = gain, Iq = gain });
    }

    protected override void OnSpin()
    {
        Life.PlayerData.isSellInvest = true;
        Life.PlayerData.newsInvestSell = true;
        Life.Investments.EndGuideAtRoulette();
    }

    protected override void Sell(SaleOutcome offer)
    {
        // A triple offer can be accepted without a spin.
        Life.Investments.EndGuideAtRoulette();
        Life.RemoveInvestById(invest.id);
        Life.setCreditValue(CreditForSale);
        Life.Earn(PriceOf(offer), Booking.InvestmentSale);
        Effect = Life.ChangePlayerPro(EffectOf(offer));
    }

    protected override void Lose() => Life.RemoveInvestById(invest.id);

    protected override void MarkFailed(bool paidCash) => invest.state = InvestState.SaleFailed;

    protected override void GiveUp()
    {
        Life.Investments.EndGuide();
        if (invest.state != InvestState.SaleFailed) invest.state = InvestState.SaleGivenUp;
        Life.ChangePlayerPro(new StatChange(Pressure: PressureOfLeaving));
    }
}
