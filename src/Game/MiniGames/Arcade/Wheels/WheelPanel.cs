namespace LanternStreet.Game.MiniGames.Arcade.Wheels;

/// <summary>A prize wheel inside a panel. The panel draws the prize, and turns the wheel to it.</summary>
public sealed class WheelPanel : ZStack
{
    const float costTime = 3;
    const float BeforeAction = 1.5f;

    readonly Wheel wheel;
    bool m_spinning;

    /// <summary>Runs when the player has seen where the wheel stopped.</summary>
    public Action? endAction { get; set; }

    public WheelPanel(float size, IReadOnlyList<WheelSector> prizes) => Add(wheel = new Wheel(size, prizes));

    /// <summary>Turns to a prize, counted from 0 in the order given. Nothing happens while it turns already.</summary>
    public void Spin(int prize)
    {
        if (m_spinning) return;
        m_spinning = true;
        wheel.Spin(prize, costTime).Then(() => After(BeforeAction, () =>
        {
            m_spinning = false;
            endAction?.Invoke();
        }));
    }
}
