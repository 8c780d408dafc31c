namespace LanternStreet.Core.GameCompany;

/// <summary>A great day of the game company. All its effects have been applied; it only remains to be shown.</summary>
public abstract record CompanyCeremony;
