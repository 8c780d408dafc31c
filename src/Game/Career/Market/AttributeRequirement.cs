using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Market;

/// <summary>The player's value of one attribute, and the value that a job requires.</summary>
readonly record struct AttributeRequirement(AttributeKind Kind, int Current, int Required)
{
    public bool IsMet => Current >= Required;

    /// <summary>How much of the required value the player has, from 0 to 1.</summary>
    public float Progress => Math.Min(1, (float)Current / Math.Max(1, Required));

    /// <summary>Both values, such as "80/120".</summary>
    public string ProgressText => $"{Current:#,0}/{Required:#,0}";

    public string Icon => AttributeStyle.For(Kind).Icons[0];

    public SKColor Color => AttributeStyle.For(Kind).Color;

    public string Name(GameStage game) => game.Text(AttributeStyle.For(Kind).NameTextId).Trim();

    /// <summary>A job's requirements for all five attributes.</summary>
    public static IEnumerable<AttributeRequirement> Of(PlayerData player, Job job) =>
        Attributes.Kinds.Select(kind => new AttributeRequirement(kind, player.Attributes[kind], job.RequiredAttributes[kind]));
}
