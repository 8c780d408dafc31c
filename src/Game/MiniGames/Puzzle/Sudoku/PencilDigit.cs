namespace LanternStreet.Game.MiniGames.Puzzle.Sudoku;

/// <summary>The digits from 1 to 9 in pencil. They can be drawn up to any point of their line, to show them being written.</summary>
static class PencilDigit
{
    const float StepLength = .25f;

    /// <summary>The size of the field in which the paths are drawn.</summary>
    static readonly SKSize Field = new(10, 14.4f);

    static readonly Stroke[] Strokes =
    [
        new("M3.4,3.6 C4.6,2.8 5.6,1.8 6.2,.7 C6.1,5 5.9,9.4 5.6,13.7"),
        new("M1.6,3.6 C1.9,.3 7.8,-.1 8.1,3.4 C8.3,6.4 4,9.8 1.2,13.2 C4,12.5 6.6,12.9 9.1,12.7"),
        new("M1.9,1.9 C4,0 8.1,.4 7.7,3.5 C7.4,5.7 5.2,6.5 3.7,6.6 C6.6,6.4 8.9,7.9 8.5,10.3 C8,13.7 3.4,14.4 1.2,12"),
        new("M5.3,.8 C4.1,4 2.7,6.7 .9,9.2 C3.8,8.9 6.6,8.9 9.3,9 M7.1,5.7 C6.9,8.6 6.8,11 6.7,13.8"),
        new("M8.4,.9 C6.3,1 4.3,.9 2.5,1 C2.3,3 2.1,4.7 1.9,6.3 C4.2,4.9 8.8,5.2 8.7,9.1 C8.6,13.7 3.5,14.5 1.2,12.3"),
        new("M7.3,.8 C4,2.5 1.5,6.5 1.6,10 C1.8,14.6 8.5,14.7 8.6,10.2 C8.7,6.3 3.3,6.1 1.8,9.5"),
        new("M1.2,1.4 C4,1.3 6.5,1.1 9,.9 C6.9,5 5.1,9.1 4.1,13.8"),
        new("M7.8,2.7 C6.6,-.5 2,.4 2.2,3.5 C2.4,6.5 8.6,6.9 8.4,10.5 C8.2,14.5 1.6,14.3 1.6,10.7 C1.6,7.1 8.5,6.1 7.8,2.7"),
        new("M8.2,3.9 C7.4,-.1 1.8,.3 1.8,4.3 C1.8,8 7.4,7.8 8.2,3.9 C8.2,7.6 7.5,10.7 6.5,13.8"),
    ];

    /// <summary>Draws a digit centred on a point, and returns where the pencil is.</summary>
    /// <param name="progress">The part that is written, from 0 to 1.</param>
    public static SKPoint Draw(SKCanvas canvas, int digit, SKPoint center, float height, SKColor color, float progress = 1)
    {
        var stroke = Strokes[digit - 1];
        var scale = height / Field.Height;
        var corner = center - new SKSize(Field.Width * scale / 2, height / 2);
        var count = Math.Max(1, (int)(stroke.Points.Length * progress));
        canvas.Save();
        canvas.Translate(corner.X, corner.Y);
        canvas.Scale(scale);
        // Two lines that do not quite match look like graphite.
        using (var path = stroke.PathOf(count))
        {
            canvas.DrawPath(path, Ink.Stroke(color, 1.05f));
            canvas.Translate(.22f, .12f);
            canvas.DrawPath(path, Ink.Stroke(color.Fade(.35f), .95f));
        }
        canvas.Restore();
        var tip = stroke.Points[count - 1].Position;
        return corner + new SKSize(tip.X * scale, tip.Y * scale);
    }

    /// <summary>The line of a digit as many short steps.</summary>
    sealed class Stroke
    {
        /// <summary>Points along the line, and whether the pencil was lifted before each.</summary>
        public (SKPoint Position, bool IsLifted)[] Points { get; }

        public Stroke(string data)
        {
            using var path = SKPath.ParseSvgPathData(data);
            using var measure = new SKPathMeasure(path);
            var points = new List<(SKPoint, bool)>();
            do
            {
                var steps = (int)MathF.Ceiling(measure.Length / StepLength);
                for (var step = 0; step <= steps; step++)
                    points.Add((measure.GetPosition(measure.Length * step / steps), step == 0));
            }
            while (measure.NextContour());
            Points = [.. points];
        }

        public SKPath PathOf(int count)
        {
            using var builder = new SKPathBuilder();
            foreach (var (position, isLifted) in Points.Take(count))
            {
                if (isLifted) builder.MoveTo(position);
                else builder.LineTo(position);
            }
            return builder.Detach();
        }
    }
}
