using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Tests.Shell.Backdrops;

public sealed class SeasonalPictureTests
{
    [Fact]
    public void Seasons_that_change_faster_than_they_fade_in_end_with_the_last_one()
    {
        var game = TestGame.Create();
        var picture = game.Screen.AddChild(new SeasonalPicture("birth/classroom", Light.Noon));
        var random = new Random(1);
        for (var change = 0; change < 200; change++)
        {
            picture.Season = (Season)random.Next(4);
            game.Advance(random.NextSingle() * .3);
        }

        game.Advance(2);
        Assert.Single(picture.Children, child => child is { Visible: true, Opacity: 1 });
    }
}
