using LanternStreet.Engine.Audit;
using LanternStreet.Game.Shopping;

namespace LanternStreet.Tests.Shopping;

public class ShopPanelTests
{
    const int ShelfTabCount = 6;

    [Theory]
    [InlineData(Language.Simplified, 0)] // with refusals
    [InlineData(Language.English, 0)]
    [InlineData(Language.English, 100_000)]
    public void The_card_of_every_good_and_book_has_room_for_its_texts(Language language, long money)
    {
        var game = TestGame.Create();
        game.SetLanguage(language);
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = money;
        var shop = new ShopPanel(game);
        shop.Open();
        game.Advance(1);

        for (var tab = 0; tab < ShelfTabCount; tab++)
        {
            shop.ChangeList(tab);
            var items = shop.All<Pressable>().Where(item => item.Name == "shelf.item").ToArray();
            Assert.NotEmpty(items);
            foreach (var item in items)
            {
                item.Pressed!();
                game.Advance(.05);
                Assert.Empty(StageAudit.FindTruncatedTexts(game));
            }
        }
    }
}
