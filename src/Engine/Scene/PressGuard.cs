namespace LanternStreet.Engine.Scene;

/// <summary>
/// Rejects pointer presses that the player cannot have meant: the second click of a double click, and a press on a control
/// that has only just appeared, has only just moved under the pointer, or is fading out. After a full-screen popup, such as a story, all
/// controls behind it wait for a moment, even if the pointer has moved. Whoever goes on clicking in the same place must pause first.
/// </summary>
/// <seealso cref="Node.AllowsRapidPresses"/>
/// <seealso cref="Node.SettleSeconds"/>
sealed class PressGuard
{
    public const double DefaultSettleSeconds = .3;

    /// <summary>Whoever has been clicking through a dialogue or on a game board needs longer to notice a new control.</summary>
    const double SettleSecondsAfterRapidPresses = 1;

    const double SettleSecondsAfterScene = .5;

    /// <summary>Presses that follow each other faster than this are still meant for the scene that has closed.</summary>
    const double PauseSeconds = .8;

    /// <summary>Even a player who never pauses has noticed by then that the scene has closed.</summary>
    const double MaxSettleSecondsAfterScene = 2;

    const double DoubleClickSeconds = .35;
    const float DoubleClickRadius = 24;

    Node? underPointer;
    double arrivalTime = double.NegativeInfinity;
    Node? lastTarget;
    SKPoint lastPosition;
    double lastTime = double.NegativeInfinity;
    double lastRejection = double.NegativeInfinity;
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
        var isRepeated = RepeatsLastPress(target);
        // The first of several purchases can be an accident like any other press.
        if (target.AllowsRapidPresses && (isRepeated || !target.HasPrice)) return !isSecondClick || isRepeated;
        var settleSeconds = lastTarget is { AllowsRapidPresses: true }
            ? Math.Max(target.SettleSeconds, SettleSecondsAfterRapidPresses)
            : target.SettleSeconds;
        var hasSettled = time - arrivalTime >= settleSeconds
            && time - target.StageEntryTime >= DefaultSettleSeconds
            && time - sceneEndTime >= SettleSecondsAfterScene;
        if (!isSecondClick && hasSettled && !IsStillClicking(time) && !target.IsFadingOut) return true;
        lastRejection = time;
        return false;
    }

    /// <summary>Call for every press that was accepted.</summary>
    public void Pressed(Node? target, SKPoint position, double time)
    {
        lastTarget = target;
        lastPosition = position;
        lastTime = time;
    }

    /// <summary>Whether the player clicks on as if the scene were still there, without having moved the pointer to another control.</summary>
    bool IsStillClicking(double time) => arrivalTime >= sceneEndTime
        && time - lastRejection < PauseSeconds
        && time - sceneEndTime < MaxSettleSecondsAfterScene;

    bool RepeatsLastPress(Node target)
    {
        if (lastTarget == null) return false;
        // The last press missed a moving game piece and hit the board around it.
        if (target.IsInSubtreeOf(lastTarget)) return true;
        // Compared by type, because a press may replace the control with a new one, or a game piece with its neighbour.
        return lastTarget.AllowsRapidPresses && lastTarget.GetType() == target.GetType();
    }
}
