namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table Contact that code names, by what the person is in the game.</summary>
public static class ContactId
{
    // The parents of a poor and of a rich family.
    public const int Dad = 17;
    public const int Mum = 18;
    public const int Father = 20;
    public const int Mother = 21;

    // People who work in a building.
    public const int Shopkeeper = 23;
    public const int Barkeeper = 24;
    public const int Doctor = 25;
    public const int Coach = 26;
    public const int Librarian = 27;
    public const int NetCafeOwner = 28;
    public const int EstateAgent = 29;
    public const int Banker = 30;
    public const int Professor = 31;
    public const int TravelGuide = 32;
    public const int LogisticsBoss = 33;
    public const int NewspaperBoss = 34;
    public const int Recruiter = 35;
    public const int GameStudioBoss = 36;
    public const int DesignSecretary = 37;
    public const int DesignBoss = 38;
    public const int CafeOwner = 39;
    public const int ExchangeAttendant = 40;
    public const int JobMarketHost = 41;
    public const int Gatekeeper = 42;
    public const int Projectionist = 43;

    // Others.
    public const int Hopper = 1;
    public const int GrannyPlum = 8;
    public const int GrannyHou = 44;
    public const int AuntieHua = 45;
    public const int FirstAssistant = 53;
    public const int Bean = 2;
    public const int RadioHost = 4;
    public const int Postman = 6;
    public const int Angler = 7;
    public const int TeaLady = 9;
    public const int ClassMonitor = 10;
    public const int Courier = 12;
    public const int Guide = 59;
    public const int Twins = 61;
    public const int UncleWhale = 62;
    public const int TofuSeller = 60;
    public const int Grandmother = 63;
    public const int WindmillOwner = 16;
}
