using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping.Backpack;

/// <summary>One cell of the backpack: a pocket with a good in it and its name on it. The selected good is raised.</summary>
sealed class PocketView : Pressable
{
    public const float PocketHeight = 220;

    const float PictureSize = 140;
    const float FrontHeight = 92;
    const float SelectedLift = 8;
    const float HeartSize = 40;

    /// <summary>A name of so many letters can need a third line, and so is smaller.</summary>
    const int LongName = 31;

    readonly Element? content;
    readonly bool isSelected;

    protected override bool IsChoice => isSelected;

    /// <param name="picturePath">The picture of the good or book; null for an empty pocket, which cannot be pressed.</param>
    /// <param name="name">Its name.</param>
    /// <param name="count">The number of pieces.</param>
    /// <param name="isSelected">Whether it is the selected good.</param>
    /// <param name="isFavourite">Whether to mark it with a heart, as a favourite of the contact who gets a present.</param>
    public PocketView(
        string? picturePath = null, string name = "", int count = 0, bool isSelected = false, bool isFavourite = false)
    {
        this.isSelected = isSelected;
        CanShrink = true;
        FixedHeight = PocketHeight;
        CornerRadius = Corner.Card;
        Focusable = picturePath != null;
        Touchable = picturePath != null;

        var layers = new ZStack();
        if (picturePath != null)
        {
            var picture = new ItemPicture(picturePath, PictureSize);
            content = isFavourite ? new BadgeAnchor(picture, new IconTile("heart", HeartSize, Theme.Bad, round: true)) : picture;
            var padding = new Padding(0, isSelected ? 0 : SelectedLift, 0, 0);
            layers.Add(new Column { content }.Padding(padding).FixedHeight(PocketHeight).AlignSelf(Alignment.Center));
        }
        layers.Add(new Column { new Space(), CreateFront(name) }.FixedHeight(PocketHeight));
        if (count > 1) layers.Add(CountBadge(count));
        Add(layers.Grow());
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (isSelected) content?.Float(4, 2.4f);
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (isSelected) canvas.Frame(2, Height - FrontHeight + 2, Width - 4, FrontHeight - 4, Theme.Main, 18, 4);
        base.DrawOver(canvas);
    }

    static Column CreateFront(string name)
    {
        var (style, paddingAbove) = name.Length < LongName ? (TextStyle.Note, Gap.Block) : (TextStyle.Tiny, Gap.Tight);
        return new Column { Justify = Alignment.Center, FixedHeight = FrontHeight }
            .WithSurface(BackpackSurfaces.PocketFront, new Padding(Gap.Tight, paddingAbove, Gap.Tight, Gap.Tiny))
            .WithChildren(name == "" ? null : new Label(name, style.Strong).Centered());
    }

    /// <summary>The number of pieces, at the right above the pocket's front.</summary>
    static Column CountBadge(int count) => new Column { new Badge($"×{count}", Theme.Dark) }
        .Padding(new Padding(0, 0, Gap.Tiny, FrontHeight + Gap.Tiny))
        .AlignSelf(Alignment.End);
}
