namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Bullet comments: texts that fly across an area in random order, again and again, until they are reset.</summary>
public sealed class DanmuLogic : Node
{
    const float SecondsBetweenComments = 1.1f;

    static readonly SKColor[] TextColors = [SKColors.White, Colors.Rgb(0xffe8a8), SKColors.White, Colors.Rgb(0xc8f5ec)];

    readonly Remarks remarks;
    Motion? sending;

    /// <summary>The comments. Set them before <see cref="CreateDanMu"/>.</summary>
    public IReadOnlyList<string> danMuList { get; set; } = [];

    /// <param name="bounds">The area in the parent's coordinates.</param>
    public DanmuLogic(SKRect bounds) : base(bounds)
    {
        // The comments are cut off at the edges on purpose.
        IsScenery = true;
        remarks = AddChild(new Remarks { ScrollSpeed = (240, 310) }.Dock(Alignment.Stretch, Alignment.Stretch));
    }

    /// <summary>Starts the comments, or starts them over.</summary>
    public void CreateDanMu()
    {
        ResetDanMu();
        if (danMuList.Count > 0) sending = Run(SendForever());
    }

    /// <summary>Removes the comments and sends no more.</summary>
    public void ResetDanMu()
    {
        sending?.Stop();
        remarks.Clear();
    }

    IEnumerable<Wait> SendForever()
    {
        string[] comments = [.. danMuList];
        yield return Wait.Frame;
        Stage.Random.Shuffle(comments);
        for (var count = 0; ; count++)
        {
            remarks.Say(comments[count % comments.Length], TextColors[count % TextColors.Length]);
            yield return SecondsBetweenComments;
        }
    }
}
