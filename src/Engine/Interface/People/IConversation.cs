using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>
/// A view that shows a dialogue. Code that plays a dialogue uses this, whether it is face to face or on the phone.
/// </summary>
public interface IConversation
{
    /// <summary>Called when the player asks for the next line.</summary>
    Action? NextRequested { get; set; }

    /// <summary>Shows a line of another person.</summary>
    void ShowOtherLine(Person person, string name, string text);

    /// <summary>Shows a line of the player.</summary>
    void ShowPlayerLine(string text);

    /// <summary>Shows narration, which has no speaker.</summary>
    void ShowNarration(string text);

    /// <summary>Shows answer buttons until the player presses one. The callback gets the index of that answer.</summary>
    void ShowAnswers(IReadOnlyList<string> answers, Action<int> onAnswer);

    /// <summary>
    /// Shows or changes the price on one of the answer buttons. Does nothing once an answer was pressed: a field for the amount stays a
    /// moment longer.
    /// </summary>
    void ShowPrice(int answer, string price);

    /// <summary>Locks one of the answer buttons and shows the reason on it. An empty reason unlocks it.</summary>
    void ShowRefusal(int answer, string reason);

    /// <summary>An input control shown with the text, such as a field for an amount or a name. Null removes it.</summary>
    Element? ExtraInput { get; set; }
}
