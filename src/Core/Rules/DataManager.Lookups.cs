using LanternStreet.Core.Data;
using LanternStreet.Core.State;

namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    public Job? GetJobById(int id) => GameData.AllJobs.Find(id);

    /// <summary>The pet that a good of the shop is.</summary>
    public Pet? GetPetDataById(int id) => GameData.AllPets.Find(id);

    /// <summary>Whether the role's company employs somebody for a job.</summary>
    public bool GetStaffByType(int t) => PlayerData.myCompanyType switch
    {
        BusinessCompanyType => PlayerData.businessCompanyBase.staffs.Exists(staff => staff.jobId == t),
        GameCompanyType => PlayerData.gameCompanyBase.staffs.Exists(staff => staff.jobId == t),
        _ => false,
    };

    /// <summary>Sets a new company its goals.</summary>
    public void InitCompanyTask() => PlayerData.myCompanyTasks =
        [.. GameData.AllCompanyTasks.Select(row => new MyCompanyTask { id = row.id, type = row.type })];

    /// <summary>The levels from which attributes count in a company: leadership, social, foresight, passion, IQ.</summary>
    public IReadOnlyList<int> GetPlayerAttrsInCompany() =>
        GameData.AllCompanyAttrs.Find(PlayerData.myCompanyType)?.attrList ?? [];

    /// <summary>Whether the shop has a good today.</summary>
    public bool GetShopOnsale(int id) => PlayerData.shopGoods.Exists(good => good.id == id && good.onSale == 1);

    /// <summary>What the table says about a good being on sale.</summary>
    public int GetShopListOnsale(int id) => GameData.AllGoods.Find(id)?.onSale ?? 0;
}
