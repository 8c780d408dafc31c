namespace LanternStreet.Game.Shell.Shelves;

/// <summary>An item on a shelf board: its picture above a tag with its name and price. Pressing it selects the item.</summary>
sealed class ShelfItemButton : Pressable
{
    /// <summary>The Y of the board's top edge, on which the item stands.</summary>
    public const float BoardY = PictureSize * (1 - ItemPicture.BelowGround) - 4;

    const float PictureSize = 132;
    const float RefusedOpacity = .6f;
    const float PriceIconSize = 24;

    readonly ItemPicture picture;

    public bool IsSelected { get; }

    protected override bool IsChoice => IsSelected;

    public ShelfItemButton(ShelfItem item, bool isSelected)
    {
        IsSelected = isSelected;
        Name = "shelf.item";
        picture = new ItemPicture(item.PicturePath, PictureSize) { Opacity = item.RefusalText == "" ? 1 : RefusedOpacity };
        CanShrink = true;
        CornerRadius = Corner.Picture;
        Add(new Column
        {
            picture.AlignSelf(Alignment.Center),
            PriceTag(item).Grow(),
        }.Grow().AlignSelf(Alignment.Stretch));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (IsSelected) picture.Float(5, 2.4f);
    }

    Column PriceTag(ShelfItem item) => new Column(0)
    {
        new Label(item.Name, TextStyle.Note.Strong).Centered().Grow(),
        new Row(Gap.Tiny)
        {
            new Icon(item.CostsDiamonds ? "gem" : "coin", PriceIconSize, item.CostsDiamonds ? Theme.Gem : Theme.Gold),
            new Label(item.Price, TextStyle.Body.Strong, item.CostsDiamonds ? Theme.Gem : Theme.Price),
            item.MainEffect?.ToShortChip(),
        }.AlignSelf(Alignment.Center),
    }.WithSurface(DrawTag, (Gap.Tight, Gap.Tiny));

    void DrawTag(SKCanvas canvas, Element tag)
    {
        canvas.Shadow(0, 0, tag.Width, tag.Height, Corner.Chip, 5, .18f, 3);
        canvas.Box(0, 0, tag.Width, tag.Height, IsSelected ? Colors.Rgb(0xfff1ea) : SKColors.White, Corner.Chip);
        if (!IsSelected && !Hovered) return;
        var borderColor = IsSelected ? Theme.Main : Theme.Main.Fade(.4f);
        canvas.Frame(1.5f, 1.5f, tag.Width - 3, tag.Height - 3, borderColor, Corner.Chip - 1, 3);
    }
}
