namespace LanternStreet.Core.GameCompany;

/// <summary>What the game company is working on. It works on one thing at a time.</summary>
public enum StudioWork
{
    None = 0,
    Game = 1,
    Engine = 2,
    Research = 3,
}
