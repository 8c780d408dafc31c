namespace LanternStreet.Engine.Scene;

/// <summary>
/// Rejects pointer presses that the player cannot have meant: the second click of a double click, and a press on a control
/// that has only just appeared, has only just moved under the pointer, or is fading out. After a full-screen popup, such as a story, all
/// controls behind it wait for a moment, even if the pointer has moved.
/// </summary>
/// <seealso cref="Node.AllowsRapidPresses"/>
/// <seealso cref="Node.SettleSeconds"/>
sealed class PressGuard
{
    public const double DefaultSettleSeconds = .3;

    /// <summary>Whoever has been clicking through a dialogue or on a game board needs longer to notice a new control.</summary>
    const double SettleSecondsAfterRapidPresses = 1;

    const double SettleSecondsAfterScene = .5;

    const double DoubleClickSeconds = .35;
    const float DoubleClickRadius = 24;

    Node? underPointer;
    double arrivalTime = double.NegativeInfinity;
    Node? lastTarget;
    SKPoint lastPosition;
    double lastTime = double.NegativeInfinity;
    double sceneEndTime = double.NegativeInfinity;

    /// <summary>Call when the node under the pointer may have changed although the pointer has not moved.</summary>
    public void SceneChanged(Node? hit, double time)
    {
        if (hit != underPointer) arrivalTime = time;
        underPointer = hit;
    }

    /// <summary>Call when the player has moved the pointer.</summary>
    public void PointerMoved(Node? hit)
    {
        if (hit != underPointer) arrivalTime = double.NegativeInfinity;
        underPointer = hit;
    }

    /// <summary>Call when a popup that fills the stage has closed.</summary>
    public void SceneEnded(double time) => sceneEndTime = time;

    public bool Accepts(Node target, SKPoint position, double time)
    {
        var isSecondClick = time - lastTime < DoubleClickSeconds && SKPoint.Distance(position, lastPosition) < DoubleClickRadius;
        if (target.AllowsRapidPresses) return !isSecondClick || RepeatsLastPress(target);
        var settleSeconds = lastTarget is { AllowsRapidPresses: true }
            ? Math.Max(target.SettleSeconds, SettleSecondsAfterRapidPresses)
            : target.SettleSeconds;
        var hasSettled = time - arrivalTime >= settleSeconds
            && time - target.StageEntryTime >= DefaultSettleSeconds
            && time - sceneEndTime >= SettleSecondsAfterScene;
        return !isSecondClick && hasSettled && !target.IsFadingOut;
    }

    /// <summary>Call for every press that was accepted.</summary>
    public void Pressed(Node? target, SKPoint position, double time)
    {
        lastTarget = target;
        lastPosition = position;
        lastTime = time;
    }

    bool RepeatsLastPress(Node target)
    {
        if (lastTarget == null) return false;
        // The last press missed a moving game piece and hit the board around it.
        if (target.IsInSubtreeOf(lastTarget)) return true;
        // Compared by type, because a press may replace the control with a new one, or a game piece with its neighbour.
        return lastTarget.AllowsRapidPresses && lastTarget.GetType() == target.GetType();
    }
}
