namespace LanternStreet.Core.Social;

/// <summary>What contacts like, and how much of it the player has found out by trying.</summary>
public sealed class LikingRules(DataManager life)
{
    /// <summary>Everything of one kind that a contact likes, known or not.</summary>
    public IEnumerable<Liking> AllOf(Npc npc, LikingKind kind)
    {
        if (life.GetContactById(npc.id) is not { } contact) return [];
        var ids = kind switch
        {
            LikingKind.Topic => contact.likeId,
            LikingKind.Gift => contact.giftID,
            _ => life.Outings.KindsAcceptedBy(contact),
        };
        return ids.Select(id => new Liking(kind, id));
    }

    /// <summary>Whether the player knows that a contact likes something.</summary>
    public bool IsKnown(Npc npc, Liking liking) => NotesOf(npc, liking.Kind).Contains(liking.Id);

    public string NameOf(Liking liking) => liking.Kind switch
    {
        LikingKind.Topic => life.GetCommonContentById(life.GameData.AllChatLikes.Find(liking.Id)?.likeId ?? 0),
        LikingKind.Gift => life.GetPropName(liking.Id),
        _ => life.GetTreatDateAction(liking.Id),
    };

    internal void Learn(Npc npc, Liking liking)
    {
        if (!IsKnown(npc, liking)) NotesOf(npc, liking.Kind).Add(liking.Id);
    }

    static List<int> NotesOf(Npc npc, LikingKind kind) => kind switch
    {
        LikingKind.Topic => npc.unlockTopics,
        LikingKind.Gift => npc.knownGifts,
        _ => npc.knownOutings,
    };
}
