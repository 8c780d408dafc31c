using LanternStreet.Game.MiniGames;
using LanternStreet.Game.MiniGames.Arcade.Ball;
using LanternStreet.Game.MiniGames.Arcade.Stars;

namespace LanternStreet.Game.Career.Work;

/// <summary>The picture of a shift's task: the game's board, with the employer's pieces and colour.</summary>
sealed class ShiftTaskCover(ShiftGame shiftGame, ShiftTask task) : Element
{
    /// <summary>The size for which the pictures are drawn.</summary>
    const float ArtWidth = 360;
    const float ArtHeight = 190;

    const float PieceDistance = 60;
    const float FirstPieceX = 60;
    const float FirstPieceY = 36;
    const float PieceSize = 58;

    static readonly SKRect ParcelBounds = SKRect.Create(158, 16, 80, 80);

    static readonly AttrEnum[][] Pieces =
    [
        [AttrEnum.FORESIGHT, AttrEnum.IQ, AttrEnum.LEAD, AttrEnum.LEAD, AttrEnum.SOCIAL],
        [AttrEnum.PASSION, AttrEnum.LEAD, AttrEnum.LEAD, AttrEnum.IQ, AttrEnum.PASSION],
        [AttrEnum.SOCIAL, AttrEnum.FORESIGHT, AttrEnum.PASSION, AttrEnum.FORESIGHT, AttrEnum.IQ],
    ];

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(SKRect.Create(Width, Height), Corner.Picture), antialias: true);
        canvas.Translate(Width / 2, Height / 2);
        canvas.Scale(Math.Max(Width / ArtWidth, Height / ArtHeight));
        canvas.Translate(-ArtWidth / 2, -ArtHeight / 2);
        if (shiftGame == ShiftGame.Stars) DrawPieces(canvas);
        else if (shiftGame == ShiftGame.Pipes) DrawArt(canvas, "shift/pipes");
        else DrawParcel(canvas);
        canvas.Restore();
    }

    void DrawPieces(SKCanvas canvas)
    {
        DrawArt(canvas, "shift/stars");
        for (var row = 0; row < Pieces.Length; row++)
        {
            for (var column = 0; column < Pieces[row].Length; column++)
            {
                var (x, y) = (FirstPieceX + column * PieceDistance, FirstPieceY + row * PieceDistance);
                canvas.DrawStar(Pieces[row][column], x, y, PieceSize, task.PieceArt);
            }
        }
    }

    void DrawParcel(SKCanvas canvas)
    {
        DrawArt(canvas, "shift/ball");
        canvas.DrawParcelBall(ParcelBounds, task);
    }

    /// <summary>Draws a picture in shades of the employer's colour.</summary>
    void DrawArt(SKCanvas canvas, string art)
    {
        var top = (uint)task.Color.Darken(.35f) & 0xffffff;
        var bottom = (uint)task.Color.Darken(.62f) & 0xffffff;
        canvas.DrawArt(art, SKRect.Create(ArtWidth, ArtHeight), colors: $"--top:#{top:x6};--bottom:#{bottom:x6}");
    }
}
