using System.Numerics;

namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>
/// A simple player of the boxing game, for the example on the rules card and for measuring the difficulty. It walks up to the
/// opponent and punches, and mostly steps back when a sidestep or a drawn fist announces a punch. Its reactions are not always
/// equally fast.
/// </summary>
/// <param name="match">The bout to fight.</param>
/// <param name="reactionSeconds">The usual time between seeing something and acting on it.</param>
/// <param name="random">The dice of the bot.</param>
public sealed class BoxingBot(BoxingMatch match, float reactionSeconds, Random random)
{
    const float PunchDistance = 3.4f;
    const float DangerDistance = 4.6f;
    const float Evasion = .8f;
    const float ReactionSpread = .3f;

    /// <summary>A smaller distance along an axis is not worth a step.</summary>
    const float Tolerance = .4f;

    FighterInput input;
    int stepsUntilDecision;

    /// <summary>The input to pass to <see cref="BoxingMatch.Step"/>. Call it once for each step.</summary>
    public FighterInput Act()
    {
        if (--stepsUntilDecision > 0) return input;
        var seconds = reactionSeconds * (1 + ReactionSpread * (2 * random.NextSingle() - 1));
        stepsUntilDecision = (int)(seconds * BoxingMatch.StepsPerSecond);
        input = Choose();
        return input;
    }

    FighterInput Choose()
    {
        var opponent = match.Opponent;
        var way = opponent.Position - match.Player.Position;
        var isThreatened = (opponent.IsDodging || opponent.IsCharging || opponent.IsThrowing) && way.Length() < DangerDistance;
        if (isThreatened && random.NextSingle() < Evasion) return Walk(-way);
        if (way.Length() > PunchDistance) return Walk(way);
        return random.NextSingle() < .5f ? new FighterInput(PunchesLeft: true) : new FighterInput(PunchesRight: true);
    }

    static FighterInput Walk(Vector2 way) => new(Sign(way.X), Sign(way.Y));

    static int Sign(float value) => Math.Abs(value) < Tolerance ? 0 : Math.Sign(value);
}
