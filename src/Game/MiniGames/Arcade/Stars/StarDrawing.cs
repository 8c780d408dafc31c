using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>Draws stars and their effects. Each kind has its own shape, and the colour and icon of its attribute.</summary>
static class StarDrawing
{
    // As fractions of the star's size.
    const float IconSize = .36f;
    const float IconOffsetY = .02f;

    /// <summary>The size of a star that lies on a piece, as a fraction of the piece's.</summary>
    const float SizeOnPiece = .74f;

    static readonly Dictionary<AttrEnum, string> ArtByKind = new()
    {
        [AttrEnum.LEAD] = "stars/lead",
        [AttrEnum.IQ] = "stars/iq",
        [AttrEnum.SOCIAL] = "stars/social",
        [AttrEnum.FORESIGHT] = "stars/foresight",
        [AttrEnum.PASSION] = "stars/passion",
    };

    /// <summary>The name, colour and icons of the attribute that a kind raises.</summary>
    public static AttributeStyle StyleOf(this AttrEnum kind) => AttributeStyle.For(kind.ToAttribute());

    /// <summary>Draws a star centred on a point.</summary>
    /// <param name="canvas">The canvas.</param>
    /// <param name="kind">The star's kind.</param>
    /// <param name="x">The middle.</param>
    /// <param name="y">The middle.</param>
    /// <param name="size">The width and height of the star, or of what it lies on.</param>
    /// <param name="pieceArt">A picture on which the star lies, or null.</param>
    public static void DrawStar(this SKCanvas canvas, AttrEnum kind, float x, float y, float size, string? pieceArt = null)
    {
        if (pieceArt != null)
        {
            var color = (uint)kind.StyleOf().Color & 0xffffff;
            canvas.DrawArt(pieceArt, SKRect.Create(x - size / 2, y - size / 2, size, size), colors: $"--c:#{color:x6}");
            size *= SizeOnPiece;
        }
        canvas.DrawArt(ArtByKind[kind], SKRect.Create(x - size / 2, y - size / 2, size, size));
        canvas.Icon(kind.StyleOf().Icons[0], x, y + size * IconOffsetY, size * IconSize, SKColors.White);
    }

    /// <summary>The particles of a star that pops.</summary>
    public static ParticleStyle PopParticles(this AttrEnum kind)
    {
        var color = kind.StyleOf().Color;
        return ParticleStyle.Stars with
        {
            Colors = [color, color.Lighten(.35f), SKColors.White],
            Lifetime = (.35f, .8f),
            Size = (10, 24),
            Speed = (120, 420),
        };
    }

    /// <summary>The number that flies from a popped star to the score card.</summary>
    public static ParticleShape ScoreSprite(int score)
    {
        var text = Paragraph.Layout($"{score}", TextStyle.Head, Language.English);
        return (canvas, _, color) =>
        {
            text.Draw(canvas, 0, 2 - text.Height / 2, Theme.Shadow.Fade(.7f), Align.Center);
            text.Draw(canvas, 0, -text.Height / 2, color, Align.Center);
        };
    }
}
