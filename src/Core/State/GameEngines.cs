using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>The engine being made; id 0 is none.</summary>
public sealed class MyEngineProject : StudioWorkRecord
{
    public int id;
    public string name = "";
    public string icon = "";
    public int degree;
    [Unread] public int cost;
    public int days;
    public int bugs;
    public int bugFixCost; // of the next search for bugs; 0 before the first
    public int[] values = new int[5];
}

/// <summary>An engine that games can be made with.</summary>
public sealed class GameEngine
{
    public int id;
    public string name = "";
    public string icon = "";
    public bool unlock;
    public int[] qualityList = new int[5]; // percent
    public int commision; // percent of every sale for its owner
    public int cost;
}

/// <summary>A technique that an engine can be given.</summary>
public sealed class GameEngineTechs
{
    public int TechId;
    public int unlock;
    public int unLockLv;
    public int devCost;
    public int devDays;
    public int type;
    public int nameId;
    public int costPoints;
}

/// <summary>A branch of the tech tree.</summary>
public sealed class GameCompanyTech
{
    public int TechId;
    public int kind; // 1 a type of game, 2 a content, 3 a quality
    [Unread] public int qualityType;
    [Unread] public double qualityPara;
    public int unlock;
}

/// <summary>The research under way; id 0 is none.</summary>
public sealed class GameCompanyInDev : StudioWorkRecord
{
    public int id;
    public string name = "";
    public int kind; // 1 to 3 a branch of the tech tree, 4 an engine technique
    public int days;
    public int degree; // 0 to 100
}
