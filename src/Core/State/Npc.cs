using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>The player's relationship with one contact.</summary>
public sealed class Npc
{
    public int id;
    public bool Interacted; // today
    public int close; // closeness gathered at this level
    [Range(0, ClosenessRules.MaxHearts)] public int Level; // 0 a stranger
    [Range(-100, 100)] public int Shares; // percent of the player's company pledged
    public bool sayHello; // have met
    public int giftNum;
    public int toRaise; // a PledgeState
    public int raiseNum; // which of the contact's amounts
    public bool invest1;
    public bool invest2;
    public int treatNum;
    public int dateNum;
    public int gfState; // a RomanceState
    public int gfDays; // since the last gift, treat or date
    public int weddingDay; // the DataManager.Today of the wedding; 0 in lives that were married before it was noted
    public bool inBlackList;
    public List<int> unlockTopics = []; // liked topics that the player knows of
    public List<int> dullTopics = []; // topics that have led to a short talk
    public List<int> unlockDateTypes = [];
    public List<int> knownGifts = []; // favourite goods that the player knows of
    public List<int> knownOutings = []; // accepted OutingKind rows that the player knows of
    public List<int> declinedOutings = [];
    public List<int> knownConditions = []; // RomanceCondition values that the contact has named
    public int lastGift; // the good that the player has given last
    public bool hasWelcomed; // today, when the player came in
    public int offeredChat; // today's row of Chat, if its first line was heard
    public List<int> heardChats = []; // rows of Chat whose first line was heard on an earlier day
    public List<int> toldChats = []; // rows of Chat whose story was told
    public List<int> offeredTopics = []; // today's choice of ChatLike rows, kept so that looking again draws no others
    public int offeredHint; // today's hint at a story that is still to be told, kept for the same reason
    public List<int> offeredDates = []; // today's choice of OutingKind rows, kept for the same reason
    public bool called; // today
    public List<int> playedScenes = []; // treats (TreatText) and chats by phone (CallDia) take turns; the latest is last
    public int loanStatus; // a FriendLoanStatus
    public int loanDays;
    [Unread] public bool investorEvent;
}

/// <summary>The state of one NpcRelationBuff.</summary>
public sealed class MyNpcRelationBuff
{
    public int Id;
    public int status; // a RelationBuffStatus
}
