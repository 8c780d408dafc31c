namespace LanternStreet.Game.MiniGames.Arcade.Wheels;

/// <summary>A prize wheel to place inside a panel. It only animates a prize that the caller has already drawn.</summary>
public sealed class WheelPanel : ZStack
{
    /// <summary>The duration of a spin, in seconds.</summary>
    const float costTime = 3;

    const float SecondsAfterSpin = 1.5f;

    readonly Wheel wheel;
    bool m_spinning;

    /// <summary>Called a moment after the wheel has stopped.</summary>
    public Action? endAction { get; set; }

    public WheelPanel(float size, IReadOnlyList<WheelSector> prizes)
    {
        wheel = new Wheel(size, prizes);
        Add(wheel);
    }

    /// <summary>Puts the prize with this index under the pointer without an animation.</summary>
    public void JumpToSector(int prizeIndex) => wheel.JumpToSector(prizeIndex);

    /// <summary>Spins to the prize with this index. Ignored while the wheel turns.</summary>
    public void Spin(int prizeIndex)
    {
        if (m_spinning) return;
        m_spinning = true;
        wheel.Spin(prizeIndex, costTime).Then(() => After(SecondsAfterSpin, () =>
        {
            m_spinning = false;
            endAction?.Invoke();
        }));
    }
}
