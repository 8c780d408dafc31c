using System.Numerics;

namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>Something that happened in a step of a bout.</summary>
/// <param name="Kind">What happened.</param>
/// <param name="Fighter">Whom it happened to. For a punch that is the boxer who was hit or who blocked.</param>
/// <param name="Point">Where it happened, on the floor.</param>
public readonly record struct BoxingEvent(BoxingEventKind Kind, FighterController Fighter, Vector2 Point);

public enum BoxingEventKind
{
    Swing,
    Hit,
    Block,
    Groggy,
    GetUp,
    KnockOut,

    /// <summary>Socks were thrown at the player's boxer.</summary>
    Throw,
}
