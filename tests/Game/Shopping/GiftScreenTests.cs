using LanternStreet.Game.Exam.Dressing;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shopping.CoinShop;
using LanternStreet.Game.Shopping.Wheels;

namespace LanternStreet.Tests.Shopping;

/// <summary>The daily gift, the prize wheels and the coin shop, reached as a player reaches them.</summary>
public class GiftScreenTests
{
    const double ClipSeconds = ZumoVideo.Seconds + 2;
    const double SpinSeconds = 5;

    readonly GameStage game = TestGame.Create();

    public GiftScreenTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.seasonTip = int.MaxValue;
        Player.Diamonds = 0;
        Player.weeks = 1; // there are clips
        game.LoadScene(SceneName.Map);
        game.Advance(1);
    }

    PlayerData Player => game.PlayerData;

    [Fact]
    public void A_clip_triples_the_daily_gift_and_the_badge_disappears()
    {
        Assert.Contains("1", game.Get("hud.sign").Texts());
        game.Press("hud.sign");
        game.PressClipButton(ClipSeconds);

        Assert.Equal(6, Player.Diamonds);
        Assert.Null(game.Root.Find("sign.claim"));
        Assert.DoesNotContain("1", game.Get("hud.sign").Texts());
    }

    [Fact]
    public void Without_diamonds_the_wheel_offers_a_clip_and_cannot_be_left_while_it_turns()
    {
        game.Press("hud.sign");
        game.Press("sign.wheel");
        game.Press("wheel.spin");
        game.PressClipButton(ClipSeconds);
        game.Press("wheel.spin");
        game.PressKey(Key.Escape);

        Assert.IsType<RichCardPanel>(game.Popups.Top);
        Assert.Equal(DataManager.DiamondsForClip - PrizeWheel.DiamondsPerSpin, Player.Diamonds);
    }

    [Fact]
    public void The_agent_offers_the_wheel_until_its_ticket_is_won()
    {
        Player.AgentHouseTicket = HouseTicketWheel.Offered;
        Player.Diamonds = 5 * PrizeWheel.DiamondsPerSpin;
        new AgentPanel(game).Open();
        game.Press("agent.wheel");
        while (game.Popups.Top is HouseTicketPanel) game.Press("wheel.spin", SpinSeconds);

        Assert.IsType<GetRewardPanel>(game.Popups.Top);
        Assert.Equal(1, game.DataManager.getProp2NumById(GoodsId.HouseTicket));
        Assert.Null(game.Root.Find("agent.wheel"));
    }

    [Fact]
    public void Every_offer_pays_after_its_clip()
    {
        var rules = new CoinShopRules(game.DataManager, game.CoreSettings);
        game.Press("hud.cash");
        foreach (var offer in CoinShopRules.Offers)
        {
            Player.rewardDays.Clear(); // a week later
            var before = rules.AmountHeld(offer.Gift);
            game.Press($"offer.{offer.Gift}");
            game.PressClipButton(ClipSeconds);
            game.PressKey(Key.Escape);

            Assert.Equal(before + offer.Amount, rules.AmountHeld(offer.Gift));
            Assert.Equal(offer.LastUseKey != null || offer.Gift == CoinShopGift.Diamonds, game.Root.Find($"offer.{offer.Gift}") == null);
        }
    }

    [Fact]
    public void The_dressing_room_opens_above_the_shop_and_returns_to_its_page()
    {
        game.Press("hud.cash");
        game.PressLabel(game.Text(CoinShopPanel.Txt.Cars));
        game.Press("car.2");
        game.PressLabel(game.Text(CoinShopPanel.Txt.Outfits));
        Assert.IsType<RoleSkinPanel>(game.Popups.Top);

        game.PressKey(Key.Escape);
        Assert.True(((Card)game.Get("car.2")).IsSelected);
        Assert.Equal(1, game.Front().All<Tabs>().Single().SelectedIndex);
    }
}
