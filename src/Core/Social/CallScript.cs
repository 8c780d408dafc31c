namespace LanternStreet.Core.Social;

/// <summary>Where call records are played. Only on the phone do the options change closeness and loans.</summary>
public enum CallChannel
{
    Phone,
    FaceToFace,
    Messenger,
}

/// <summary>The values of <see cref="CallDia.loanSuccess"/>: what happens to a loan when an option leads to the record.</summary>
public enum LoanOutcome
{
    None,
    Granted,
    Repaid,
    RepaymentRefused,
}

/// <summary>A line of a conversation in the player's language.</summary>
/// <param name="SpeakerId">A contact, <see cref="Player"/> or <see cref="Narrator"/>.</param>
/// <param name="Text">The words.</param>
public readonly record struct CallLine(int SpeakerId, string Text)
{
    public const int Player = 0;
    public const int Narrator = -1;
}

/// <summary>An answer that the player can give, and what it would do.</summary>
/// <param name="TextId">The caption.</param>
/// <param name="Closeness">The change of closeness.</param>
/// <param name="Loan">What happens to the loan from the contact.</param>
/// <param name="Purchase">The investment that is bought, or null.</param>
public sealed record CallOption(int TextId, int Closeness, LoanOutcome Loan, Invest? Purchase);

/// <summary>What an answer did.</summary>
/// <param name="Closeness">The change of closeness. What does not fit into the heart is not counted.</param>
/// <param name="NewHeart">Whether that filled a heart.</param>
/// <param name="Loan">What happened to the loan from the contact.</param>
/// <param name="Bought">The investment that was bought, or null.</param>
public sealed record CallOutcome(int Closeness, bool NewHeart, LoanOutcome Loan, Invest? Bought);
