using LanternStreet.Game.Shell;
using LanternStreet.Game.Shopping;

namespace LanternStreet.Game.DevTools;

/// <summary>The shop and what there is to do.</summary>
static class ShoppingPages
{
    public static readonly GalleryPage[] All =
    [
        new("shop-letters", stage => Visit(stage, firstDay: true, letters: true)),
        new("shop-news", stage => Visit(stage, firstDay: true, letters: false)),
        new("shop", stage => Visit(stage, firstDay: false, letters: false)),
    ];

    static MapScene Visit(GameStage stage, bool firstDay, bool letters)
    {
        var life = stage.PlayerData;
        (life.gameStatus, life.money, life.Diamonds) = (firstDay ? 7 : 0, 1860, 45);
        life.letters = letters ? [.. life.sentLetter] : [];
        new ShopPanel(stage).Open();
        return new MapScene(stage);
    }
}
