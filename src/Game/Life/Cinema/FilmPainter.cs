namespace LanternStreet.Game.Life.Cinema;

/// <summary>Draws any frame of a film, in a box of <see cref="FilmScript.Width"/> by <see cref="FilmScript.Height"/>.</summary>
public sealed class FilmPainter(FilmScript film)
{
    readonly Dictionary<FilmLayer, Figure> figures = [];

    public void Draw(SKCanvas canvas, float seconds)
    {
        var index = Math.Min((int)(seconds / film.ShotSeconds), film.Shots.Length - 1);
        var shot = film.Shots[index];
        var secondsInShot = seconds - index * film.ShotSeconds;
        var progress = Math.Min(1, secondsInShot / film.ShotSeconds);
        var zoom = ValueAt(shot.Zoom, progress, 1);

        canvas.Save();
        canvas.ClipRect(SKRect.Create(FilmScript.Width, FilmScript.Height));
        canvas.Scale(zoom, zoom, FilmScript.Width / 2, FilmScript.Height / 2);
        foreach (var layer in shot.Layers) DrawLayer(canvas, layer, progress, secondsInShot);
        canvas.Restore();
    }

    static float ValueAt(float[]? keys, float progress, float defaultValue) => keys switch
    {
        null or [] => defaultValue,
        [var constant] => constant,
        [var first, var last] => float.Lerp(first, last, progress),
        _ => Ease.Curve(keys)(progress),
    };

    void DrawLayer(SKCanvas canvas, FilmLayer layer, float progress, float seconds)
    {
        var opacity = ValueAt(layer.Opacity, progress, 1);
        var scale = ValueAt(layer.Scale, progress, 1);
        if (opacity <= 0 || scale <= 0) return;

        if (opacity < 1) canvas.SaveLayer(Ink.Fill(SKColors.White.Fade(opacity)));
        else canvas.Save();
        canvas.Translate(ValueAt(layer.X, progress, 0), ValueAt(layer.Y, progress, 0));
        canvas.RotateDegrees(ValueAt(layer.Turn, progress, 0));
        canvas.Scale(scale);
        if (layer.Person != null) DrawPerson(canvas, layer, layer.Person, seconds);
        if (layer.Picture != null)
        {
            if (layer.Facing < 0) canvas.Scale(-1, 1);
            canvas.DrawPicture(Art.Get(layer.Picture, colors: layer.Colors).Picture);
        }
        canvas.Restore();
    }

    void DrawPerson(SKCanvas canvas, FilmLayer layer, string personKey, float seconds)
    {
        if (!figures.TryGetValue(layer, out var figure))
        {
            var person = Wardrobe.Shared.GetPerson(personKey);
            if (layer.Holds != null) person.Extras.Add(layer.Holds);
            figure = new Figure(person) { Turn = layer.Facing, HasShadow = false };
            figures[layer] = figure;
        }
        figure.Freeze(layer.Do, seconds % figure.DurationOf(layer.Do));
        figure.Draw(canvas);
    }
}
