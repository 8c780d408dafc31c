namespace LanternStreet.Game.Social;

/// <summary>How something that can be done with somebody looks, and what happens then.</summary>
/// <param name="Icon">What its card shows.</param>
/// <param name="Color">The colour of the card.</param>
/// <param name="Do">What happens.</param>
sealed record NpcActionDefinition(string Icon, SKColor Color, Action<NPCActive> Do)
{
    const int NoPresents = 68501;

    /// <summary>All that is possible. Who offers what, and from which heart on, stands in the contact's row.</summary>
    public static readonly IReadOnlyDictionary<ActionName, NpcActionDefinition> All = new Dictionary<ActionName, NpcActionDefinition>
    {
        [ActionName.Hello] = new("smile", Theme.Gold, active => active.Hello()),
        [ActionName.GiveGift] = new("gift", Theme.Main, active => active.GiveGift())
        {
            MissingIn = game => game.DataManager.Backpack.Presents.Any() ? 0 : NoPresents,
        },
    };

    /// <summary>The text that says what the role lacks for it, 0 for nothing.</summary>
    public Func<GameStage, int> MissingIn { get; init; } = _ => 0;
}
