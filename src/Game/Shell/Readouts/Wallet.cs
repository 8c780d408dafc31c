namespace LanternStreet.Game.Shell.Readouts;

/// <summary>
/// The money and the diamonds of the role. They follow the life by themselves: what comes in flies to them from where the
/// player has just pressed.
/// </summary>
public sealed class Wallet : Row
{
    const long ExactBelow = 100_000_000;
    const float TimeToFly = 1.1f;
    const int MostCoins = 8;

    static readonly SKColor Gold = Colors.Rgb(0xffc94d);
    static readonly SKColor Blue = Colors.Rgb(0x9fb0ff);

    readonly GameStage game;
    readonly Readout money = new("coin", Gold) { Write = Written }, diamonds = new("gem", Blue);

    long had = -1;
    int hadDiamonds;

    public Wallet(GameStage game) : base(Gap.Tight)
    {
        this.game = game;
        CanShrink = false;
        money.TooltipText = game.Text(68250);
        diamonds.TooltipText = game.Text(14091);
        Add(money);
        Add(diamonds);
        Add(new StateSubscription(game, Refresh));
    }

    void Refresh()
    {
        var life = game.PlayerData;
        money.Show(life.money, wait: Fly(money, life.money - had, ParticleShapes.Coin, Gold));
        diamonds.Show(life.Diamonds, wait: Fly(diamonds, life.Diamonds - hadDiamonds, ParticleShapes.Icon("gem"), Blue));
        had = life.money;
        hadDiamonds = life.Diamonds;
    }

    /// <summary>Sends what was won to where it belongs, and answers how long that takes.</summary>
    float Fly(Readout to, long won, ParticleShape piece, SKColor color)
    {
        if (won <= 0 || had < 0 || !to.IsSeen) return 0;
        // Whoever plays by keys has no pointer.
        var hand = Stage.Pointer is { X: > 0, Y: > 0 } pointer ? pointer : Stage.Root.StageCenter;
        var from = Stage.Overlay.AddChild(new Node { X = hand.X, Y = hand.Y });
        from.SendSprites(to, piece, color, (int)Math.Min(won, MostCoins), size: 34, landed: () => to.Pop(.08f));
        from.Remove();
        return TimeToFly;
    }

    static string Written(long money) => money < ExactBelow ? money.ToString("#,0") : GameFunc.MoneyDispose(money);
}
