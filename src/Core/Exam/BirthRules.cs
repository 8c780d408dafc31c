using LanternStreet.Core.Save;

namespace LanternStreet.Core.Exam;

/// <summary>The steps of a new life around the exam: drawing its family, naming it, and moving it into a save slot.</summary>
public sealed class BirthRules(DataManager life)
{
    /// <summary>The chance of a poor family on an ordinary spin of the fate wheel.</summary>
    public const int DefaultPoorPercent = 95;

    public const int DefaultRichPercent = 100 - DefaultPoorPercent;

    /// <summary>The chance of a poor family on a spin that is paid with a rich card.</summary>
    public const int RichCardPoorPercent = 0;

    PlayerData Player => life.PlayerData;

    /// <summary>Whether a rich card could still change the family.</summary>
    public bool CanUseRichCard => !Player.fateTurned || Player.mode != Mode.富人;

    /// <summary>Draws a poor or a rich family. Saves at once, so that quitting while the wheel turns changes nothing.</summary>
    public void DrawFamily(int poorPercent)
    {
        life.Shell.TrackEvent("#ReBorn");
        Player.mode = life.Random.Next(1, 101) > poorPercent ? Mode.富人 : Mode.平民;
        Player.fateTurned = true;
        life.SaveAtStation(BirthStation.Wheel);
    }

    /// <summary>Draws a valid name in the player's language. The life does not get it yet.</summary>
    public string SuggestName() => RandomName.Draw(life.Random, life.GameData.GameLanguage);

    /// <summary>Why the player cannot have this name, or null. It can have several words.</summary>
    public static Refusal? RefusalOfName(string name) => InputLimit.CreatePlayer(InputLimit.WithoutSpaces(name)) switch
    {
        NameError.ForbiddenCharacter => Refusal.Of(Txt.NameHasForbiddenCharacter),
        NameError.TooLong => Refusal.Of(Txt.NameTooLong),
        NameError.TooShort => Refusal.Of(Txt.NameMissing),
        _ => null,
    };

    /// <summary>Names the player and saves the life at its next station. Returns false if the name is refused.</summary>
    public bool SetName(string name)
    {
        if (RefusalOfName(name) != null) return false;
        Player.name = InputLimit.JoinWords(name);
        life.SaveAtStation(Player.testResult == ExamResult.Admitted ? BirthStation.University : BirthStation.Classroom);
        return true;
    }

    /// <summary>Starts the life on the street, with its first weekly tasks. Returns false if the slot was not written.</summary>
    public bool MoveToStreet(int slot)
    {
        life.InitMyWeekTask();
        Player.station = BirthStation.Born;
        Player.examProgress = [];
        Player.universityProgress = 0;
        life.saveNum = slot;
        if (!life.SaveByJson(SaveLabel.Date)) return false;
        life.Slots!.DeleteBackups(slot);
        life.Slots.Delete(SaveSlots.BirthSlot);
        return true;
    }

    public static class Txt
    {
        public const int NameHasForbiddenCharacter = 15001;
        public const int NameTooLong = 15002;
        public const int NameMissing = 15003;
    }
}
