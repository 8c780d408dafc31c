using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Invest;

/// <summary>
/// The roulette that sells an investment of the player or of the company. The player starts and stops two rings of lanterns,
/// and answers the outcome.
/// </summary>
public sealed partial class InvestSellPanel : HeaderSheet, ISettlesOnQuit
{
    const float PanelWidth = 1640;
    const float RingSize = 860;
    const float SideWidth = 700;
    const float LampSpeed = 3.5f;
    const float OutcomeDelaySeconds = .45f;

    static readonly SKColor FundsColor = Colors.Rgb(0xffc94d);

    readonly GameStage game;
    readonly InvestmentSale sale;
    readonly ClipReward clipReward;
    readonly DoubleLampRing ring;
    readonly SaleTableView table;
    readonly Column ringControls = new(Gap.Inner) { AlignChildren = Alignment.Center };
    readonly Column side = new(Gap.Inner);

    public int QuitNoticeTextId => sale.QuitNoticeTextId;

    /// <summary>Whether <see cref="TakeFreeOffer"/> can sell without the roulette.</summary>
    public bool HasFreeOffer => sale.IsTripleOfferFree;

    /// <summary>Whether a clip that the player can still watch would bring a triple offer.</summary>
    bool HasClip => game.DataManager.SponsorClips.IsLeft(clipReward);

    /// <summary>Whether the player can still get an offer.</summary>
    bool CanGoOn => sale.SpinsLeft > 0 || sale.IsTripleOfferFree || HasClip;

    public InvestSellPanel(GameStage game, InvestmentSale sale)
        : base(null, game.Text(Txt.Title), Subtitle(game, sale), InvestPanel.HeaderColor)
    {
        this.game = game;
        this.sale = sale;
        clipReward = sale is CompanySale ? ClipReward.CompanyInvestmentSale : ClipReward.InvestmentSale;
        FixedWidth = PanelWidth;
        // Not cached, because the lanterns and the people are animated.
        BitmapCacheMargin = null;
        CloseButton!.Pressed = AskToLeave;
        CloseButton.Name = "sale.leave";
        ShowPurse(sale is CompanySale ? FundsPill() : new WalletView(game));

        var faces = sale.Roulette.YellowCells.Select(SaleOutcomeStyle.FaceOf);
        ring = new DoubleLampRing(RingSize, [.. faces], SaleRoulette.BlueCellCount, sale.Roulette.TriplePairs);
        // From cell 0, some of the pairs that win could never be reached.
        ring.PlaceInnerLight(game.DataManager.Random.Next(SaleRoulette.BlueCellCount));
        ring.Center.Add(ringControls);
        var paper = game.DataManager.Newspaper;
        var buyer = sale is PersonalSale && paper.IsAtBuyer ? paper.Buyer : null;
        table = new SaleTableView(game, SideWidth, (sale as PersonalSale)?.Row.picture, buyer);
        Add(new Row(Gap.Wide)
        {
            ring,
            new Column(Gap.Inner) { new FittedBox(table), side.Grow() }.FixedWidth(SideWidth).AlignSelf(Alignment.Stretch),
        });
        ShowChoices();
    }

    /// <summary>Sells at the free triple offer, and shows only that.</summary>
    public void TakeFreeOffer()
    {
        ring.Visible = false;
        FixedWidth = SideWidth + 2 * Gap.Edge;
        ShowSubtitle("");
        sale.OfferTriple();
        sellLogic(SaleOutcome.TripleOffer);
    }

    public void SettleOnQuit()
    {
        sale.Leave();
        Close();
    }

    StatPill FundsPill()
    {
        var pill = new StatPill("bank", FundsColor)
        {
            Format = amount => WalletView.FormatMoney(game, amount),
            TooltipText = game.Text(SharedTxt.Funds),
        };
        pill.Show(game.DataManager.CompanyAccount.Funds);
        return pill;
    }

    static string Subtitle(GameStage game, InvestmentSale sale) =>
        string.Format(game.Text(Txt.NameAndCost), sale.Name, $"{sale.Cost:#,0}");

