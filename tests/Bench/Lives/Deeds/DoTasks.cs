using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>Tasks of the week, until there are enough for this one; and now and then a step of the guided chain.</summary>
sealed class DoTasks : IDeed
{
    public void Do(SimulatedPlayer who)
    {
        var life = who.Life;
        var diary = who.Diary;
        var wish = who.Habits.TasksAWeek;
        if (life.PlayerData.week == 1) diary.TasksThisWeek = 0;
        diary.TasksThisWeek += Tasks.Claim(life);
        if (diary.TasksThisWeek < wish && who.Fancies(wish / 6) && who.HasTime(1) && Tasks.CanDoOne(life)) Tasks.DoOne(life);
        if (who.Fancies(wish * 0.08) && who.HasTime(1) && life.PlayerData.energy > 20) Tasks.FollowTheChain(life);
        diary.TasksThisWeek += Tasks.Claim(life);
    }
}
