namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Shows the player's money and diamonds, and updates itself. A gain flies to it from the pointer as sprites.</summary>
public sealed class WalletView : Row
{
    const long MinAbbreviatedMoney = 100_000_000;
    const long MinShortened = 10_000;
    const int WidestUsualMoney = 888_888;
    const int WidestUsualDiamonds = 888;
    const float FlightSeconds = 1.1f;
    const int MaxSprites = 8;
    const float MarkSize = 32;

    static readonly SKColor MoneyColor = Colors.Rgb(0xffc94d);
    static readonly SKColor DiamondColor = Colors.Rgb(0x9fb0ff);

    readonly GameStage game;
    readonly StatPill money;
    readonly StatPill diamonds;

    /// <summary>Starts negative, so that the first refresh is not shown as a gain.</summary>
    long previousMoney = -1;
    int previousDiamonds;

    /// <summary>Cash that the screen shows before the life has it.</summary>
    public Func<long>? GetAdvance { private get; init; }

    /// <param name="hasCaptions">Whether the amounts have their names above them.</param>
    /// <param name="cashPressed">Called when the cash is pressed. If null, it cannot be pressed.</param>
    /// <param name="diamondsPressed">Called when the diamonds are pressed. If null, they cannot be pressed.</param>
    /// <param name="hasControlsBelow">Shows gains and losses inside the pills, so that they do not cover the controls.</param>
    public WalletView(
        GameStage game, bool hasCaptions = false, Action? cashPressed = null, Action? diamondsPressed = null,
        bool hasControlsBelow = false) : base(Gap.Tight)
    {
        this.game = game;
        CanShrink = false;
        money = new StatPill("coin", MoneyColor, Caption(Txt.Wallet))
        {
            Format = amount => FormatMoney(game, amount),
            ShowsDifferenceInside = hasControlsBelow,
            RoomFor = hasCaptions ? WidestUsualMoney : 0,
        };
        diamonds = new StatPill("gem", DiamondColor, Caption(diamondsPressed == null ? SharedTxt.Diamonds : Txt.WinDiamonds))
        {
            ShowsDifferenceInside = hasControlsBelow,
            RoomFor = hasCaptions ? WidestUsualDiamonds : 0,
        };
        money.TooltipText = game.Text(Txt.Wallet);
        diamonds.TooltipText = game.Text(SharedTxt.WayToDiamonds);
        Add(cashPressed == null ? money : CreateButton(money, "hud.cash", null, MoneyColor, Txt.OpensShop, cashPressed));
        Add(diamondsPressed == null
            ? diamonds
            : CreateButton(diamonds, "hud.diamonds", "pad", DiamondColor, Txt.OpensMatch3, diamondsPressed));
        Add(new StateSubscription(game, Refresh));

        string? Caption(int textId) => hasCaptions ? game.Text(textId) : null;
    }

    /// <summary>Formats an amount with thousands separators, or abbreviates it if it is very large.</summary>
    public static string FormatMoney(GameStage game, long money) =>
        money < MinAbbreviatedMoney ? money.ToString("#,0") : GameFunc.MoneyDispose(money, game.GameData.GameLanguage);

    /// <summary>As <see cref="FormatMoney"/> where there is little space: abbreviated from 10,000 on.</summary>
    public static string FormatShort(GameStage game, long amount) =>
        amount < MinShortened ? amount.ToString("#,0") : GameFunc.NumDispose(amount, game.GameData.GameLanguage);

    /// <summary>
    /// Wraps an amount in a button, which has a frame. Its icon names what it leads to. It is neither a plus nor as bright as one, because
    /// that would look like a shop for real money.
    /// </summary>
    Pressable CreateButton(StatPill amount, string name, string? icon, SKColor color, int tooltip, Action pressed)
    {
        if (icon != null) amount.Add(new Icon(icon, MarkSize, color));
        amount.TooltipText = null;
        var button = new Pressable { Name = name, Pressed = pressed, TooltipText = game.Text(tooltip) };
        button.Surface = (canvas, _) =>
        {
            canvas.Box(0, 0, button.Width, button.Height, color.Fade(button.Hovered ? .3f : .1f), Corner.Card);
            canvas.Frame(0, 0, button.Width, button.Height, color, Corner.Card, 2.5f);
        };
        return button.WithChildren([amount]);
    }

    void Refresh()
    {
        var player = game.PlayerData;
        // The start money is paid when the life begins.
        money.Visible = player.station == BirthStation.Born;
        var cash = player.money + (GetAdvance?.Invoke() ?? 0);
        var moneyDelay = AnimateGain(money, cash - previousMoney, ParticleShapes.Coin, MoneyColor);
        money.Show(cash, delay: moneyDelay);
        var diamondDelay = AnimateGain(diamonds, player.Diamonds - previousDiamonds, ParticleShapes.Icon("gem"), DiamondColor);
        diamonds.Show(player.Diamonds, delay: diamondDelay);
        previousMoney = cash;
        previousDiamonds = player.Diamonds;
    }

    /// <summary>Sends sprites to a pill if there is a gain. Returns the seconds until they arrive, or 0.</summary>
    float AnimateGain(StatPill target, long gain, ParticleShape shape, SKColor color)
    {
        if (gain <= 0 || previousMoney < 0 || !target.IsOnScreen) return 0;
        // A player who uses only the keyboard has no pointer position.
        var start = Stage.Pointer is { X: > 0, Y: > 0 } pointer ? pointer : Stage.Root.StageCenter;
        var source = Stage.Overlay.AddChild(new Node { X = start.X, Y = start.Y });
        var count = (int)Math.Min(gain, MaxSprites);
        source.SendSprites(target, shape, color, count, size: 34, landed: () => target.Pop(.08f));
        source.Remove();
        return FlightSeconds;
    }

    static class Txt
    {
        public const int Wallet = 68250;
        public const int OpensShop = 747062;
        public const int OpensMatch3 = 776029;
        public const int WinDiamonds = 779205;
    }
}
