namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>The phases of a bout.</summary>
public enum BoxingGameStates
{
    /// <summary>The two boxers are introduced. Only players without boxing points see it.</summary>
    InitCombat,
    StartRound,
    Fight,
    PlayerLoses,
    PlayerWins,
}
