namespace LanternStreet.Core.GameCompany;

/// <summary>A finished engine, and what the company has learnt from it. Everything in it has already been applied.</summary>
/// <param name="Engine">The engine.</param>
/// <param name="OldLevel">The company's engine level before.</param>
/// <param name="OldProgress">The progress to the next level before.</param>
/// <param name="Gain">The progress that the engine brought. At the highest level it is 0.</param>
/// <param name="NeededProgress">The progress at which the old level ended.</param>
/// <param name="NewLevel">The engine level now.</param>
public sealed record EngineCompletion(
    GameEngine Engine, int OldLevel, int OldProgress, int Gain, int NeededProgress, int NewLevel);
