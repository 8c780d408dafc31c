using LanternStreet.Engine.Audit;
using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.DevTools;

/// <summary>Tests the gallery in one language. Each language is a subclass, so that they run in parallel.</summary>
public abstract class GalleryTests(Language language)
{
    /// <summary>All pages, or those that match the regular expression in the environment variable PAGES.</summary>
    public static TheoryData<string> Pages => [.. GalleryPageNames.Matching(Environment.GetEnvironmentVariable("PAGES") ?? "")];

    [Theory, MemberData(nameof(Pages))]
    public void Every_page_passes_the_audit(string name)
    {
        var game = CreateGame(language);
        GalleryPage.All.First(page => page.Name == name).Show(game, game.Screen);
        game.Advance(1);
        Screenshots.Save(game, $"gallery-{name}", language);
        string[] problems = [.. StageAudit.FindProblems(game), .. ReadabilityAudit.FindProblems(game), .. FigureAudit.FindProblems(game)];
        Assert.True(problems.Length == 0, string.Join("\n", problems));
    }

    [Fact]
    public void Random_input_throws_no_exception()
    {
        var game = CreateGame(language);
        GalleryScene.Open(game);
        var seed = (int)language;
        var randomPlayer = new RandomPlayer(game, seed);
        try
        {
            for (var i = 0; i < 40; i++)
            {
                randomPlayer.Play(50);
                game.Screenshot(new SKSizeI(480, 270)).Dispose();
            }
        }
        catch (Exception error)
        {
            Assert.Fail($"seed {seed}: {error}\n{string.Join("\n", randomPlayer.RecentActions)}");
        }
    }

    static GameStage CreateGame(Language language)
    {
        var game = TestGame.Create();
        game.SetLanguage(language);
        return game;
    }
}

public sealed class SimplifiedGalleryTests() : GalleryTests(Language.Simplified);

public sealed class TraditionalGalleryTests() : GalleryTests(Language.Traditional);

public sealed class EnglishGalleryTests() : GalleryTests(Language.English);
