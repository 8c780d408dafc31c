namespace LanternStreet.Core.Finance;

/// <summary>
/// One attempt to sell an investment: up to two spins of the roulette. Each outcome is pending until the player answers it. A
/// call that does not fit the state does nothing, so nothing is paid twice.
/// </summary>
public abstract class InvestmentSale(DataManager life, SaleAttempt attempt)
{
    internal const int SpinsPerSale = 2;

    const int SmallLossAmount = 3_000;

    /// <summary>The cash that a spin takes at worst. An investment can also be lost.</summary>
    protected const int LargeLossAmount = 8_000;

    const int DiamondsAgainstLoss = 2;
    const int DiamondsAgainstRuin = 5;

    public abstract SaleRoulette Roulette { get; }

    /// <summary>The investment's name in the player's language.</summary>
    public abstract string Name { get; }

    /// <summary>The amount that was invested.</summary>
    public abstract long Cost { get; }

    /// <summary>The pressure that <see cref="Leave"/> adds.</summary>
    public virtual int PressureOfLeaving => 0;

    /// <summary>Whether the triple offer is free today. Otherwise it takes a sponsor's clip.</summary>
    public virtual bool IsTripleOfferFree => false;

    /// <summary>Whether the investment can never be sold again if the last spin finds no buyer or brings a loss.</summary>
    public virtual bool IsFailureFinal => false;

    public int SpinsLeft => attempt.spinsLeft;

    /// <summary>The outcome that waits for the player's answer, or null.</summary>
    public SaleOutcome? Pending
    {
        get => attempt.outcome;
        private set => attempt.outcome = value;
    }

    /// <summary>Whether the investment was sold or lost, or the attempt has ended.</summary>
    public bool IsOver
    {
        get;
        protected set
        {
            field = value;
            if (value) life.PlayerData.saleAttempt = null;
        }
    }

    /// <summary>Whether the last spin has found no buyer or has brought a loss.</summary>
    public bool HasFailed { get; private set; }

    /// <summary>The text that tells the player, after loading, how <see cref="Leave"/> has ended the sale. 0 if it is over.</summary>
    public int QuitNoticeTextId => this switch
    {
        { IsOver: true } => 0,
        { Pending: { } outcome } when IsOffer(outcome) => Txt.SoldOnQuit,
        { Pending: SaleOutcome.Ruin } when life.PlayerData.Diamonds < DiamondsAgainstRuin => Txt.LostOnQuit,
        { Pending: { } harm } when GainOf(harm) != 0 => Txt.PaidOnQuit,
        _ => Txt.UnsoldOnQuit,
    };

    public bool CanSpin => IsIdle && SpinsLeft > 0;

    protected DataManager Life => life;

    /// <summary>Whether the investment is still owned.</summary>
    protected abstract bool IsHeld { get; }

    bool IsIdle => !IsOver && Pending == null;

    public static bool IsOffer(SaleOutcome outcome) => outcome is >= SaleOutcome.OfferAtCost and <= SaleOutcome.TripleOffer;

    /// <summary>The diamonds that cancel an outcome, or 0 if it does no harm.</summary>
    public static int DiamondsAgainst(SaleOutcome outcome) => outcome switch
    {
        SaleOutcome.SmallLoss or SaleOutcome.LargeLoss => DiamondsAgainstLoss,
        SaleOutcome.Ruin => DiamondsAgainstRuin,
        _ => 0,
    };

    public long PriceOf(SaleOutcome offer) => Cost * (int)offer;

    /// <summary>The cash that an outcome takes from the player, who never pays more than is at hand.</summary>
    public int LossOf(SaleOutcome outcome) => LossOf(outcome, life.PlayerData.money);

    /// <summary>The cash that an outcome takes from a player who has enough of it.</summary>
    public static int FullLossOf(SaleOutcome outcome) => LossOf(outcome, LargeLossAmount);

    static int LossOf(SaleOutcome outcome, long cash) => (int)Math.Min(cash, outcome switch
    {
        SaleOutcome.SmallLoss => SmallLossAmount,
        SaleOutcome.LargeLoss => LargeLossAmount,
        _ => 0,
    });

    /// <summary>What an outcome brings or, if negative, costs, compared with keeping the investment.</summary>
    public long GainOf(SaleOutcome outcome) => GainOf(outcome, life.PlayerData.money);

    long GainOf(SaleOutcome outcome, long cash) => outcome switch
    {
        _ when IsOffer(outcome) => PriceOf(outcome) - Cost,
        SaleOutcome.Ruin => -Cost,
        _ => -LossOf(outcome, cash),
    };

    /// <summary>Whether the investment is lost if the next spin brings no offer.</summary>
    public bool NeedsOffer => IsFailureFinal && SpinsLeft == 1;

