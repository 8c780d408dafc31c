using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Finance.Office;

/// <summary>A floor of the Cloud Tower: its firm, and who is there, whoever runs it first. The lobby has no firm.</summary>
sealed record Storey(Employer? Firm, params int[] People)
{
    const int Tower = 16;
    const int Porter = 42;

    /// <summary>From the top down. Kites want wind, and parcels want no stairs.</summary>
    public static IReadOnlyList<Storey> All { get; } =
    [
        new(Employer.Of(5), 36, 35),
        new(Employer.Of(8), 38, 37),
        new(Employer.Of(7), 34),
        new(Employer.Of(6), 33),
        new(null, Porter),
    ];

    /// <summary>What the lift shows: the lobby is the first floor.</summary>
    public int Number => All.Count - All.ToList().IndexOf(this);

    public Spot Spot => Firm is { } firm
        ? new Spot(Tower, firm.Art, firm.Icon, firm.Color, People[0])
        : Spot.Of(Tower) with { Art = "tower" };

    public SKColor Color => Firm?.Color ?? Spot.Of(Tower).Color;

    public string Name(GameStage game)
    {
        var tower = game.GameData.AllSences.Find(Tower)!;
        return Firm?.Name(game) ?? game.GameData.Pick(tower.name, tower.name_cht, tower.name_eng);
    }

    /// <summary>Whether the role works there.</summary>
    public bool IsMine(GameStage game) => Firm != null && game.PlayerData is { isEmployee: true, job: { } job } && job.jobType == Firm.Line;
}
