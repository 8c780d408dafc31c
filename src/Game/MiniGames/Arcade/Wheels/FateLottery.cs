namespace LanternStreet.Game.MiniGames.Arcade.Wheels;

/// <summary>
/// The wheel that shows whether the role is born rich. It only animates a result that the caller has already drawn.
/// </summary>
public sealed class FateLottery : ZStack
{
    const float SpinSeconds = 5.8f;
    const float SecondsAfterSpin = 1;
    const int RichSector = 0;
    const int FirstOrdinarySector = 1;

    static readonly string[] OrdinaryIcons =
    [
        "hammer", "scissors", "chair", "bun", "fish", "bike", "shirt", "plant", "kite", "wrench",
        "sock", "umbrella", "broom", "noodles", "cat", "book", "tree", "mug", "duck",
    ];

    static readonly SKColor[] SectorColors =
        [Colors.Rgb(0x4f8fd8), Colors.Rgb(0x43b0a0), Colors.Rgb(0xf08a5c), Colors.Rgb(0x8b7cd8), Colors.Rgb(0xe8708c)];

    readonly Wheel wheel;

    public bool turning { get; private set; }

    /// <summary>Called a moment after the wheel has stopped.</summary>
    public Action? Action { get; set; }

    public FateLottery(float size)
    {
        var rich = new WheelSector("crown", "", Theme.Gold);
        var ordinary = OrdinaryIcons.Select((icon, index) =>
            new WheelSector(icon, "", SectorColors[index % SectorColors.Length]));
        wheel = new Wheel(size, [rich, .. ordinary]);
        Add(wheel);
    }

    /// <summary>Spins to a sector that stands for this birth. Ignored while the wheel turns.</summary>
    public void Spin(Mode birth)
    {
        if (turning) return;
        turning = true;
        // The ordinary sectors differ only in their pictures.
        var sector = birth == Mode.富人 ? RichSector : FirstOrdinarySector + Stage.Random.Next(OrdinaryIcons.Length);
        wheel.Spin(sector, SpinSeconds).Then(() => After(SecondsAfterSpin, () =>
        {
            turning = false;
            Action?.Invoke();
        }));
    }

    /// <summary>Shows a birth that was drawn earlier, without spinning.</summary>
    public void ShowWithoutSpin(Mode birth) => wheel.JumpToSector(birth == Mode.富人 ? RichSector : FirstOrdinarySector);
}
