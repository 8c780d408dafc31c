using LanternStreet.Game.Exam.Naming;

namespace LanternStreet.Tests.Exam.Naming;

public class NameTests
{
    [Theory]
    [InlineData("seventeenletterss", "seventeenletters")]
    [InlineData("九个中文字就太长了", "九个中文字就太长")]
    [InlineData("fifteenletterss灯", "fifteenletterss")]
    public void The_field_takes_no_more_than_fits(string typed, string taken)
    {
        var game = TestGame.Create();
        game.Screen.Add(new RoleName(game));
        var field = game.Screen.All<TextField>().Single();
        field.Type(typed);
        Assert.Equal(taken, field.Text);
    }

    [Theory]
    [InlineData(ExamResult.Admitted, BirthStation.University)]
    [InlineData(ExamResult.Finished, BirthStation.Classroom)]
    public void Whoever_has_a_name_goes_on_and_a_refused_name_changes_nothing(ExamResult testResult, BirthStation next)
    {
        var game = TestGame.Create();
        game.PlayerData.testResult = testResult;
        game.PlayerData.station = BirthStation.Naming;
        game.Screen.Add(new RoleName(game));
        var name = game.Screen.Subtree().OfType<TextField>().Single();
        var stamp = game.Screen.Subtree().OfType<Button>().Last();

        name.Text = "小满！";
        game.Click(stamp);
        Assert.Equal(("player", BirthStation.Naming), (game.PlayerData.name, game.PlayerData.station));

        name.Text = "小满";
        game.Click(stamp);
        Assert.Equal(("小满", next), (game.PlayerData.name, game.PlayerData.station));
    }
}
