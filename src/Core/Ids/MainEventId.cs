namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table MainEvent that code names. "Rich" marks the twin of a row for the rich birth.</summary>
public static class MainEventId
{
    public const int DadFirstVisit = 10001;
    public const int DadGivesCart = 10004;
    public const int DadSecondVisit = 11001;
    public const int PhoneStall = 11002;
    public const int PhoneEarned = 11004;
    public const int PhoneFromDad = 11005;
    public const int SellMarrows = 100069;
    public const int FatherFirstVisit = 200001;
    public const int FatherEnvelope = 200002;
    public const int FatherSecondVisit = 200004;
    public const int AuntAsksForPapers = 400002;
    public const int AuntFirstInspection = 400003;
    public const int AuntSecondInspection = 400004;
    public const int AuntAsksForPhone = 400005;
    public const int AuntReturns = 400014;
    public const int AuntReturnsWithSoup = 400018;
    public const int MonkeyFirstVisit = 500007;
    public const int MonkeyPledges = 500024;
    public const int GrannyHouPledges = 500026;
    public const int AuntieHuaPledges = 500031;
    public const int RichMonkeyFirstVisit = 600007;
    public const int RichMonkeyPledges = 600024;
    public const int RichGrannyHouPledges = 600026;
    public const int RichAuntieHuaPledges = 600031;
    public const int InsurerFirstVisit = 900001;
    public const int InsuranceOffer = 900008;
    public const int InsurancePayout = 900016;
}
