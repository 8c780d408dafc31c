using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.DevTools;

/// <summary>Plays the commercial that is chosen from a list.</summary>
sealed class ClipsPage : Node
{
    readonly GameStage game;
    readonly Node screen = new() { Width = Stage.Width, Height = Stage.Height };
    readonly IReadOnlyList<string> clips = ClipScript.AllPaths;

    public ClipsPage(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Add(screen);
        Add(new Dropdown([.. clips.Select(file => Path.GetFileNameWithoutExtension(file))], 0) { Changed = Show }
            .FixedWidth(220).Dock(Alignment.Center, Alignment.Start).Margin(Gap.Edge));
        Show(0);
    }

    void Show(int index)
    {
        screen.Clear();
        screen.Add(new ClipPlayer(game, ClipScript.Load(clips[index])));
    }
}
