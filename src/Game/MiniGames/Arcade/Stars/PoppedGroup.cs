namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>Stars that were popped together, and what they are worth.</summary>
/// <param name="Attr">The kind whose attribute gains.</param>
public readonly record struct PoppedGroup(AttrEnum Attr, int Count)
{
    public int Score => PopStarRules.ScoreOf(Count);

    public int ScorePerStar => PopStarRules.ScorePerStar(Count);

    /// <summary>The points for the attribute of <see cref="Attr"/>.</summary>
    public int Gain => PopStarRules.AttributeGainOf(Count);

    /// <summary><see cref="Gain"/> for its attribute, and 0 for the others.</summary>
    public Attributes AttributeGains
    {
        get
        {
            var attribute = Attr.ToAttribute();
            var gain = Gain;
            return Attributes.From(kind => kind == attribute ? gain : 0);
        }
    }
}
