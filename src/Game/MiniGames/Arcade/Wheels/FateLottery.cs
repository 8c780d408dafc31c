namespace LanternStreet.Game.MiniGames.Arcade.Wheels;

/// <summary>
/// The fate wheel: twenty ways to be born, and one of them is golden. Whoever turns it has already drawn the birth.
/// </summary>
public sealed class FateLottery : ZStack
{
    const float SpinSeconds = 5.8f;
    const float BeforeAction = 1;
    const int Sectors = 20;
    const int Golden = 0;

    static readonly string[] Trades =
        ["hammer", "scissors", "chair", "bun", "fish", "bike", "shirt", "plant", "kite", "wrench", "sock", "umbrella", "broom",
            "noodles", "cat", "book", "tree", "mug", "duck"];
    static readonly SKColor[] Hues =
        [Colors.Rgb(0x4f8fd8), Colors.Rgb(0x43b0a0), Colors.Rgb(0xf08a5c), Colors.Rgb(0x8b7cd8), Colors.Rgb(0xe8708c)];

    readonly Wheel wheel;

    public bool turning { get; private set; }

    /// <summary>Runs a moment after the wheel has come to rest.</summary>
    public Action? Action { get; set; }

    public FateLottery(float size)
    {
        var golden = new WheelSector("crown", "", Theme.Gold);
        wheel = new Wheel(size, [golden, .. Trades.Select((icon, index) => new WheelSector(icon, "", Hues[index % Hues.Length]))]);
        Add(wheel);
    }

    /// <summary>Turns until it shows this birth. Nothing happens while it turns already.</summary>
    public void Spin(Mode birth)
    {
        if (turning) return;
        turning = true;
        // Any of the ordinary lives will do: they all begin in the same village.
        var sector = birth == Mode.富人 ? Golden : 1 + Stage.Random.Next(Sectors - 1);
        wheel.Spin(sector, SpinSeconds).Then(() => After(BeforeAction, () =>
        {
            turning = false;
            Action?.Invoke();
        }));
    }

    /// <summary>Shows a birth that was decided earlier.</summary>
    public void Rest(Mode birth) => wheel.JumpToSector(birth == Mode.富人 ? Golden : Golden + 1);
}