    /// <summary>Shows the odds and what the player can do between two outcomes. Closes the panel if the sale is over.</summary>
    void ShowChoices()
    {
        if (sale.IsOver)
        {
            Close();
            return;
        }
        Closable = true;
        ShowRingButton(sale.CanSpin ? StartButton() : null);
        ringControls.Add(new Row(Gap.Tight) { LeaveButton(), CostOfLeaving() });
        // Away from the answers to an outcome, which are at the bottom, and from the lists that lead to this panel.
        var otherButton = HasFreeOffer ? FreeOfferButton() : ClipOfferButton();
        var isLastFailure = sale is { HasFailed: true, IsFailureFinal: true };
        ShowSide(otherButton.AlignSelf(Alignment.End), isLastFailure ? null : new SaleOddsView(game, sale).Grow(), Hint());
    }

    /// <summary>
    /// Not the main button if something else is better: the last spin can lose the investment, and no spin brings more than a free triple
    /// offer.
    /// </summary>
    Button StartButton() => new(game.Text(SharedTxt.Start))
    {
        Name = "sale.start",
        Kind = sale.NeedsOffer || HasFreeOffer ? ButtonKind.Secondary : ButtonKind.Main,
        IsCostly = true,
        Large = true,
        Pressed = OnClickStartFun,
    };

    Button LeaveButton() => new(game.Text(Txt.Leave), small: sale.CanSpin)
    {
        Name = "sale.end",
        Kind = (sale.CanSpin && !sale.NeedsOffer) || HasFreeOffer ? ButtonKind.Secondary : ButtonKind.Main,
        IsCostly = true,
        Pressed = AskToLeave,
    };

    Button FreeOfferButton() => new(game.Text(SharedTxt.Sell), small: true)
    {
        Name = "sale.free",
        Kind = ButtonKind.Good,
        Price = $"+{sale.PriceOf(SaleOutcome.TripleOffer):#,0}",
        IsDefaultFocus = true,
        IsCostly = true,
        Pressed = TakeFreeOffer,
    };

    Button ClipOfferButton()
    {
        var reward = string.Format(game.Text(Txt.SellFor), $"{sale.PriceOf(SaleOutcome.TripleOffer):#,0}");
        return ClipButton.Create(game, reward, ShowVideo, clipReward);
    }

    void ShowRingButton(Button? button)
    {
        ringControls.Clear();
        var spinsLeft = sale.SpinsLeft - (ring.IsRunning ? 1 : 0);
        ringControls.Add(new Label(string.Format(game.Text(Txt.SpinsLeft), spinsLeft), TextStyle.Lead, SKColors.White));
        ringControls.Add(button);
    }

    void ShowSide(params IEnumerable<Element?> elements)
    {
        side.Clear();
        side.WithChildren(elements.OfType<Element>());
    }

