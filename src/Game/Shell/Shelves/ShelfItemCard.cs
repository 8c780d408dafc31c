using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Shell.Shelves;

/// <summary>The card of the selected shelf item: purpose, effects, a Buy button, and a Use button if one is owned.</summary>
sealed class ShelfItemCard : SelectionCard
{
    /// <summary>High enough for most items, so that the Buy button stays in place when the selection changes.</summary>
    const float CommonHeight = 256;

    /// <summary>Whether the item's picture pulses, to suggest buying it.</summary>
    public bool IsHinted { get; init; }

    /// <summary>The item's picture. Animations such as flying to the bag start here.</summary>
    public ItemPicture Picture { get; }

    public ShelfItemCard(GameStage game, ShelfItem item)
        : this(game, item, new ItemPicture(item.PicturePath, ItemPicture.CardSize)) { }

    ShelfItemCard(GameStage game, ShelfItem item, ItemPicture picture)
        : base(picture, item.Name, item.Description, item.StockText)
    {
        Picture = picture;
        MinHeight = CommonHeight;
        ShowPurpose(item.Purpose);
        AddEffects(item.Effects.Select(effect => effect.ToChip()));

        var isRefused = item.RefusalText != "";
        var enabledKind = item.CostsDiamonds ? ButtonKind.Gem : ButtonKind.Main;
        var buyButton = new Button(game.Text(SharedTxt.Buy))
        {
            Name = "shop.buy",
            Kind = isRefused ? ButtonKind.Locked : enabledKind,
            Price = item.CostsDiamonds && isRefused ? null : item.Price,
            AllowsRapidPresses = item.IsBoughtInNumbers,
            IsDefaultFocus = true,
            Pressed = item.Buy,
        };
        var hint = item.LacksDiamonds ? game.Text(SharedTxt.WayToDiamonds)
            : isRefused || item.CostsDiamonds ? null
            : OverspendingWarning.Of(game, item.Cost);
        AddAction(buyButton, hint ?? item.RefusalText);

        if (item.Use != null) AddAction(SmallButton("shop.use", game.Text(Txt.UseFromBag), item.Use));
        else if (item.OpenBackpack != null) AddAction(SmallButton("shop.bag", game.Text(SharedTxt.OpenBag), item.OpenBackpack));
        // Keeps the room for the Use button, so that Buy does not move away from the pointer after a purchase.
        else if (!isRefused && hint == null) AddAction(new Column { FixedHeight = Pressable.MinTargetSize });
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (IsHinted) Picture.Pulse(.12f);
    }

    static Button SmallButton(string name, string text, Action pressed) =>
        new(text, small: true) { Name = name, Kind = ButtonKind.Secondary, IsCostly = true, Pressed = pressed };

    static class Txt
    {
        public const int UseFromBag = 745020;
    }
}
