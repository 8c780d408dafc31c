namespace LanternStreet.Engine.Interface;

/// <summary>Shows the <see cref="Node.Tip"/> of what the pointer rests on, above it or else below.</summary>
sealed class Tooltip : Column
{
    const float Delay = .45f;
    const float Widest = 380;

    readonly Label words;
    Node? about;
    float rested;

    public Tooltip()
    {
        Padding = (Gap.Block, 10);
        MaxWidth = Widest;
        Surface = Surfaces.Night;
        Dock = (Place.Start, Place.Start);
        Opacity = 0;
        words = Put(new Label("", TextStyle.Note, SKColors.White));
    }

    /// <summary>Told in every frame what the pointer is on; the tip may belong to something around it.</summary>
    public void About(Node? node)
    {
        while (node != null && string.IsNullOrEmpty(node.Tip)) node = node.Parent;
        if (node == about && (node == null || node.Tip == words.Text)) return;
        // From one thing to its neighbour the next tip comes at once.
        rested = Opacity > 0 && node != null ? Delay : 0;
        about = node;
        words.Text = node?.Tip ?? "";
        StopMotions(nameof(Opacity));
        Opacity = 0;
    }

    protected override void Update(float seconds)
    {
        if (about is not { OnStage: true } || Opacity > 0) return;
        rested += seconds;
        if (rested < Delay) return;
        StandBeside(about.StageBounds);
        FadeTo(1, .12f).Named(nameof(Opacity));
    }

    void StandBeside(SKRect box)
    {
        var size = Ask(Widest);
        var x = Math.Clamp(box.MidX - size.Width / 2, Gap.Tight, Scene.Stage.Width - size.Width - Gap.Tight);
        var above = box.Top - size.Height - Gap.Inner;
        var y = above >= Gap.Tight ? above : Math.Min(box.Bottom + Gap.Inner, Scene.Stage.Height - size.Height - Gap.Tight);
        Margin = new Padding(x, y, 0, 0);
    }
}
