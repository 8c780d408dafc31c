namespace LanternStreet.Core.Rules;

/// <summary>The letters that the role writes at home, and those it finds there.</summary>
public sealed partial class DataManager
{
    const int LetterHome = 1;
    const int FirstPostDay = 1999_01_10;
    // PlayerData.clickLetter
    const int PostHasCome = 1;
    const int PostWasOpened = 2;

    /// <summary>Writes all letters that wait for it. What is handed back is everything that can now be posted.</summary>
    public IReadOnlyList<Letter> WriteLetters()
    {
        // Parents who pay for everything have had their report from the university.
        if (PlayerData is { mode: Mode.富人, testResult: > 1 })
            PlayerData.sentLetter.RemoveAll(letter => letter.id == LetterHome);
        PlayerData.letters.AddRange(PlayerData.sentLetter);
        PlayerData.sentLetter.Clear();
        return PlayerData.letters;
    }

    /// <summary>Looks whether a letter has arrived that nobody has read. The first one ever is remembered.</summary>
    public bool LookForPost()
    {
        if (!PlayerData.getLetters.Exists(HasArrived)) return false;
        if (gameDate == FirstPostDay && PlayerData.clickLetter == 0) PlayerData.clickLetter = PostHasCome;
        return true;
    }

    /// <summary>Opens the letter that has waited longest; null if none has arrived.</summary>
    public Letter? TakeLetter()
    {
        if (PlayerData.getLetters.Find(HasArrived) is not { } letter) return null;
        if (PlayerData.clickLetter == PostHasCome) PlayerData.clickLetter = PostWasOpened;
        PlayerData.getLetters.Remove(letter);
        return letter;
    }

    static bool HasArrived(Letter letter) => letter.arriveDay <= 0;
}
