using LanternStreet.Game.DevTools.Cheats;
using LanternStreet.Game.Ecommerce;
using LanternStreet.Game.GameCompany;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The developer panels.</summary>
sealed class CheatPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("developer-panel", Street, game => new test1(game)),
        new("developer-studio", Studio, game => new GCTest(game, _ => { })),
        new("developer-shop", Shop, game => new BCTest(game, () => { })),
    ];

    static StudioScene Studio(GameStage game)
    {
        SampleStudio.Mature(game);
        return new StudioScene(game);
    }

    static ShopScene Shop(GameStage game)
    {
        SampleShop.Mature(game);
        return new ShopScene(game);
    }

    static MapScene Street(GameStage game)
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        return new MapScene(game);
    }
}
