using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.DevTools;

/// <summary>All commercials, one after the other.</summary>
sealed class ClipsPage : Node
{
    readonly GameStage stage;
    readonly Node screen = new() { Width = Stage.Width, Height = Stage.Height };
    readonly IReadOnlyList<string> clips = Commercial.All;

    public ClipsPage(GameStage stage)
    {
        this.stage = stage;
        Width = Stage.Width;
        Height = Stage.Height;
        Add(screen);
        Add(new Choice([.. clips.Select(file => Path.GetFileNameWithoutExtension(file))], 0) { Changed = Show }
            .Broad(220).Docked(Place.Middle, Place.Start).Apart(Gap.Edge));
        Show(0);
    }

    void Show(int number)
    {
        screen.Clear();
        screen.Add(new Theatre(stage, Commercial.Read(clips[number])));
    }
}
