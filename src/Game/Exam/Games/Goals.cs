namespace LanternStreet.Game.Exam.Games;

/// <summary>
/// What the games of an exam ask for. Somebody who never plays should pass at the first or second try, so change these
/// with such a person beside you.
/// </summary>
public static class Goals
{
    /// <summary>Tables of cards to clear without getting wet, of the ten that there are.</summary>
    public const int Tables = 4;

    /// <summary>Sums to judge in a row, and the seconds for each but the first, which waits.</summary>
    public const int Sums = 6;
    public const float SecondsForASum = 1.7f;

    /// <summary>Somebody who asks for money has to be quicker than somebody in an exam.</summary>
    public const float SecondsForADonor = 1.3f;

    /// <summary>Chimneys to fly past.</summary>
    public const int Chimneys = 3;
}
