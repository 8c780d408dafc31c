namespace LanternStreet.Game.Career.Market;

/// <summary>What it takes to be promoted to a rung, and what that brings.</summary>
sealed class PromotionCard : Row
{
    const int CountsDeeds = 9; // JobTask.para1

    public PromotionCard(GameStage game, Job rung) : base(Gap.Block)
    {
        Align = Place.Fill;
        var life = game.DataManager;
        var below = life.GetJobById(rung.id - 1)!;
        var asked = new Card(game.Text(68979));
        asked.Add(new Flow(Gap.Tight).Holding(
        [
            new Chip(game.Text(14153).Replace("XXX", life.GetJobName(below)), Role.Info, "user"),
            new Chip(game.Text(14154), Role.Info, "rise"),
            .. below.upTaskIds.Select(life.GetJobTaskById).OfType<JobTask>().Select(task =>
                new Chip(life.GeJobTaskNameById(task.id) + Times(task), Role.Info, "list")),
        ]));
        asked.Add(new Label(game.Text(14156), TextStyle.Note, Role.Soft));
        Add(asked.Wide(3));

        var brought = new Card(game.Text(68980));
        brought.Add(new Label($"{rung.money:#,0}/{game.Text(68981)}", TextStyle.Title, Role.Price));
        brought.Add(new Label(life.GetWorkRewardName(rung.id, rung.jobLevel), TextStyle.Body.Strong));
        Add(brought.Wide(2));
    }

    static string Times(JobTask task) => task is { para1: CountsDeeds, para2: > 1 } ? $" ×{task.para2}" : "";
}
