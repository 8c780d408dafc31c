using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Travel;

/// <summary>The icon and the colour that stand for the main effect of a card's reward.</summary>
public sealed record RewardStyle(string Icon, SKColor Color)
{
    public static RewardStyle Of(Reward reward)
    {
        var attribute = AttributeStyle.All.FirstOrDefault(style => reward.Gains?[style.Kind] > 0);
        return reward switch
        {
            _ when attribute != null => new(attribute.Icons[0], attribute.Color),
            { props.Length: > 0 } => new("ticket", Theme.Gem),
            { money: > 0 } => new("coin", Theme.BrightGood),
            { health: > 0 } => new("pulse", Theme.BrightGood),
            _ => new("bolt", Theme.Soft),
        };
    }
}
