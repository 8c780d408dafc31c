namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>
/// Chooses what the computer's boxer does while it stands or walks. It comes closer, sidesteps and punches from there; it never
/// punches first. A part of its decisions is slack, and lets the player's punches through.
/// </summary>
sealed class ComputerDecisions(Random random)
{
    const float MinPrecision = .5f;
    const float MaxPrecision = .75f;

    // Distances between the boxers.
    const float CollisionRange = 4.25f;
    const float PunchZone = 6.5f;

    /// <summary>The share of decisions that are right.</summary>
    readonly float precision = float.Lerp(MinPrecision, MaxPrecision, random.NextSingle());
    int actions;
    int rightActions;

    /// <summary>Whether the boxer has sidestepped since it was last within reach.</summary>
    bool hasSidestepped;

    public static bool IsInCollisionRange(float distance) => distance <= CollisionRange;

    public CombatStates Next(float distance, CombatStates enemy)
    {
        var isSure = actions == 0 || (float)rightActions / actions <= precision;
        CombatStates next;
        if (IsInCollisionRange(distance))
        {
            if (ChooseClose(enemy, isSure) is not { } choice) return CombatStates.Idle;
            next = choice;
            hasSidestepped = false;
        }
        else next = distance <= PunchZone ? ComeCloser(ChooseNear(enemy, isSure)) : CombatStates.Walking;
        actions++;
        if (isSure) rightActions++;
        return next;
    }

    /// <summary>The choice within reach, or null if the enemy can do nothing.</summary>
    CombatStates? ChooseClose(CombatStates enemy, bool isSure) => enemy switch
    {
        CombatStates.Idle => isSure ? ChooseSide() : CombatStates.Idle,
        CombatStates.Walking => CombatStates.Walking,
        CombatStates.ChargingRight => isSure ? CombatStates.Blocking : CombatStates.DodgeLeft,
        CombatStates.ChargingLeft => isSure ? CombatStates.Blocking : CombatStates.DodgeRight,
        CombatStates.ThrowingLeft or CombatStates.ThrowingRight => isSure ? CombatStates.Blocking : CombatStates.Idle,
        CombatStates.ReturningRight => isSure ? CombatStates.DodgeRight : CombatStates.DodgeLeft,
        CombatStates.ReturningLeft => isSure ? CombatStates.DodgeLeft : CombatStates.DodgeRight,
        _ => null,
    };

    /// <summary>Replaces a second sidestep by a step forward. Otherwise, punches into the air would keep the boxer away for ever.</summary>
    CombatStates ComeCloser(CombatStates next)
    {
        if (next is not (CombatStates.DodgeLeft or CombatStates.DodgeRight)) return next;
        if (hasSidestepped) return CombatStates.Walking;
        hasSidestepped = true;
        return next;
    }

    static CombatStates ChooseNear(CombatStates enemy, bool isSure) => enemy switch
    {
        CombatStates.Idle or CombatStates.Walking => CombatStates.Walking,
        CombatStates.ChargingRight => CombatStates.DodgeRight,
        CombatStates.ChargingLeft => CombatStates.DodgeLeft,
        CombatStates.ThrowingLeft or CombatStates.ThrowingRight when isSure => CombatStates.Blocking,
        _ => CombatStates.Idle,
    };

    CombatStates ChooseSide() => random.NextSingle() > .5f ? CombatStates.DodgeRight : CombatStates.DodgeLeft;
}
