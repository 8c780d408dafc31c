using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Bank;

/// <summary>The bank's page for savings: a jar with the balance, and an amount to deposit or withdraw.</summary>
sealed class SavingsPage : Column
{
    const int MaxAmountAtOnce = 10_000_000;
    const int AmountStep = 100;
    const float JarWidth = 440;
    const float JarHeight = 590;
    const float TagWidth = 370;
    const float TagHeight = 150;

    readonly GameStage game;
    readonly CoinJarView jar = new(JarWidth, JarHeight);
    readonly Label balanceLabel = new("", TextStyle.Figure, Theme.Price);
    readonly Label interestLabel = new("", TextStyle.Note.Strong, Theme.Good.Darken(.1f));
    readonly AmountField amountField = new(0, 0, MaxAmountAtOnce, AmountStep);
    readonly Button depositButton;
    readonly Button withdrawButton;
    readonly Row costs = new(Gap.Tight);

    public SavingsPage(GameStage game) : base(Gap.Block)
    {
        this.game = game;
        depositButton = new(game.Text(Txt.Deposit)) { Name = "bank.save", Pressed = SaveConfirm };
        withdrawButton = new(game.Text(Txt.Withdraw)) { Name = "bank.take", Pressed = OutConfirm };
        amountField.Changed = _ => RefreshButtons();
        Add(new ZStack { jar.AlignSelf(Alignment.Center), BalanceTag().AlignSelf(Alignment.Center) });
        Add(new Space());
        Add(amountField);
        Add(new Column(Gap.Tight) { depositButton, withdrawButton });
        Add(costs.AlignSelf(Alignment.Center));
        Refresh();

        // The page first proposes half of the maximum.
        amountField.Value = MaxAmount / 2 / AmountStep * AmountStep;
        RefreshButtons();
    }

    /// <summary>Called after a deposit or a withdrawal, with the id of the text that the banker says.</summary>
    public required Action<int> Transacted { get; init; }

    BankRules Bank => game.DataManager.Bank;

    PlayerData Player => game.PlayerData;

    int MaxAmount => (int)Math.Min(Math.Max(Player.money, Player.bankAccount), MaxAmountAtOnce);

    int AmountToDeposit => AmountUpTo(Player.money);

    int AmountToWithdraw => AmountUpTo(Player.bankAccount);

    /// <summary>Updates the page from the current state.</summary>
    public void Refresh()
    {
        jar.Show(Player.bankAccount);
        balanceLabel.Text = $"{Player.bankAccount:#,0}";
        var rate = $"{DataManager.interest:0.#%}";
        interestLabel.Text = string.Format(game.Text(Txt.DailyInterest), rate, $"{Bank.DailyInterest:#,0}");
        amountField.SetRange(0, MaxAmount);
        costs.Clear();
        costs.WithChildren(DurationText.FreeTimeChips(game, BankRules.HoursAtCounter));
        RefreshButtons();
    }

    /// <summary>The entered amount, limited to what is available.</summary>
    int AmountUpTo(long available) => (int)Math.Min(amountField.Value, available);

    /// <summary>The paper label in the middle of the jar.</summary>
    Column BalanceTag()
    {
        var caption = new Label(game.Text(Txt.Savings), TextStyle.Body.Strong);
        var tag = new Column { caption.Centered(), balanceLabel.Centered().ShrinkToFit(), interestLabel.Centered() }
            .WithSurface(DrawTag, Gap.Block)
            .FixedWidth(TagWidth);
        return new Column { tag }.Padding(new Padding(0, JarHeight / 2 - TagHeight / 2, 0, 0));
    }

    static void DrawTag(SKCanvas canvas, Element tag)
    {
        canvas.Shadow(0, 0, tag.Width, tag.Height, Corner.Chip, 8, .3f, 4);
        canvas.GradientBox(0, 0, tag.Width, tag.Height, Colors.Rgb(0xfffaf0), Colors.Rgb(0xf8ecd2), Corner.Chip);
        canvas.Frame(7, 7, tag.Width - 14, tag.Height - 14, Theme.Gold.Fade(.6f), 6, 2);
    }

    void RefreshButtons()
    {
        ShowAmount(depositButton, ButtonKind.Main, AmountToDeposit);
        ShowAmount(withdrawButton, ButtonKind.Secondary, AmountToWithdraw);

        static void ShowAmount(Button button, ButtonKind kind, int amount)
        {
            button.Kind = amount > 0 ? kind : ButtonKind.Locked;
            button.Price = amount > 0 ? $"{amount:#,0}" : null;
        }
    }

    void SaveConfirm()
    {
        if (!Bank.SaveConfirm(AmountToDeposit)) return;
        depositButton.SendSprites(jar, ParticleShapes.Coin, Theme.Gold, count: 7, size: 46);
        Transacted(Txt.Deposited);
    }

    void OutConfirm()
    {
        if (Bank.OutConfirm(AmountToWithdraw)) Transacted(Txt.Withdrawn);
    }

    static class Txt
    {
        public const int Deposit = 11162;
        public const int Withdraw = 11163;
        public const int DailyInterest = 11395;
        public const int Savings = 14064;
        public const int Deposited = 15098;
        public const int Withdrawn = 15100;
    }
}
