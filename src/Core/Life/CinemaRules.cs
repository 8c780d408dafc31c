namespace LanternStreet.Core.Life;

/// <summary>The cinema's programme and the audience's comments. Tickets are sold by <see cref="ServiceRules"/>.</summary>
public sealed class CinemaRules(DataManager life)
{
    /// <summary>How many comments fly past while a film runs.</summary>
    public const int CommentsPerFilm = 12;

    const int FilmsOnOffer = 4;

    /// <summary>Draws the films that are shown during one visit.</summary>
    public IReadOnlyList<Services> DrawProgramme()
    {
        var films = life.Services.At(PlaceId.Cinema).ToArray();
        var indexes = life.getNumbersInRange(0, films.Length, Math.Min(FilmsOnOffer, films.Length));
        return [.. indexes.Select(index => films[index])];
    }

    /// <summary>The comments on a film, in the player's language. A film with few of its own also gets those that fit any film.</summary>
    public IEnumerable<string> CommentsOn(Services film)
    {
        var ownLines = life.GameData.AllMovieLines.Where(line => line.movieId == film.id).ToList();
        var generalLines = ownLines.Count < CommentsPerFilm ? life.GameData.AllMovieLines.Where(line => line.movieId == 0) : [];
        return ownLines.Concat(generalLines).Select(GetMovieContent);
    }

    string GetMovieContent(MovieLines line) => life.GameData.Pick(line.content, line.content_cht, line.content_eng);
}
