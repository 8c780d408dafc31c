namespace LanternStreet.Core.GameCompany;

/// <summary>The end of a game's sale. The change of fans has already been applied.</summary>
public sealed record SaleResult(SoldProject Game, int FansChange);
