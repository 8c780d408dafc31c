namespace LanternStreet.Core.Rules;

/// <summary>How much a role can take.</summary>
public sealed partial class DataManager
{
    /// <summary>The energy of somebody who has slept well.</summary>
    public int MostEnergy => PlayerData.healthy + 20;

    /// <summary>The pressure under which the role breaks down.</summary>
    public int MostPressure => PlayerData.healthy / 10 + 100;
}
