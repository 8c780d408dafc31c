using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>Tasks of the week, until there are enough for this one; and now and then a step of the guided chain.</summary>
sealed class DoTasks : IDeed
{
    public void Do(Player who)
    {
        var diary = who.Diary;
        if (who.Life.PlayerData.week == 1) diary.TasksThisWeek = 0;
        diary.TasksThisWeek += Tasks.Claim(who.Life);
        if (diary.TasksThisWeek < who.Habits.TasksAWeek && who.Fancies(who.Habits.TasksAWeek / 6) && Tasks.CanDoOne(who.Life) && who.HasTime(1))
            Tasks.DoOne(who.Life);
        if (who.Fancies(who.Habits.TasksAWeek * 0.08) && who.HasTime(1) && who.Life.PlayerData.energy > 20) Tasks.FollowTheChain(who.Life);
        diary.TasksThisWeek += Tasks.Claim(who.Life);
    }
}
