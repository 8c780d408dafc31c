using LanternStreet.Game.Social.Phone;

namespace LanternStreet.Game.Social;

/// <summary>The texts about closeness that the contact's card, the action cards and the contacts book show.</summary>
static class ClosenessText
{
    /// <summary>A gain of closeness, such as "♥ +12", or a note that all hearts are full.</summary>
    public static string Gain(GameStage game, Npc npc, int closeness) => GainRange(game, npc, closeness, closeness);

    /// <summary>Like <see cref="Gain"/>, for a gain that depends on how the action goes. What does not fit into the next heart is left out.</summary>
    public static string GainRange(GameStage game, Npc npc, int lowest, int highest)
    {
        if (npc.Level >= ClosenessRules.MaxHearts) return game.Text(Txt.HeartsFull);
        var closeness = game.DataManager.Closeness;
        var missing = closeness.HeartSize(npc) > 0 ? closeness.MissingForHeart(npc) : int.MaxValue;
        if (lowest >= missing) return string.Format(game.Text(Txt.FillsHeart), missing);
        return lowest == highest ? $"♥ +{lowest}" : string.Format(game.Text(Txt.Range), lowest, Math.Min(highest, missing));
    }

    /// <summary>How much of the next heart is filled. Empty if all hearts are full.</summary>
    public static string Progress(GameStage game, Npc npc) => game.DataManager.Closeness.HeartSize(npc) is > 0 and var size
        ? string.Format(game.Text(Txt.ToNextHeart), $"{npc.close:#,0}", $"{size:#,0}")
        : "";

    /// <summary>Names the actions, calls and proposals that the next heart unlocks. Empty if there are none.</summary>
    public static string NextHeart(GameStage game, Npc npc)
    {
        if (NpcActionRules.HasTurnedAway(npc)) return "";
        var life = game.DataManager;
        var names = life.NpcActions.OpenedByNextHeart(npc).Select(NameOf).ToList();
        if (npc.Level + 1 == CallRules.HeartsToCall) names.Add(game.Text(PhoneTxt.Call));
        if (life.Proposals.OfNextHeart(npc) is { } proposal)
            names.Add(game.Text(proposal.Index == 0 ? PhoneTxt.Proposal : Txt.SecondProposal));
        return names.Count == 0 ? "" : string.Format(game.Text(Txt.NextHeartOpens), string.Join(" · ", names));

        string NameOf(ActionName action)
        {
            var name = life.GetButtonName((int)action);
            var needsMore = action == ActionName.Love && !life.RomanceConditions.MeetsAll(npc, action);
            return needsMore ? string.Format(game.Text(Txt.WithConditions), name) : name;
        }
    }

    static class Txt
    {
        public const int ToNextHeart = 740001;
        public const int NextHeartOpens = 741012;

        /// <summary>{0} is the confession, for which the player still lacks something besides the heart.</summary>
        public const int WithConditions = 741015;

        public const int HeartsFull = 742004;
        public const int Range = 742228;
        public const int SecondProposal = 744100;
        public const int FillsHeart = 744541;
    }
}
