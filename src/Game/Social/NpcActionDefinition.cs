namespace LanternStreet.Game.Social;

/// <summary>The look and the handler of an action with a contact.</summary>
/// <param name="Icon">The icon of the card.</param>
/// <param name="Color">The colour of the card.</param>
/// <param name="Run">Performs the action.</param>
sealed record NpcActionDefinition(string Icon, SKColor Color, Action<NPCActive> Run)
{
    /// <summary>The implemented actions. A contact's table row says which of them it offers, and from which heart on.</summary>
    public static readonly IReadOnlyDictionary<ActionName, NpcActionDefinition> All =
        new Dictionary<ActionName, NpcActionDefinition>
        {
            [ActionName.Hello] = new("smile", Theme.Gold, active => active.Hello())
            {
                DescribeGain = (game, npc) => $"♥ +{game.DataManager.NpcActions.GainOfHello(npc)}",
            },
            [ActionName.GiveGift] = new("gift", Theme.Main, active => active.GiveGift())
            {
                DescribeGain = (game, _) => game.Text(Txt.GainDependsOnGift),
                GetBlockerTextId = game => game.DataManager.Backpack.Presents.Any() ? null : Txt.NoPresents,
            },
        };

    /// <summary>
    /// Returns the id of the text that says what the player lacks for the action, or null if nothing is lacking.
    /// </summary>
    public Func<GameStage, int?> GetBlockerTextId { get; init; } = _ => null;

    /// <summary>Returns a few words on what the action brings with a contact.</summary>
    public required Func<GameStage, Npc, string> DescribeGain { get; init; }

    static class Txt
    {
        public const int NoPresents = 68501;
        public const int GainDependsOnGift = 740000;
    }
}
