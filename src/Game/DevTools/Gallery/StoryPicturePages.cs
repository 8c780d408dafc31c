using LanternStreet.Game.Events;

namespace LanternStreet.Game.DevTools;

/// <summary>The pictures of the stories: the big scenes fill the screen, the others are shown on a board.</summary>
sealed class StoryPicturePages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
        SampleScenes.PicturesIn("story").Select(name => new GalleryPage($"scene-{name}", game => Show(game, $"story/{name}")));

    static Node Show(GameStage game, string path)
    {
        const float SmallSize = 400;
        var isScene = Art.Get(path).ViewBox.Width >= Stage.Width;
        return isScene ? new StoryPictureView(game, path) : KitSamples.Board(path, new Picture(path, SmallSize, SmallSize) { CropsToFill = false });
    }
}
