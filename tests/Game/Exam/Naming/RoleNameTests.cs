using LanternStreet.Game.Exam.Naming;

namespace LanternStreet.Tests.Exam.Naming;

public class RoleNameTests
{
    [Theory]
    [InlineData("seventeenletterss", "seventeenletters")]
    [InlineData("九个中文字就太长了", "九个中文字就太长")]
    [InlineData("fifteenletterss灯", "fifteenletterss")]
    public void The_name_field_cuts_input_at_the_length_limit(string typed, string accepted)
    {
        var game = TestGame.Create();
        game.Screen.Add(new RoleName(game));
        var field = game.Screen.All<TextField>().Single();
        field.Type(typed);
        Assert.Equal(accepted, field.Text);
    }

    [Fact]
    public void What_is_typed_after_a_proposed_or_a_refused_name_counts()
    {
        var game = TestGame.Create();
        game.PlayerData.station = BirthStation.Naming;
        game.Screen.Add(new RoleName(game));
        var field = game.Screen.All<TextField>().Single();
        var buttons = game.Screen.All<Button>().TakeLast(2).ToArray();

        game.Click(buttons[0]);
        Assert.NotEqual("", field.Text);
        Assert.IsType<TextField>(game.Focus).Type("Mary!");
        game.Click(buttons[1]);
        game.PressKey(Key.Backspace);
        game.Click(buttons[1]);
        Assert.Equal("Mary", game.PlayerData.name);
    }

    [Theory]
    [InlineData(ExamResult.Admitted, BirthStation.University)]
    [InlineData(ExamResult.Finished, BirthStation.Classroom)]
    public void A_refused_name_changes_nothing_and_a_valid_one_leads_on(ExamResult testResult, BirthStation next)
    {
        var game = TestGame.Create();
        game.PlayerData.testResult = testResult;
        game.PlayerData.station = BirthStation.Naming;
        game.Screen.Add(new RoleName(game));
        var field = game.Screen.All<TextField>().Single();
        var confirm = game.Screen.All<Button>().Last();

        field.Text = "小满！";
        game.Click(confirm);
        Assert.Equal(("player", BirthStation.Naming), (game.PlayerData.name, game.PlayerData.station));

        field.Text = " Mary  Ann ";
        game.Click(confirm);
        Assert.Equal(("Mary Ann", next), (game.PlayerData.name, game.PlayerData.station));
    }
}
