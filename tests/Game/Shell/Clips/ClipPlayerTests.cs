using LanternStreet.Engine.Audit;
using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Tests.Shell.Clips;

public class ClipPlayerTests
{
    public static TheoryData<string, Language> All =>
    [
        .. from file in ClipScript.AllPaths
        from language in Enum.GetValues<Language>()
        select (Path.GetFileName(file), language),
    ];

    [Theory, MemberData(nameof(All))]
    public void Every_clip_plays_to_its_end_and_passes_the_audit(string name, Language language)
    {
        var game = TestGame.Create();
        game.SetLanguage(language);
        game.Screen.Add(new ClipPlayer(game, ClipScript.Load(Path.Combine(ContentFolder.PathOf("clips"), name))));
        for (var second = 1; second < ZumoVideo.Seconds; second++)
        {
            game.Advance(1);
            Assert.Empty(StageAudit.FindProblems(game));
            if (second == 9) Screenshots.Save(game, $"clip-{Path.GetFileNameWithoutExtension(name)}", language);
        }
        Assert.Empty(AssetProblems.Collect(game));
    }
}
