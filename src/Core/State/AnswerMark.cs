namespace LanternStreet.Core.State;

/// <summary>How a question of the entrance exam was answered. Saved as its number.</summary>
public enum AnswerMark
{
    Right = 1,
    Wrong = 2,
}
