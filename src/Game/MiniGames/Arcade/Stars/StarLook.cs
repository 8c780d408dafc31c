using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>
/// How the kinds are told apart: by the colour and the sign of their ability, and by a shape of their own.
/// </summary>
static class StarLook
{
    const float SignSize = .36f;
    const float SignDrop = .02f;

    static readonly (string Shape, Talent Talent)[] looks =
    [
        ("stars/lead", TalentOf(AttributeKind.Leader)),
        ("stars/iq", TalentOf(AttributeKind.Iq)),
        ("stars/social", TalentOf(AttributeKind.Social)),
        ("stars/foresight", TalentOf(AttributeKind.Foresight)),
        ("stars/passion", TalentOf(AttributeKind.Passion)),
    ];

    public static Talent Talent(this AttrEnum kind) => looks[(int)kind].Talent;

    /// <summary>A star around a point.</summary>
    public static void Star(this SKCanvas canvas, AttrEnum kind, float x, float y, float size)
    {
        var (shape, talent) = looks[(int)kind];
        canvas.DrawArt(shape, SKRect.Create(x - size / 2, y - size / 2, size, size));
        canvas.Icon(talent.Icons[0], x, y + size * SignDrop, size * SignSize, SKColors.White);
    }

    /// <summary>What is left of a star for a moment.</summary>
    public static ParticleStyle Dust(this AttrEnum kind)
    {
        var color = kind.Talent().Color;
        return ParticleStyle.Stars with
        {
            Colors = [color, color.Lighten(.35f), SKColors.White],
            Lifetime = (.35f, .8f),
            Size = (10, 24),
            Speed = (120, 420),
        };
    }

    /// <summary>Points on their way to the score.</summary>
    public static ParticleShape Number(int points)
    {
        var number = Paragraph.Layout($"{points}", TextStyle.Head, Language.English);
        return (canvas, _, color) =>
        {
            number.Draw(canvas, 0, 2 - number.Height / 2, Theme.Shadow.Fade(.7f), Align.Center);
            number.Draw(canvas, 0, -number.Height / 2, color, Align.Center);
        };
    }

    static Talent TalentOf(AttributeKind kind) => Shell.Readouts.Talent.For(kind);
}
