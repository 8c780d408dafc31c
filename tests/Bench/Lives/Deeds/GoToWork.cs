using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>A shift, with or without its game.</summary>
sealed class GoToWork : IDeed
{
    public void Do(SimulatedPlayer who)
    {
        if (!who.Fancies(who.Habits.ShiftsAWeek / 7)) return;
        var levels = who.Fancies(who.Habits.PlaysAtWork) ? who.Habits.Levels : 0;
        if (Workplace.Work(who.Life, levels, who.Habits.Skill, card => who.Life.Random.Next(card.Card.options.Length)))
            who.Diary.NoteEvening(Evening.Choices(who.Life));
        else who.Diary.MissedShifts++;
    }
}
