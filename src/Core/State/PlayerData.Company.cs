namespace LanternStreet.Core.State;

public partial class PlayerData
{
    public string myCompanyName = "";
    public int myCompanyType; // 0 no company, 1 online shop, 2 game company
    public int createCompanys; // founded so far
    public GameCompanyBase gameCompanyBase = new();
    public BusinessCompanyBase businessCompanyBase = new();
    public List<MyCompanyTask> myCompanyTasks = [];
    public bool clickMyCompanyBtn;
}
