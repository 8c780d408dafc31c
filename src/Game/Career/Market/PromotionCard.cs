namespace LanternStreet.Game.Career.Market;

/// <summary>What it takes to be promoted to a rung, and what that brings.</summary>
sealed class PromotionCard : Row
{
    const int CountsDeeds = 9; // JobTask.para1

    public PromotionCard(GameStage game, Job rung) : base(Gap.Block)
    {
        AlignChildren = Alignment.Stretch;
        var life = game.DataManager;
        var below = life.GetJobById(rung.id - 1)!;
        var asked = new Card(game.Text(68979));
        asked.Add(new Flow(Gap.Tight).WithChildren(
        [
            new Chip(game.Text(14153).Replace("XXX", life.GetJobName(below)), Theme.Info, "user"),
            new Chip(game.Text(14154), Theme.Info, "rise"),
            .. below.upTaskIds.Select(life.GetJobTaskById).OfType<JobTask>().Select(task =>
                new Chip(life.GeJobTaskNameById(task.id) + Times(task), Theme.Info, "list")),
        ]));
        asked.Add(new Label(game.Text(14156), TextStyle.Note, Theme.Soft));
        Add(asked.Grow(3));

        var brought = new Card(game.Text(68980));
        brought.Add(new Label($"{rung.money:#,0}/{game.Text(68981)}", TextStyle.Title, Theme.Price));
        brought.Add(new Label(life.Career.GetWorkRewardName(rung.id, rung.jobLevel), TextStyle.Body.Strong));
        Add(brought.Grow(2));
    }

    static string Times(JobTask task) => task is { para1: CountsDeeds, para2: > 1 } ? $" ×{task.para2}" : "";
}
