using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>Petals in spring, leaves in autumn, snow in winter. They never fall in front of the signs.</summary>
sealed class SeasonParticleLayer : Node, ILit
{
    const int Leaves = 44;
    static readonly (float From, float To)[] Signs = [(326, 392), (696, 762)];

    readonly record struct Piece(float X, float Y, float Size, int Kind);

    readonly Piece[] pieces = new Piece[170];
    Season season;
    float time;

    public SeasonParticleLayer(Random dice)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        for (var i = 0; i < pieces.Length; i++)
            pieces[i] = new Piece(dice.Next(1960), dice.Next(1100), .6f + dice.NextSingle() * .8f, i);
    }

    public void Dress(Light light, Season season)
    {
        this.season = season;
        Visible = season != Season.Summer;
    }

    protected override void Update(float seconds)
    {
        time += seconds;
        if (Visible) Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        foreach (var piece in season == Season.Winter ? pieces : pieces[..Leaves])
        {
            var fall = (season == Season.Winter ? 70 : 45) * piece.Size;
            var x = (piece.X + MathF.Sin(time * piece.Size + piece.Kind) * 30 + time * 14) % 1960 - 20;
            var y = (piece.Y + time * fall) % 1100 - 10;
            if (Signs.Any(sign => y > sign.From && y < sign.To)) continue;
            if (season == Season.Winter) canvas.Dot(x, y, 1.6f + piece.Size * 2.2f, SKColors.White.Fade(.8f));
            else DrawLeaf(canvas, x, y, piece);
        }
    }

    void DrawLeaf(SKCanvas canvas, float x, float y, Piece piece)
    {
        var leaf = piece.Kind % 2 == 0 ? 0xe08a3cu : 0xffbd5cu;
        var color = season == Season.Spring ? Colors.Rgb(0xffc4d4, .9f) : Colors.Rgb(leaf, .95f);
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees((time * piece.Size + piece.Kind) * 57);
        canvas.DrawOval(0, 0, 6 * piece.Size, 3.2f * piece.Size, Ink.Fill(color));
        canvas.Restore();
    }
}
