namespace LanternStreet.Core.Social;

/// <summary>A hand in rock, paper, scissors. Each beats the next, and the last beats the first.</summary>
public enum RpsHand
{
    Rock,
    Scissors,
    Paper,
}

/// <summary>The hands of one round.</summary>
public readonly record struct RpsRound(RpsHand Player, RpsHand Friend)
{
    public bool IsDraw => Player == Friend;
    public bool IsWon => (int)Friend == ((int)Player + 1) % RpsMatch.HandCount;
}

/// <summary>A match of rock, paper, scissors against a contact, whose hand is random.</summary>
public sealed class RpsMatch(Npc npc, int closeValue, Random random)
{
    public const int HandCount = 3;
    public const int RoundsToWin = 3;

    public Npc Npc => npc;

    /// <summary>The closeness that a win brings.</summary>
    public int CloseValue => closeValue;

    public int playerScore { get; private set; }
    public int npcScore { get; private set; }

    public bool IsWon => playerScore == RoundsToWin;
    public bool IsOver => IsWon || npcScore == RoundsToWin;

    /// <summary>What the match has paid or cost. Null until <see cref="FriendGameRules.GameEnd"/> has settled it.</summary>
    public RpsResult? Result { get; internal set; }

    internal RpsRound Play(RpsHand hand)
    {
        var round = new RpsRound(hand, (RpsHand)random.Next(HandCount));
        if (round.IsWon) playerScore++;
        else if (!round.IsDraw) npcScore++;
        return round;
    }
}

/// <summary>The end of a match.</summary>
/// <param name="Money">The change of the cash, without the stake.</param>
/// <param name="Words">What the contact says.</param>
public sealed record RpsResult(bool IsWon, int Money, CloseChange? Change, string Words);
