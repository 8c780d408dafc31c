namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>Converts the kind of a star to the attribute that it raises.</summary>
public static class AttrEnumExtensions
{
    public static AttributeKind ToAttribute(this AttrEnum kind) => kind switch
    {
        AttrEnum.LEAD => AttributeKind.Leader,
        AttrEnum.IQ => AttributeKind.Iq,
        AttrEnum.SOCIAL => AttributeKind.Social,
        AttrEnum.FORESIGHT => AttributeKind.Foresight,
        AttrEnum.PASSION => AttributeKind.Passion,
        _ => throw new ArgumentOutOfRangeException(nameof(kind), kind, null),
    };
}
