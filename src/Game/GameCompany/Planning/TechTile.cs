namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>A type or a content of games: its picture and its name, and a lock if it is not learnt yet.</summary>
sealed class TechTile : Card
{
    const float PictureSize = 124;
    const float LockSize = 48;

    /// <param name="techId">The row of GameCompanyTechTree.</param>
    /// <param name="name">The name of the type or content.</param>
    /// <param name="mark">What is known about it, or null.</param>
    /// <param name="isLocked">Whether the company has still to learn it.</param>
    public TechTile(int techId, string name, Element? mark, bool isLocked)
    {
        Padding = Gap.Tight;
        var picture = new Picture($"studio/tech-{techId}", PictureSize, PictureSize) { Radius = 0, CropsToFill = false };
        var stack = new ZStack { picture.AlignSelf(Alignment.Center) };
        if (isLocked)
        {
            picture.Opacity = .45f;
            var lockIcon = new IconTile("lock", LockSize, Theme.Soft, round: true).AlignSelf(Alignment.End);
            stack.Add(new Column { new Space(), lockIcon }.AlignSelf(Alignment.Stretch));
        }
        Add(new Column(Gap.Tiny)
        {
            stack,
            new Label(name, TextStyle.Body.Strong, isLocked ? Theme.Soft : Theme.Text).ShrinkToFit().Centered(),
            mark?.AlignSelf(Alignment.Center),
        });
    }
}
