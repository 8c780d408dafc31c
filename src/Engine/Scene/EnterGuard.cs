using LanternStreet.Engine.Interface;

namespace LanternStreet.Engine.Scene;

/// <summary>
/// Rejects an Enter that was still meant for what stood there before a control got the focus by itself. Whoever has been pressing quickly must
/// pause first, so that the end of a game does not close its result. The <see cref="PressGuard"/> does the same for the pointer.
/// </summary>
sealed class EnterGuard
{
    const double SecondsToNotice = .5;

    /// <summary>Even a player who never pauses has noticed the control by then.</summary>
    const double MaxSecondsToNotice = 2;

    double arrivalTime = double.NegativeInfinity;
    double lastRejection = double.NegativeInfinity;
    bool isPressingQuickly;

    /// <summary>Call when the focus has moved by itself.</summary>
    public void FocusArrived(double time) => arrivalTime = time;

    /// <summary>Call when the player has moved the focus.</summary>
    public void FocusMoved() => arrivalTime = double.NegativeInfinity;

    public bool Accepts(Node? focus, double time)
    {
        // In a game, each moment counts.
        if (focus is { AllowsRapidPresses: true } or Pressable { ActsOnPress: true }) return true;
        var start = isPressingQuickly ? Math.Max(arrivalTime, lastRejection) : arrivalTime;
        if (time - start >= SecondsToNotice || time - arrivalTime >= MaxSecondsToNotice) return true;
        lastRejection = time;
        return false;
    }

    /// <summary>Call for every Enter or Space that a node has taken.</summary>
    public void Pressed(Node target) => isPressingQuickly = target.AllowsRapidPresses;
}
