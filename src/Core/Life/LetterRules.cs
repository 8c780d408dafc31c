namespace LanternStreet.Core.Life;

/// <summary>The letters that the player writes and receives at home.</summary>
public sealed class LetterRules(DataManager life)
{
    const int FirstPostDate = 1999_01_10;

    /// <summary>The days that a letter still takes after <see cref="RestartDelivery"/>.</summary>
    const int DelayedLetterDays = 16;

    // Values of PlayerData.clickLetter.
    const int NoLetterYet = 0;
    const int FirstLetterArrived = 1;
    const int FirstLetterOpened = 2;

    PlayerData Player => life.PlayerData;

    /// <summary>Why the player cannot write now, or null.</summary>
    public Refusal? RefusalOfWriting() => Player.energy <= 0 ? Refusal.TooTired : null;

    /// <summary>Writes all letters that wait on the desk. Returns every letter that is ready to be posted.</summary>
    public IReadOnlyList<Letter> WriteAll()
    {
        // Rich parents already know a good exam result from the university.
        if (Player is { mode: Mode.富人, testResult: >= ExamResult.Finished })
            Player.sentLetter.RemoveAll(letter => letter.id == LetterId.ToParents);
        Player.letters.AddRange(Player.sentLetter);
        Player.sentLetter.Clear();
        life.FirstDay.Complete(FirstDayStep.WriteHome);
        return Player.letters;
    }

    /// <summary>Returns whether an unread letter has arrived, and notes the first one of a life.</summary>
    public bool LookForPost()
    {
        if (!Player.getLetters.Exists(HasArrived)) return false;
        if (life.gameDate == FirstPostDate && Player.clickLetter == NoLetterYet) Player.clickLetter = FirstLetterArrived;
        return true;
    }

    /// <summary>Removes and returns the oldest letter that has arrived; null if there is none.</summary>
    public Letter? TakeNext()
    {
        if (Player.getLetters.Find(HasArrived) is not { } letter) return null;
        if (Player.clickLetter == FirstLetterArrived) Player.clickLetter = FirstLetterOpened;
        Player.getLetters.Remove(letter);
        return letter;
    }

    /// <summary>Sends a copy of a letter to the player. An id without a row sends nothing.</summary>
    internal void SendToPlayer(int letterId)
    {
        if (life.GameData.AllLetters.Find(letterId) is { } letter) Player.getLetters.Add(letter with { });
    }

    /// <summary>Daily: counts down the days until each letter arrives.</summary>
    internal void CountDownDelivery()
    {
        foreach (var letter in Player.getLetters) letter.arriveDay--;
    }

    /// <summary>Restarts the delivery time of a contact's letters that have not arrived yet.</summary>
    internal void RestartDelivery(int npcId)
    {
        foreach (var letter in Player.getLetters)
        {
            if (letter.formNpcId == npcId && !HasArrived(letter)) letter.arriveDay = DelayedLetterDays;
        }
    }

    internal static bool HasArrived(Letter letter) => letter.arriveDay <= 0;
}
