using LanternStreet.Game.DevTools;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Tests.Street.Hud;

public class HudLayoutTests
{
    const float MinGap = 7;

    [Theory]
    [InlineData("hud-full")]
    [InlineData("hud-full-home")]
    public void The_blocks_of_the_fullest_hud_keep_their_distance(string pageName)
    {
        foreach (var language in Enum.GetValues<Language>())
        {
            var game = TestGame.Create();
            game.SetLanguage(language);
            GalleryPage.All.Single(page => page.Name == pageName).Show(game, game.Screen);
            game.Advance(1);

            var hud = game.Screen.All<MainUI>().Single();
            var blocks = BlocksOf(hud).ToList();
            var crowded =
                from block in blocks
                from other in blocks
                where block != other && SKRect.Inflate(block.StageBounds, MinGap, MinGap).IntersectsWith(other.StageBounds)
                select $"{language}: {block} {block.StageBounds} and {other} {other.StageBounds}";
            Assert.Empty(crowded);
        }
    }

    /// <summary>The outermost visible nodes that have a background or can be pressed.</summary>
    static IEnumerable<Node> BlocksOf(Node node) => node switch
    {
        { Visible: false } => [],
        Pressable or LayoutGroup { Surface: not null } or DarkPlate => [node],
        _ => node.Children.SelectMany(BlocksOf),
    };
}
