using LanternStreet.Game.Social.Romance;

namespace LanternStreet.Game.Social;

/// <summary>The look and the handler of an action with a contact.</summary>
/// <param name="Icon">The icon of the card.</param>
/// <param name="Color">The colour of the card.</param>
/// <param name="Run">Shows the action. Only when the player commits to it does its rule use up today's meeting.</param>
sealed record NpcActionDefinition(string Icon, SKColor Color, Action<NPCActive> Run)
{
    /// <summary>The actions. A contact's table row says which of them it offers, and from which heart on.</summary>
    public static readonly IReadOnlyDictionary<ActionName, NpcActionDefinition> All =
        new Dictionary<ActionName, NpcActionDefinition>
        {
            [ActionName.Hello] = new("smile", Theme.Gold, active => active.Hello())
            {
                DescribeGain = (game, npc) => GainText(game, npc, ActionName.Hello),
            },
            [ActionName.GiveGift] = new("gift", Theme.Main, active => active.GiveGift())
            {
                DescribeGain = (game, _) => game.Text(Txt.GainDependsOnGift),
                DescribeBlocker = (game, _) => game.DataManager.Backpack.Presents.Any() ? null : game.Text(Txt.NoPresents),
            },
            [ActionName.Chat] = new("chat", Theme.Info, ChatAction.Run)
            {
                DescribeGain = ChatAction.DescribeGain,
                DescribeCost = ChatAction.DescribeCost,
                MaxHours = ChatAction.MaxHours,
            },
            [ActionName.Game] = new("scissors", Theme.Good, GameAction.Run)
            {
                DescribeGain = (game, npc) => UncertainGainText(game, npc, ActionName.Game),
                DescribeCost = GameAction.DescribeCost,
                DescribeBlocker = GameAction.DescribeBlocker,
            },
            [ActionName.Fundraising] = new("piggy", Theme.Gem, FundraisingAction.Run)
            {
                DescribeGain = FundraisingAction.DescribeGain,
                DescribeCost = FundraisingAction.DescribeCost,
            },
            [ActionName.Treat] = OutingAction.Define(ActionName.Treat, "noodles", Theme.Price),
            [ActionName.Date] = OutingAction.Define(ActionName.Date, "kite", Theme.Bad),
            [ActionName.Flirt] = RomanceAction.Flirt,
            [ActionName.Love] = RomanceAction.Love,
            [ActionName.Marry] = RomanceAction.Marry,
        };

    /// <summary>Returns what the player lacks for the action and where to get it, or null if nothing is lacking.</summary>
    public Func<GameStage, Npc, string?> DescribeBlocker { get; init; } = (_, _) => null;

    /// <summary>Returns a few words on what the action brings with a contact.</summary>
    public required Func<GameStage, Npc, string> DescribeGain { get; init; }

    /// <summary>Returns a few words on what the action costs. Empty if it is free.</summary>
    public Func<GameStage, Npc, string> DescribeCost { get; init; } = (_, _) => "";

    /// <summary>Returns the hours that the action takes at most. Those of an outing are shown when the player chooses its kind.</summary>
    public Func<GameStage, Npc, int> MaxHours { get; init; } = (_, _) => 0;

    /// <summary>The closeness that an action's table row brings, such as "♥ +12".</summary>
    public static string GainText(GameStage game, Npc npc, ActionName action) =>
        ClosenessText.Gain(game, npc, game.DataManager.NpcActions.GainOf(npc, action));

    /// <summary>The closeness of an action that can also bring none, such as "♥ +0 to 15".</summary>
    public static string UncertainGainText(GameStage game, Npc npc, ActionName action) =>
        ClosenessText.GainRange(game, npc, 0, game.DataManager.NpcActions.GainOf(npc, action));

    static class Txt
    {
        public const int NoPresents = 68501;
        public const int GainDependsOnGift = 740000;
    }
}
