namespace LanternStreet.Core.Ecommerce;

/// <summary>
/// The versions of the shop's app. A version takes <see cref="DaysPerVersion"/> days. After that customers complain about it, until
/// the next version is begun.
/// </summary>
public sealed class ShopAppRules(DataManager life)
{
    public const int DaysPerVersion = 112;
    const int DaysPerComplaint = 7;
    const double ReleaseTipSeconds = 6;

    // Places in BusinessCompanyBase.Develops.
    const int Started = 0;
    const int DaysLeft = 1;
    const int ComplaintDays = 2;
    const int Finished = 3;

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    /// <summary>The number of the latest version, finished or not; 0 without an app.</summary>
    public int Version => Shop.Develops[Started];

    /// <summary>The days until the latest version is finished, or 0.</summary>
    public int DaysToRelease => Shop.Develops[DaysLeft];

    public bool IsBuilding => DaysToRelease > 0;

    /// <summary>Whether the shop has a server, but no app yet.</summary>
    public bool NeedsFirstVersion => Shop.Servers > 0 && Version == 0;

    /// <summary>The reason why no version can be begun, or null.</summary>
    public Refusal? RefusalOfVersion()
    {
        if (Shop.Servers == 0) return Refusal.OfShop(BusinessCommonTxt.NoServer);
        return IsBuilding ? Refusal.OfShop(BusinessCommonTxt.IsBuilding) : null;
    }

    /// <summary>Begins the next version, which costs nothing.</summary>
    public void StartVersion()
    {
        if (RefusalOfVersion() != null) return;
        Shop.Develops = [Version + 1, DaysPerVersion, DaysPerVersion, 0];
    }

    /// <summary>Sets the days until the latest version is finished.</summary>
    internal void SetDaysLeft(int days)
    {
        Shop.Develops[DaysLeft] = days;
        if (days > 0) return;
        Shop.Develops[Finished] = 1;
        life.Shell.showTips(string.Format(life.GetCommonContentById(Txt.IsReleased), Version), ReleaseTipSeconds);
    }

    /// <summary>Daily: builds the latest version, or lets a customer complain about it once a week.</summary>
    internal void BusinessCompanyDevelopLogic()
    {
        if (Version == 0) return;
        if (IsBuilding)
        {
            SetDaysLeft(DaysToRelease - 1);
            return;
        }
        if (Shop.Develops[ComplaintDays] == 0)
        {
            Shop.Develops[ComplaintDays] = DaysPerVersion;
            return;
        }
        if (Shop.Develops[ComplaintDays] % DaysPerComplaint == 0) life.ShopComplaints.complainsLogic(ComplaintKind.App);
        Shop.Develops[ComplaintDays]--;
    }

    static class Txt
    {
        public const int IsReleased = 770028;
    }

    static class BusinessCommonTxt
    {
        public const int NoServer = 20008;
        public const int IsBuilding = 20009;
    }
}
