namespace LanternStreet.Game.Finance.Bank;

/// <summary>The savings: the jar, and one amount that can go into it or come out.</summary>
sealed class Savings : Column
{
    const int PutIn = 11162;
    const int TakeOut = 11163;
    const int Interest = 11395;
    const int Saved = 15098;
    const int Paid = 15100;
    const int MostAtOnce = 10_000_000;
    const int Hundred = 100;
    const float JarWidth = 420;
    const float JarHeight = 640;
    const float TagWidth = 310;
    const float TagBelow = 96;
    const float ButtonHeight = 64;

    readonly GameStage game;
    readonly Jar jar = new(JarWidth, JarHeight);
    readonly Label balance = new("", TextStyle.Figure, Theme.Price), interest = new("", TextStyle.Note.Strong, Theme.Good);
    readonly AmountField amount = new(0, 0, MostAtOnce, Hundred);
    readonly Button putIn, takeOut;

    /// <summary>Called with what there is to say when money has gone in or out.</summary>
    public required Action<int> Done { get; init; }

    public Savings(GameStage game) : base(Gap.Block)
    {
        this.game = game;
        putIn = new Button(game.Text(PutIn)) { Name = "bank.save", MinHeight = ButtonHeight, Pressed = SaveConfirm };
        takeOut = new Button(game.Text(TakeOut)) { Name = "bank.take", MinHeight = ButtonHeight, Pressed = OutConfirm };
        amount.Changed = _ => ShowAmounts();
        Add(new ZStack { jar.AlignSelf(Alignment.Center), Tag().AlignSelf(Alignment.Center) });
        Add(new Space());
        Add(amount);
        Add(new Grid(2, Gap.Inner) { putIn, takeOut });
        Refresh();
        amount.Value = Most / 2 / Hundred * Hundred;
        ShowAmounts();
    }

    int Most => (int)Math.Min(Math.Max(game.PlayerData.money, game.PlayerData.bankAccount), MostAtOnce);

    int CanPutIn => Possible(game.PlayerData.money);

    int CanTakeOut => Possible(game.PlayerData.bankAccount);

    // Whoever asks for more than there is gets what there is.
    int Possible(long most) => game.DataManager.Bank.IsOpen ? (int)Math.Min(amount.Value, most) : 0;

    /// <summary>A paper label on the glass.</summary>
    Column Tag() => new Column
    {
        new Column(Gap.Tiny) { balance.Centered(), interest.Centered() }
            .WithSurface((canvas, on) =>
            {
                canvas.Shadow(0, 0, on.Width, on.Height, Corner.Chip, 8, .3f, 4);
                canvas.GradientBox(0, 0, on.Width, on.Height, Colors.Rgb(0xfffaf0), Colors.Rgb(0xf8ecd2), Corner.Chip);
                canvas.Frame(7, 7, on.Width - 14, on.Height - 14, Theme.Gold.Fade(.6f), 6, 2);
            }, Gap.Block).FixedWidth(TagWidth),
    }.Padding(new Padding(0, JarHeight / 2 - TagBelow / 2, 0, 0));

    /// <summary>Shows the savings as they are now.</summary>
    public void Refresh()
    {
        var saved = game.PlayerData.bankAccount;
        jar.Show(saved);
        balance.Text = $"{saved:#,0}";
        var today = game.DataManager.Bank.DailyInterest;
        interest.Text = $"{game.Text(Interest)} {DataManager.interest:0.#%}{(today > 0 ? $" = +{today:#,0}" : "")}";
        amount.SetRange(0, Most);
        ShowAmounts();
    }

    void ShowAmounts()
    {
        Offer(putIn, ButtonKind.Main, CanPutIn);
        Offer(takeOut, ButtonKind.Secondary, CanTakeOut);

        static void Offer(Button button, ButtonKind kind, int sum)
        {
            button.Kind = sum > 0 ? kind : ButtonKind.Locked;
            button.Price = sum > 0 ? $"{sum:#,0}" : null;
        }
    }

    void SaveConfirm()
    {
        if (!game.DataManager.Bank.SaveConfirm(CanPutIn)) return;
        putIn.SendSprites(jar, ParticleShapes.Coin, Theme.Gold, count: 7, size: 46);
        Done(Saved);
    }

    void OutConfirm()
    {
        if (game.DataManager.Bank.OutConfirm(CanTakeOut)) Done(Paid);
    }
}
