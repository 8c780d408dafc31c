namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>What a boxer is doing.</summary>
public enum CombatStates
{
    Idle,
    Walking,

    // The three phases of a punch, each as long as the others.
    ChargingLeft,
    ChargingRight,
    ThrowingLeft,
    ThrowingRight,
    ReturningLeft,
    ReturningRight,

    // Only the computer's boxer dodges and blocks.
    DodgeLeft,
    DodgeRight,
    Blocking,

    GettingHurtLeft,
    GettingHurtRight,
    Groggy,
    Falling,
    KnockOut,
}
