namespace LanternStreet.Core.GameCompany;

/// <summary>What the end of a game's development has brought. Everything in it has already been applied.</summary>
/// <param name="Game">The game that is now on sale, or null if it was given up.</param>
/// <param name="LostFans">The fans who left because the game was too like earlier ones.</param>
public sealed record GameRelease(OnSaleProject? Game, int LostFans, IReadOnlyList<QualityGain> Qualities);
