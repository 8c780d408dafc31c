namespace LanternStreet.Core.Social;

/// <summary>What contacts like, and how much of it the player has found out by trying or from a hint.</summary>
public sealed class LikingRules(DataManager life)
{
    /// <summary>Everything of one kind that a contact likes, known or not.</summary>
    public IEnumerable<Liking> AllOf(Npc npc, LikingKind kind)
    {
        if (life.GetContactById(npc.id) is not { } contact) return [];
        IEnumerable<int> ids = kind switch
        {
            LikingKind.Topic => contact.likeId,
            LikingKind.Gift => contact.giftID,
            _ => life.Outings.KindsAcceptedBy(contact),
        };
        return ids.Select(id => new Liking(kind, id));
    }

    /// <summary>Whether the player knows that a contact likes something.</summary>
    public bool IsKnown(Npc npc, Liking liking) =>
        NotesOf(npc, liking.Kind).Contains(liking.Id)
        || (liking.Kind == LikingKind.Topic && npc.unlockTopics.Contains(liking.Id));

    public string NameOf(Liking liking) => liking.Kind switch
    {
        LikingKind.Topic => life.GetCommonContentById(life.GameData.AllChatLikes.Find(liking.Id)?.likeId ?? 0),
        LikingKind.Gift => life.GetPropName(liking.Id),
        _ => life.GetTreatDateAction(liking.Id),
    };

    /// <summary>The sentence that gives a liking away as a hint.</summary>
    public string DescribeHint(Npc npc, Liking hint) =>
        string.Format(life.GetCommonContentById(Txt.Hints[(int)hint.Kind]), life.GetContactNameById(npc.id), NameOf(hint));

    /// <summary>Reveals one liking after a wrong guess. Repeats a known one if none is left; null if there is none.</summary>
    internal Liking? GiveHint(Npc npc, LikingKind kind)
    {
        var all = AllOf(npc, kind).ToList();
        var unknown = all.FindAll(liking => !IsKnown(npc, liking));
        var candidates = unknown.Count > 0 ? unknown : all;
        if (candidates.Count == 0) return null;
        var hint = candidates[life.Random.Next(candidates.Count)];
        Learn(npc, hint);
        return hint;
    }

    internal void Learn(Npc npc, Liking liking)
    {
        if (!IsKnown(npc, liking)) NotesOf(npc, liking.Kind).Add(liking.Id);
    }

    static List<int> NotesOf(Npc npc, LikingKind kind) => kind switch
    {
        LikingKind.Topic => npc.hintedTopics,
        LikingKind.Gift => npc.knownGifts,
        _ => npc.knownOutings,
    };

    static class Txt
    {
        /// <summary>By <see cref="LikingKind"/>. {0} is the contact, {1} the thing.</summary>
        public static readonly int[] Hints = [741000, 741001, 741002];
    }
}
