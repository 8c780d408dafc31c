using LanternStreet.Core.MiniGames.Tiles;

namespace LanternStreet.Core.Career;

/// <summary>Writing a novel in sessions of whole two-hour units. The words are added to the manuscript.</summary>
public sealed class WritingRules(DataManager life)
{
    public const int HoursPerUnit = 2;

    /// <summary>Each attribute of the novel's kind rises by one for this many words of a session.</summary>
    public const int WordsPerAttributePoint = 2000;

    const int EnergyPerUnit = 8;
    const int MaxHours = 10;
    const int TooLateHour = 22;
    const int LatestEndHour = 23;

    PlayerData Player => life.PlayerData;

    /// <summary>The number of units of the longest session that can start now.</summary>
    public int MaxUnits => Math.Min(LatestEndHour - Player.hour, MaxHours) / HoursPerUnit;

    /// <summary>Whether the player has taken the first commission and has not opened the writing panel since.</summary>
    public bool IsHintDue => Player.WritingTip == WritingHint.Due;

    /// <summary>Why it is too late today to start a session, or null.</summary>
    public Refusal? RefusalOfHour() => Player.hour >= TooLateHour ? Refusal.Of(Txt.TooLate) : null;

    public static int EnergyOf(int units) => units * EnergyPerUnit;

    /// <summary>The attributes that rise by one for each <see cref="WordsPerAttributePoint"/> of a kind of novel.</summary>
    public static Attributes AttributesOf(int kind) => kind switch
    {
        NovelKind.Shop => new Attributes(Leader: 1, Social: 1, Iq: 1),
        NovelKind.Game => new Attributes(Passion: 1, Social: 1, Iq: 1),
        _ => default,
    };

    /// <summary>The reason why a session cannot start, or null. Some energy must be left after it.</summary>
    /// <param name="units">Its length. Pass 0 to ask whether the player may sit down and choose one.</param>
    public Refusal? RefusalOfSession(int units)
    {
        if (RefusalOfHour() is { } tooLate) return tooLate;
        if (units > MaxUnits) return Refusal.Of(Txt.TooLate);
        return Player.energy > EnergyOf(units) ? null : Refusal.TooTired.With(EnergyOf(units) + 1);
    }

    /// <summary>Starts a session, or returns null if it is refused. It costs nothing until it is settled.</summary>
    public WritingSession? StartSession(int units, IReadOnlyList<TileLayout> layouts) =>
        units >= 1 && RefusalOfSession(units) == null ? new WritingSession(life, units, layouts) : null;

    public void MarkHintSeen()
    {
        if (IsHintDue) Player.WritingTip = WritingHint.Seen;
    }

    /// <summary>Records that the rules of the tile game were shown, so that they no longer open by themselves.</summary>
    public void MarkRulesShown() => Player.WritingPlayed = true;

    public static class Txt
    {
        public const int TooLate = 15260;
    }
}
