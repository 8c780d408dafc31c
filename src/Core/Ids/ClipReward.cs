namespace LanternStreet.Core.Ids;

/// <summary>The rewards of sponsors' clips that have a supply of their own. The others are only named where they are given.</summary>
public static class ClipReward
{
    public const string Diamonds = "AD_Diamond10";
    public const string Revival = "AD_Relive";
    public const string ExamAgain = "AD_ExamAgain";
    public const string Phone = "AD_Phone";
    public const string InvestmentSale = "AD_InvestSell";
    public const string CompanyInvestmentSale = "AD_CompanyInvestSell";
}
