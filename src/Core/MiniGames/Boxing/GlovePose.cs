using System.Numerics;

namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>Where the gloves are, seen from the boxer: x is to the right, y to the front. The middle of the head is 0, 0.</summary>
static class GlovePose
{
    static readonly Vector2 Guard = new(.75f, .95f);
    static readonly Vector2 Cocked = new(1.35f, -.1f);
    static readonly Vector2 Raised = new(.42f, 1.05f);
    static readonly Vector2 Dropped = new(1.2f, .5f);

    /// <summary>How far to the side a punch ends.</summary>
    const float EndX = .3f;

    public static Vector2 Of(FighterController fighter, Hand hand)
    {
        var pose = fighter.PunchingHand == hand ? OfPunch(fighter, fighter.ReachOf(hand)) : fighter.State switch
        {
            CombatStates.Blocking => Raised,
            CombatStates.Groggy or CombatStates.Falling or CombatStates.KnockOut => Dropped,
            _ when fighter.IsHurt => Dropped,
            _ => Guard,
        };
        return pose with { X = pose.X * (int)hand };
    }

    static Vector2 OfPunch(FighterController fighter, float reach)
    {
        var end = new Vector2(EndX, reach);
        if (fighter.IsCharging) return Vector2.Lerp(Guard, Cocked, fighter.Progress);
        return Vector2.Lerp(fighter.IsThrowing ? Cocked : Guard, end, fighter.PunchExtension);
    }
}
