using LanternStreet.Game.Exam.Naming;

namespace LanternStreet.Tests.Exam.Naming;

public class NameTests
{
    [Theory]
    [InlineData("Ann", 0)]
    [InlineData("O'Neill", 0)]
    [InlineData("sixteenlettersss", 0)]
    [InlineData("seventeenletterss", 2)]
    [InlineData("八个中文字正好的", 0)]
    [InlineData("九个中文字就太长了", 2)]
    [InlineData("", 3)]
    [InlineData("Ann Lee", 1)]
    [InlineData("小满！", 1)]
    [InlineData("《小满", 1)]
    [InlineData("far too long? Still the sign is named first", 1)]
    public void A_role_has_a_name_that_can_be_spoken_and_fits_the_doorplate(string name, int answer) =>
        Assert.Equal(answer, InputLimit.CreatePlayer(name));

    [Theory]
    [InlineData("a", 3, 0)]
    [InlineData("ab", 0, 0)]
    [InlineData("灯", 0, 0)]
    [InlineData("abcdefgh", 0, 0)]
    [InlineData("abcdefghi", 2, 0)]
    [InlineData("五个中文字", 2, 0)]
    [InlineData("abcdefghijk", 2, 2)]
    public void Companies_and_games_have_shorter_names(string name, int company, int game)
    {
        Assert.Equal(company, InputLimit.CreateCompanyName(name));
        Assert.Equal(game, InputLimit.CreateGameProjectName(name));
    }

    [Theory]
    [InlineData("seventeenletterss", "seventeenletters")]
    [InlineData("九个中文字就太长了", "九个中文字就太长")]
    [InlineData("fifteenletterss灯", "fifteenletterss")]
    public void The_field_takes_no_more_than_fits(string typed, string taken)
    {
        var stage = new Stage();
        var field = InputLimit.Field(TextStyle.Title);
        stage.Screen.Add(field);
        field.Type(typed);
        Assert.Equal(taken, field.Text);
    }

    [Theory]
    [InlineData(3, BirthStation.University)]
    [InlineData(2, BirthStation.Classroom)]
    public void Whoever_has_a_name_goes_on_and_a_refused_name_changes_nothing(int testResult, BirthStation next)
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

    [Theory]
    [InlineData(Language.Simplified, "阳光下的", "上官天河")]
    [InlineData(Language.Traditional, "陽光下的", "上官天河")]
    [InlineData(Language.English, "Invincible", "AuntieGalaxy")]
    public void Every_drawn_name_is_accepted(Language language, string surname, string whole)
    {
        var dice = new Random(1);
        var names = Enumerable.Range(0, 20_000).Select(_ => RandomName.Draw(dice, language)).ToHashSet();

        Assert.All(names, name => Assert.Equal(0, InputLimit.CreatePlayer(name)));
        Assert.Contains(names, name => name.StartsWith(surname));
        Assert.Contains(whole, names);
    }
}
