namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>The choices of a new game, in the order in which they are made.</summary>
enum PlanStep
{
    Type,
    Content,
    Dimensions,
    Style,
    Size,
    Platform,
    Engine,
    Name,
}
