using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.DevTools;

/// <summary>Finds buttons that cost something although the keyboard focus goes to them by itself. They need <see cref="Node.IsCostly"/>.</summary>
public class EnterTests
{
    const int Presses = 3;

    /// <summary>Until an hour of rest has passed.</summary>
    const double SecondsOfPaidHour = 3;

    /// <summary>Pages that focus something themselves, and those where time goes on anyway or has already been spent.</summary>
    static readonly string[] Exceptions =
    [
        "developer-", "ecom-working", "fizz-leaning", "home-bed", "stall-running", "street-door", "studio-working", "travel-", "writing-result",
    ];

    [Fact]
    public void Enter_alone_spends_nothing()
    {
        var pages = GalleryPage.All.Where(page => !Exceptions.Any(page.Name.StartsWith));
        var spending = pages.AsParallel().Select(FindCostlyPress).OfType<string>().ToList();
        Assert.True(spending.Count == 0, string.Join('\n', spending));
    }

    [Theory]
    [InlineData("reading-book", "reading.on")]
    [InlineData("reading-book", "reading.hours")]
    [InlineData("library-reading", "reading.on")]
    [InlineData("home-rest", "rest.hour")]
    [InlineData("shop", "shop.buy")]
    public void What_has_been_paid_is_repeated_only_after_another_Tab(string page, string button)
    {
        var game = Open(GalleryPage.All.Single(other => other.Name == page));
        while (game.Focus?.Name != button) game.PressKey(Key.Tab, thenWait: 0);
        game.PressKey(Key.Enter, thenWait: SecondsOfPaidHour);
        var left = WhatCanBeSpent(game.PlayerData);
        for (var press = 0; press < Presses; press++) game.PressKey(Key.Enter);
        Assert.Equal(left, WhatCanBeSpent(game.PlayerData));

        foreach (var key in new[] { Key.Tab, Key.Enter }) game.PressKey(key, thenWait: SecondsOfPaidHour);
        Assert.NotEqual(left, WhatCanBeSpent(game.PlayerData));
    }

    [Fact]
    public void A_written_letter_is_sealed_only_after_Tab_until_it_can_have_been_read()
    {
        foreach (var hasRead in new[] { false, true })
        {
            var game = Open(GalleryPage.All.Single(page => page.Name == "home-letters"));
            var letter = game.Popups.Top;
            for (var press = 0; press < 5; press++) game.PressKey(Key.Enter);
            Assert.Same(letter, game.Popups.Top);

            if (hasRead) game.Advance(10);
            else game.PressKey(Key.Tab);
            game.PressKey(Key.Enter);
            Assert.NotSame(letter, game.Popups.Top);
        }
    }

    static string? FindCostlyPress(GalleryPage page)
    {
        var game = Open(page);
        for (var press = 0; press < Presses; press++)
        {
            var before = WhatCanBeSpent(game.PlayerData);
            var focus = game.Focus;
            game.PressKey(Key.Enter);
            if (before.Zip(WhatCanBeSpent(game.PlayerData)).Any(amount => amount.Second < amount.First)) return $"{page.Name}: {focus?.Name ?? $"{focus}"}";
        }
        return null;
    }

    static GameStage Open(GalleryPage page)
    {
        var game = TestGame.Create();
        page.Show(game, game.Screen);
        game.Advance(1);
        return game;
    }

    static long[] WhatCanBeSpent(PlayerData player) =>
    [
        player.money, player.Diamonds, player.energy, player.point, player.WritingNumber, -player.hour, -(player.job?.id ?? 0),
        player.gameCompanyBase.funds, player.businessCompanyBase.funds, -player.gameCompanyBase.staffs.Sum(staff => (long)staff.salary),
    ];
}