    /// <summary>As <see cref="GainOf(SaleOutcome)"/>, for the next spin. The last one can also lose the investment.</summary>
    public long ForecastOf(SaleOutcome outcome) => ForecastOf(outcome, life.PlayerData.money);

    long ForecastOf(SaleOutcome outcome, long cash) =>
        NeedsOffer && !IsOffer(outcome) ? -LossOf(outcome, cash) - Cost : GainOf(outcome, cash);

    /// <summary>
    /// The average of <see cref="ForecastOf(SaleOutcome)"/> for a player who stops the lights without aiming, accepts the outcome and pays
    /// no diamonds.
    /// </summary>
    public double AverageGain => AverageGainWith(life.PlayerData.money);

    protected double AverageGainWith(long cash) =>
        Enum.GetValues<SaleOutcome>().Sum(outcome => Roulette.ChanceOf(outcome) * ForecastOf(outcome, cash));

    /// <summary>
    /// How the investment ends if the player goes on until it is sold or lost, on other days too. Whoever leaves before a failure is final
    /// can do that.
    /// </summary>
    public IReadOnlyList<SaleEnding> Endings => Roulette.EndingsOf(isLastSpin: NeedsOffer);

    /// <summary>What accepting an offer changes for the player, besides money, before the limits of the values apply.</summary>
    public virtual StatChange EffectOf(SaleOutcome offer) => new();

    /// <summary>What the sale has really changed for the player, besides money.</summary>
    public StatChange Effect { get; protected set; }

    /// <summary>
    /// Uses a spin and makes the outcome of the two cells pending on which the lights were stopped. Saves the life with it. Returns null
    /// if no spin is possible.
    /// </summary>
    public SaleOutcome? Spin(int yellow, int blue)
    {
        if (!CanSpin) return null;
        attempt.spinsLeft--;
        OnSpin();
        Pending = Roulette.OutcomeAt(yellow, blue);
        life.PlayerData.saleAttempt = attempt;
        life.AutoSave();
        return Pending;
    }

    /// <summary>
    /// Makes a triple offer pending without a spin. This is the reward of a sponsor's clip. A free one takes the place of the season's clip.
    /// </summary>
    public void OfferTriple()
    {
        if (!IsIdle) return;
        Pending = SaleOutcome.TripleOffer;
        if (IsTripleOfferFree) life.SponsorClips.NoteDayOf(ClipReward.InvestmentSale.Name);
    }

    /// <summary>Lets the pending outcome happen: sells, pays the loss, or gives the investment up.</summary>
    public void Accept()
    {
        if (Pending is not { } outcome) return;
        Pending = null;
        if (IsOffer(outcome) || outcome == SaleOutcome.Ruin)
        {
            IsOver = true;
            if (!IsHeld) return;
            if (outcome == SaleOutcome.Ruin) Lose();
            else Sell(outcome);
        }
        else if (outcome == SaleOutcome.NoBuyer)
        {
            FailIfLastSpin(paidCash: false);
        }
        else
        {
            life.Pay(LossOf(outcome), Booking.Mishap);
            FailIfLastSpin(paidCash: true);
        }
    }

    /// <summary>Turns a pending offer down.</summary>
    public void Decline()
    {
        if (Pending is { } outcome && IsOffer(outcome)) Pending = null;
    }

    /// <summary>Cancels a pending loss or ruin. Returns false if there is nothing to lose, or too few diamonds.</summary>
    public bool PayDiamonds()
    {
        if (Pending is not { } outcome) return false;
        var diamonds = DiamondsAgainst(outcome);
        if (diamonds == 0 || GainOf(outcome) == 0 || life.PlayerData.Diamonds < diamonds) return false;
        Pending = null;
        life.changeDiamonds(-diamonds);
        if (outcome != SaleOutcome.Ruin) FailIfLastSpin(paidCash: false);
        return true;
    }

    /// <summary>
    /// Ends the attempt without a sale. An outcome is pending here only when the game quits. It gets the answer that costs the
    /// player least: an offer is accepted, and harm is cancelled with diamonds if there are enough.
    /// </summary>
    public void Leave()
    {
        if (!PayDiamonds()) Accept();
        if (IsOver) return;
        IsOver = true;
        GiveUp();
    }

    protected virtual void OnSpin() { }

    protected abstract void Sell(SaleOutcome offer);

    protected abstract void Lose();

    /// <summary>Called when the last spin has found no buyer or has brought a loss.</summary>
    protected abstract void MarkFailed(bool paidCash);

    protected abstract void GiveUp();

    void FailIfLastSpin(bool paidCash)
    {
        if (SpinsLeft > 0) return;
        HasFailed = true;
        MarkFailed(paidCash);
    }

    static class Txt
    {
        public const int SoldOnQuit = 757207;
        public const int LostOnQuit = 757208;
        public const int PaidOnQuit = 757209;
        public const int UnsoldOnQuit = 757210;
    }
}
