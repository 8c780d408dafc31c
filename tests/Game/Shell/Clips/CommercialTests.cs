using LanternStreet.Engine.Audit;
using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Tests.Shell.Clips;

public class CommercialTests
{
    public static TheoryData<string, Language> All =>
        [.. from file in Commercial.All from language in Enum.GetValues<Language>() select (Path.GetFileName(file), language)];

    [Theory, MemberData(nameof(All))]
    public void Every_commercial_can_be_watched_to_its_last_word(string name, Language language)
    {
        var game = TestGame.Create();
        game.Speak(language);
        game.Screen.Add(new Theatre(game, Commercial.Read(Path.Combine(ContentFolder.PathOf("clips"), name))));
        for (var second = 1; second < ZumoVideo.Seconds; second++)
        {
            game.Advance(1);
            Assert.Empty(StageAudit.Look(game));
            if (second == 9) Pictures.Save(game, $"clip-{Path.GetFileNameWithoutExtension(name)}", language);
        }
        Assert.Empty(Troubles.Of(game));
    }
}
