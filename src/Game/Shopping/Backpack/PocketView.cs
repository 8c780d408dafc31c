using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping.Backpack;

/// <summary>One cell of the backpack: a pocket with a good's icon in it. The selected icon is raised.</summary>
sealed class PocketView : Pressable
{
    public const float PocketHeight = 186;

    const float IconSize = 112;
    const float FrontHeight = 74;
    const float SelectedLift = 20;
    const float HeartSize = 40;

    readonly Element? icon;
    readonly bool isSelected;

    /// <param name="good">The good in the pocket; null for an empty pocket, which cannot be pressed.</param>
    /// <param name="count">The number of pieces.</param>
    /// <param name="isSelected">Whether it is the selected good.</param>
    /// <param name="isFavourite">Whether to mark it with a heart, as a favourite of the contact who gets a present.</param>
    public PocketView(Shop? good = null, int count = 0, bool isSelected = false, bool isFavourite = false)
    {
        this.isSelected = isSelected;
        CanShrink = true;
        FixedHeight = PocketHeight;
        CornerRadius = Corner.Card;
        Focusable = good != null;
        Touchable = good != null;

        var layers = new ZStack();
        if (good != null)
        {
            var tile = new IconTile(good.sprite, IconSize, ShelfItemFactory.ColorOf(good.shopId));
            icon = isFavourite ? new BadgeAnchor(tile, new IconTile("heart", HeartSize, Theme.Bad, round: true)) : tile;
            var padding = new Padding(0, isSelected ? 0 : SelectedLift, 0, 0);
            layers.Add(new Column { icon }.Padding(padding).FixedHeight(PocketHeight).AlignSelf(Alignment.Center));
        }
        layers.Add(new Column { new Space(), CreateFront(count) }.FixedHeight(PocketHeight));
        Add(layers.Grow());
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (isSelected) icon?.Float(4, 2.4f);
    }

    static Row CreateFront(int count) => new Row { Justify = Alignment.Center, FixedHeight = FrontHeight }
        .WithSurface(BackpackSurfaces.PocketFront, new Padding(0, Gap.Block, 0, 0))
        .WithChildren(count > 1 ? new Badge($"×{count}", Colors.Rgb(0x7a4527)) : null);
}
