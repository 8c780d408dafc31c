namespace LanternStreet.Core.GameCompany;

/// <summary>What a stage will bring to the game, if it starts like this.</summary>
/// <param name="Stations">The work at each station.</param>
/// <param name="JobPoints">The points for the people, up to 6: 2 for each station with somebody whose job it wants.</param>
/// <param name="Quality">The quality that the stage adds, with the engine's help.</param>
/// <param name="QualityBefore">The quality from earlier stages, with the engine's help.</param>
public sealed record StageForecast(IReadOnlyList<StationForecast> Stations, int JobPoints, double Quality, double QualityBefore)
{
    public double TotalQuality => QualityBefore + Quality;
}

/// <summary>The work at a station. Its quality is the product of the other values.</summary>
/// <param name="Skill">The company's level in this quality, and the chosen techniques.</param>
/// <param name="Ability">The ability of the people.</param>
/// <param name="Points">The attention that it gets.</param>
/// <param name="EngineFactor">What the engine adds, as a factor.</param>
public sealed record StationForecast(double Skill, int Ability, int Points, double EngineFactor)
{
    public double Quality => Skill * Ability * Points;
}
