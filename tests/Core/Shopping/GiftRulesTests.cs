namespace LanternStreet.Tests.Core.Shopping;

/// <summary>The daily gift, the prize wheels and the coin shop.</summary>
public class GiftRulesTests
{
    readonly MovableClock clock = new();
    readonly MemorySettings settings = new();
    readonly DataManager life;

    public GiftRulesTests()
    {
        life = DataManager.NewLife(TestLife.CreateLife().GameData, new SilentShell(), clock, new Random(1));
        Player.Diamonds = 0;
        Player.point = 0;
        Player.money = 0;
    }

    PlayerData Player => life.PlayerData;

    [Theory]
    [InlineData(new[] { 0, 0 }, 1, "0", 2, 0)] // the second claim of a day is refused
    [InlineData(new[] { 0, 2 }, 1, "02", 2 + 2 + 5, 0)] // a missed day stays unclaimed
    [InlineData(new[] { 0, 1 }, 3, "01", 6 + 5, 15)] // a clip does not multiply the bonus
    [InlineData(new[] { 0, 1, 2, 3, 4, 5, 6 }, 1, "0123456", 12 + 5 + 10, 20)]
    [InlineData(new[] { 0, 7 }, 1, "0", 2 + 2 + 5, 0)] // a new cycle, but the bonus counts on
    [InlineData(new[] { 0, -1 }, 1, "0", 2, 0)] // the date was set back
    public void Signing_in_follows_the_real_calendar(int[] days, int times, string claimed, int diamonds, int points)
    {
        // The first claim is a minute before midnight, and the others are early in the day.
        var firstMorning = clock.Now.AddHours(-23);
        life.SignIn.Claim(times);
        foreach (var day in days.Skip(1))
        {
            clock.Now = firstMorning.AddDays(day);
            life.SignIn.Claim(times);
        }

        Assert.Equal((claimed, diamonds, points), (Player.SignDayList, Player.Diamonds, Player.point));
    }

    [Fact]
    public void A_date_that_was_set_back_blocks_no_gift_for_long_and_moving_it_to_and_fro_brings_none()
    {
        var shop = new CoinShopRules(life, settings);
        var money = CoinShopRules.Offers.Single(offer => offer.Gift == CoinShopGift.Money);
        var today = clock.Now;
        var wrongDate = today.AddYears(10);
        foreach (var now in new[] { wrongDate, today, wrongDate, today }) TakeGifts(now);
        Assert.Equal((1, 2000), (Player.SignDays, Player.money));

        // The next real day is one in the game too, and then only the real calendar counts.
        life.ChangeDate(0, 0, 1, 0, 0);
        Player.money = 0;
        foreach (var days in new[] { 0, 0, 1, 2 }) TakeGifts(today.AddDays(days));
        Assert.Equal((4, 6000), (Player.SignDays, Player.money));

        void TakeGifts(DateTimeOffset now)
        {
            clock.Now = now;
            life.SignIn.Claim();
            shop.Claim(money);
        }
    }

    [Fact]
    public void A_clip_pays_the_daily_coins_also_after_the_date_was_set_back()
    {
        var shop = new CoinShopRules(life, settings);
        var money = CoinShopRules.Offers.Single(offer => offer.Gift == CoinShopGift.Money);
        var today = clock.Now;
        clock.Now = today.AddDays(9);
        shop.Claim(money);
        life.ChangeDate(0, 0, DataManager.DaysPerWeek, 0, 0);
        clock.Now = today;

        life.SponsorClips.Watch("bank", money.Reward);

        Assert.True(shop.Claim(money));
    }

    [Fact]
    public void A_wheel_wins_by_the_fifth_spin_and_never_stops_on_a_prize_without_giving_it()
    {
        const int Visits = 2000;
        var longVisits = 0;
        for (var visit = 0; visit < Visits; visit++)
        {
            Player.Diamonds = 5 * PrizeWheel.DiamondsPerSpin;
            var wheel = new RichCardWheel(life, settings);
            while (!wheel.IsWon)
            {
                bool[] prizes = [.. Enumerable.Range(0, PrizeWheel.SectorCount).Select(wheel.IsPrize)];
                Assert.Equal(PrizeWheel.Chances[wheel.ProLevel], prizes.Count(isPrize => isPrize));
                var sector = Assert.NotNull(wheel.Spin());
                Assert.Equal(wheel.IsWon, prizes[sector]);
            }
            Assert.Null(wheel.Spin());
            if (Player.Diamonds == 0) longVisits++;
        }

        Assert.Equal(Visits, settings.GetNumber(RichCardWheel.RichCardsKey));
        // Four spins are lost with a chance of (11/12)³ × 10/12 = 0.64.
        Assert.InRange((double)longVisits / Visits, .60, .68);
    }

    [Fact]
    public void Each_offer_gives_what_it_names_and_a_daily_one_only_once_a_day()
    {
        life.OpenCashFlow();
        var shop = new CoinShopRules(life, settings);
        foreach (var offer in CoinShopRules.Offers)
        {
            var before = shop.AmountHeld(offer.Gift);
            life.SponsorClips.Watch("clip", offer.Reward);
            shop.Claim(offer);
            shop.Claim(offer);
            Assert.Equal(before + offer.Amount * (offer.LastUseKey == null ? 2 : 1), shop.AmountHeld(offer.Gift));
        }
        Assert.Equal(2000, Player.dayCashFlow.income);

        clock.Now = clock.Now.AddMinutes(2);
        Assert.All(CoinShopRules.Offers, offer => Assert.Null(shop.RefusalOfClaim(offer)));
    }

    sealed class MovableClock : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2029, 12, 30, 23, 59, 0, TimeSpan.Zero);

        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
        public override DateTimeOffset GetUtcNow() => Now;
    }
}