    Row Hint()
    {
        var isLastChance = sale.NeedsOffer;
        var text = sale switch
        {
            { SpinsLeft: 0 } => Txt.NoSpinsLeft,
            _ when isLastChance => Txt.LastChance,
            CompanySale => Txt.HowCompanySalesWork,
            _ => Txt.HowItWorks,
        };
        return new Row(Gap.Inner)
        {
            new Icon(isLastChance ? "warn" : "info", 30, Theme.Price),
            new Label(game.Text(text), TextStyle.Note).Grow(),
        }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));
    }

    void OnClickStartFun()
    {
        if (!sale.CanSpin || ring.IsRunning) return;
        Closable = false;
        var stopButton = new Button(game.Text(Txt.Stop)) { Name = "sale.stop", Large = true, ActsOnPress = true, Pressed = stopDraw };
        stopButton.Kind = ButtonKind.Locked;
        stopButton.Icon = "hourglass";
        // From a fixed cell, the same rhythm would always find the same buyer.
        ring.Start(LampSpeed, AllowStop, afterCell: game.DataManager.Random.Next(sale.Roulette.YellowCells.Count));
        ShowRingButton(stopButton);
        ShowSide(new SaleOddsView(game, sale).Grow(), Hint());
        table.ShowSpin();

        void AllowStop()
        {
            stopButton.Kind = ButtonKind.Main;
            stopButton.Icon = "hand";
            stopButton.Pulse();
            game.MoveFocus(game.Focus == null ? null : stopButton);
        }
    }

    void stopDraw()
    {
        if (ring.CanStop) StopAt(ring.LitCells.Outer, ring.LitCells.Inner);
    }

    /// <summary>Stops the lights on two cells, and shows what they bring.</summary>
    internal void StopAt(int yellow, int blue)
    {
        if (sale.Spin(yellow, blue) is not { } outcome) return;
        ring.StopAt(yellow, blue);
        ShowRingButton(null);
        After(OutcomeDelaySeconds, () => ShowOutcome(outcome));
    }

    void ShowVideo() => game.ZumoVideo.LoadRewardAd(clipReward, OfferTriple);

    void OfferTriple()
    {
        sale.OfferTriple();
        if (sale.Pending is not { } offer) return;
        ring.Reset();
        game.Sound.Play(Sfx.Wow);
        ShowOutcome(offer);
    }

    /// <summary>Leaves the sale. Asks first while the player can still get an offer.</summary>
    void AskToLeave()
    {
        if (sale.IsOver)
        {
            Close();
            return;
        }
        if (!CanGoOn)
        {
            SettleOnQuit();
            return;
        }
        var leaveButton = new Button(game.Text(Txt.Leave)) { Name = "sale.leave.confirm", Pressed = SettleOnQuit };
        var text = game.Text(sale is { HasFailed: true, IsFailureFinal: true } ? Txt.NeverAgain : Txt.NotAgainToday);
        new ConfirmDialog("exit", Theme.Main, game.Text(Txt.LeaveUnsold), text, CostOfLeaving(), GoOnButton(), leaveButton)
        {
            // Without a spin, the other button starts a clip or takes the free offer.
            RequiresAnswer = sale.SpinsLeft == 0,
        }.Open(game);
    }

    /// <summary>The button that does what is left to do instead of leaving.</summary>
    Button GoOnButton() => sale switch
    {
        { SpinsLeft: > 0 } => new Button(game.Text(Txt.KeepSelling)) { Kind = ButtonKind.Secondary },
        { IsTripleOfferFree: true } => FreeOfferButton(),
        _ => ClipOfferButton(),
    };

    Flow? CostOfLeaving() => sale.PressureOfLeaving == 0
        ? null
        : EffectChips(EffectCaption.ForVitals(game, energy: 0, health: 0, sale.PressureOfLeaving));

    static Flow EffectChips(IEnumerable<EffectCaption> effects) =>
        new Flow(Gap.Tight).WithChildren(effects.Select(effect => effect.ToChip())).AlignSelf(Alignment.Center);

    static class Txt
    {
        public const int PayDiamondsInstead = 11060;
        public const int SoldFor = 11375;
        public static readonly int[] SoldStories = [754840, 754841, 754842, 754843, 754844, 754845, 754846, 754847];
        public const int HowItWorks = 11488;
        public const int KeepInvestment = 14087;
        public const int Stop = 14182;
        public const int SpinsLeft = 15194;
        public const int Title = 15195;
        public const int NameAndCost = 750507;
        public const int SellFor = 750508;
        public const int LastChance = 750510;
        public const int NoSpinsLeft = 750511;
        public const int Leave = 750512;
        public const int LeaveUnsold = 750513;
        public const int NotAgainToday = 750514;
        public const int NeverAgain = 750515;
        public const int Decline = 750516;
        public const int PayDamages = 750517;
        public const int GiveUp = 750518;
        public const int GiveUpQuestion = 750519;
        public const int KeepUnsold = 750523;
        public const int KeepSelling = 752136;
        public const int HowCompanySalesWork = 754510;
    }
}
