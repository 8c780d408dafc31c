using LanternStreet.Engine.Audit;
using LanternStreet.Game.App;
using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.DevTools;

/// <summary>Every page of the gallery, in one language: the languages are looked at side by side.</summary>
public abstract class GalleryTests(Language language)
{
    public static TheoryData<string> Pages => [.. GalleryPage.All.Select(page => page.Name)];

    [Theory, MemberData(nameof(Pages))]
    public void Every_page_is_fit_to_be_seen(string name)
    {
        var stage = StageIn(language);
        GalleryPage.All.First(page => page.Name == name).Show(stage, stage.Screen);
        stage.Advance(1);
        Pictures.Save(stage, $"gallery-{name}", language);
        Assert.Empty(StageAudit.Look(stage));
    }

    [Fact]
    public void Nothing_breaks_whatever_is_touched()
    {
        var stage = StageIn(language);
        GalleryScene.Open(stage);
        var seed = (int)language;
        var player = new RandomPlayer(stage, seed);
        try
        {
            for (var i = 0; i < 40; i++)
            {
                player.Play(50);
                stage.Photograph(new SKSizeI(480, 270)).Dispose();
            }
        }
        catch (Exception fault)
        {
            Assert.Fail($"seed {seed}: {fault}\n{string.Join("\n", player.Diary)}");
        }
    }

    static GameStage StageIn(Language language)
    {
        var stage = TestGame.Create();
        stage.Speak(language);
        return stage;
    }
}

public class RehearsalTests
{
    /// <summary>It happens behind the first picture of every start, in a life that has not begun.</summary>
    [Fact]
    public void Every_panel_can_be_rehearsed()
    {
        WarmUp.Play(TestGame.Create());
    }
}

public sealed class SimplifiedGalleryTests() : GalleryTests(Language.Simplified);

public sealed class TraditionalGalleryTests() : GalleryTests(Language.Traditional);

public sealed class EnglishGalleryTests() : GalleryTests(Language.English);
