namespace LanternStreet.Game.DevTools;

/// <summary>Sets up gallery pages that show the state after a click.</summary>
static class GalleryClick
{
    const float DelaySeconds = .2f;

    /// <summary>Creates the scene, and shortly afterwards clicks the label with this text.</summary>
    public static Func<GameStage, Node> OnText(int textId, Func<GameStage, Node> createScene) => game =>
    {
        var scene = createScene(game);
        scene.After(DelaySeconds, () =>
            game.Click(scene.Subtree().OfType<Label>().First(label => label.Text == game.Text(textId))));
        return scene;
    };
}
