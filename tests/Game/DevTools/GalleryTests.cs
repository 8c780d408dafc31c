using LanternStreet.Core.Data;
using LanternStreet.Engine.Audit;
using LanternStreet.Engine.Storage;
using LanternStreet.Engine.Text;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.Shell;
using SkiaSharp;

namespace LanternStreet.Tests.DevTools;

public class GalleryTests
{
    static readonly GameData tables = GameData.Load(Content.PathOf("DataAssets"));

    public static TheoryData<string, Language> Pages =>
        [.. from page in GalleryPage.All from language in Enum.GetValues<Language>() select (page.Name, language)];

    [Theory, MemberData(nameof(Pages))]
    public void Every_page_is_fit_to_be_seen(string name, Language language)
    {
        var stage = StageIn(language);
        GalleryPage.All.First(page => page.Name == name).Show(stage, stage.Screen);
        stage.Advance(1);
        Pictures.Save(stage, $"gallery-{name}", language);
        Assert.Empty(StageAudit.Look(stage));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Nothing_breaks_whatever_is_touched(int seed)
    {
        var stage = StageIn(Language.English);
        stage.Screen.Add(new Gallery(stage));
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
        var stage = new GameStage(tables.In((int)language), new Settings());
        stage.Speak(language);
        return stage;
    }
}
