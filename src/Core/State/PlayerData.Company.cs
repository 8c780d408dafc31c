using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

public partial class PlayerData
{
    public string myCompanyName = "";
    [Range(CompanyType.None, CompanyType.GameCompany)] public int myCompanyType;
    public int createCompanys; // founded so far
    public GameCompanyBase gameCompanyBase = new();
    public BusinessCompanyBase businessCompanyBase = new();
    public List<MyCompanyTask> myCompanyTasks = [];
    public bool clickMyCompanyBtn;
    public bool isInOffice; // of the own company, when the life was saved
    public bool sleepsThroughDaysOff; // has agreed to it, as an owner
}
