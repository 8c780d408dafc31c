namespace LanternStreet.Core.State;

/// <summary>The player's relationship with one contact.</summary>
public sealed class Npc
{
    public int id;
    public bool Interacted; // today
    public int close; // closeness gathered at this level
    public int Level; // 0 a stranger, 6 the closest
    public int Shares; // percent of the player's company pledged
    public bool sayHello; // have met
    public int giftNum;
    public int toRaise; // 0 not asked, 1 invests, 2 declined, 3 closed
    public int raiseNum; // which of the contact's amounts
    public bool invest1;
    public bool invest2;
    public int treatNum;
    public int dateNum;
    public int gfState; // 0 friend, 1 together, 2 parted, 3 married
    public int gfDays; // since the last gift, treat or date
    public bool inBlackList;
    public List<int> unlockTopics = [];
    public List<int> unlockDateTypes = [];
    public bool called; // today
    public int loanStatus; // 0 none, 1 the player owes money, 2 a call is due
    public int loanDays;
    public bool investorEvent;
}

/// <summary>The state of one NpcRelationBuff. It is active at status 2.</summary>
public sealed class MyNpcRelationBuff
{
    public int Id;
    public int status;
}
