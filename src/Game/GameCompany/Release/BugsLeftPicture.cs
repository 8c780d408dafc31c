using LanternStreet.Game.MiniGames.Arcade.Bugs;

namespace LanternStreet.Game.GameCompany.Release;

/// <summary>A page of code with the duck and the ladybirds that are still in it. Each stands for three bugs.</summary>
sealed class BugsLeftPicture : Element
{
    const float PictureHeight = 220;
    const float LadybirdSize = 62;
    const float DuckSize = 116;
    const float DuckMargin = 150;
    const int Columns = 10;
    const int Rows = 3;
    const int MaxLadybirds = Columns * Rows;

    /// <summary>Has no common divisor with the number of cells, so that every cell has its turn.</summary>
    const int CellStep = 7;

    readonly int ladybirds;

    /// <param name="ladybirds">How many must run past the duck until no bug is left.</param>
    public BugsLeftPicture(int ladybirds)
    {
        this.ladybirds = Math.Min(ladybirds, MaxLadybirds);
        BitmapCacheMargin = 0;
    }

    protected override SKSize Measure(float width) => new(width, PictureHeight);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(Bounds, Corner.Picture), antialias: true);
        BugSprites.DrawPaper(canvas, Width, Height, scrolled: 0);
        var cellWidth = (Width - DuckMargin - 1.5f * LadybirdSize) / Columns;
        for (var i = 0; i < ladybirds; i++)
        {
            // One to a cell, a little off its middle. The cells fill in a scattered order.
            var cell = i * CellStep % MaxLadybirds;
            var x = LadybirdSize + (cell % Columns + .5f) * cellWidth + i * 37 % 31 - 15;
            var y = (cell / Columns + .5f) * Height / Rows + i * 53 % 19 - 9;
            BugSprites.DrawLadybird(canvas, new SKPoint(x, y), LadybirdSize, kind: i, rotation: i * 71 % 90 - 45);
        }
        BugSprites.DrawDuck(canvas, new SKPoint(Width - DuckMargin / 2, Height / 2 + 10), DuckSize, rotation: 0);
        canvas.Restore();
        canvas.Frame(1, 1, Width - 2, Height - 2, Theme.Line, Corner.Picture, 2);
    }
}
