using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.DevTools;

/// <summary>Finds buttons that cost something although the keyboard focus goes to them by itself. They need <see cref="Node.IsCostly"/>.</summary>
public class EnterTests
{
    const int Presses = 3;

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

    static string? FindCostlyPress(GalleryPage page)
    {
        var game = TestGame.Create();
        page.Show(game, game.Screen);
        game.Advance(1);
        for (var press = 0; press < Presses; press++)
        {
            var before = WhatCanBeSpent(game.PlayerData);
            var focus = game.Focus;
            game.PressKey(Key.Enter);
            if (before.Zip(WhatCanBeSpent(game.PlayerData)).Any(amount => amount.Second < amount.First)) return $"{page.Name}: {focus?.Name ?? $"{focus}"}";
        }
        return null;
    }

    static long[] WhatCanBeSpent(PlayerData player) =>
    [
        player.money, player.Diamonds, player.energy, player.point, player.WritingNumber, -player.hour, -(player.job?.id ?? 0),
        player.gameCompanyBase.funds, player.businessCompanyBase.funds, -player.gameCompanyBase.staffs.Sum(staff => (long)staff.salary),
    ];
}
