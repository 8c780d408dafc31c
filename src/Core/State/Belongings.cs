using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>One kind of goods held, in the backpack or among the owned things.</summary>
public sealed class Prop
{
    public int propId;
    [Range(0, 1_000_000)] public int propHeld;
    public bool isNew = true;
    public int stallPrice;  // price at the street stall
    public int stallNum; // number offered at the street stall
}

/// <summary>Today's stock of one good in the shop.</summary>
public sealed class MyShop
{
    public int id;
    [Unread] public int tabType;
    [Unread] public int shopType;
    public int amount;
    [Unread] public bool isNew = true;
    public int onSale = -1; // -1: not yet taken from the goods table
    [Unread] public int showVideos;
    public bool costDiamond;
}

/// <summary>A book of the library, owned or not.</summary>
public sealed class MyBook
{
    public int id;
    [Unread] public int currTime;
    public bool isOwn;
}

/// <summary>A novel that the player writes.</summary>
public sealed class Novel
{
    public string name = "";
    public int type;
    public int num;
    public int numMax;
    public int chapterNum;
    public int waitSentChapterNum;
    public bool isFin;
}

/// <summary>The dog or the cat.</summary>
public sealed class MyPet
{
    public int id;
    public int type;
    public int status; // a PetStatus
    public int hp;
    public int pressValue; // pressure that playing takes away
    public int playTimes; // left today, like feedTimes and treatTimes
    public int feedTimes;
    public int treatTimes;
    public bool statusChanged; // has grown hungry today
}

/// <summary>When a limited reward was last taken, or the clip of a week watched.</summary>
public sealed class RewardDay
{
    public string reward = ""; // a ClipReward.Name, or SponsorClipRules.ClipOfWeek
    public int day; // of the game, counted from the year 0
}
