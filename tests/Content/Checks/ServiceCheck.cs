/*
 * Checks each service for the texts that its kind of venue needs, and films for enough comments as
 * well. FaultsOf yields one message for each gap, so a row can have several faults.
 */
namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the services that lack something that their venue shows.</summary>
sealed class ServiceCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from row in content.Table(typeof(Services)).Rows
        from fault in FaultsOf((Services)row.Value, content)
        select row.Fault(fault);

    static IEnumerable<string> FaultsOf(Services service, CheckedContent content)
    {
        if (service.description == "" && service.serviceType != PlaceId.Gym)
            yield return "The row has no \"description\". The menu shows it.";
        if (service.hostLines.Length == 0 && service.serviceType != PlaceId.Bar)
            yield return "The row has no \"hostLines\". The host says one of them.";
        // What follows applies to films only.
        if (service.serviceType != PlaceId.Cinema) yield break;

        // A line with movieId 0 counts for each film: 5 lines of its own and 3 with 0 make 8.
        var comments = content.Data.AllMovieLines.Count(line => line.movieId == service.id || line.movieId == 0);
        if (comments < CinemaRules.CommentsPerFilm)
            yield return $"The film has {comments} comments and needs {CinemaRules.CommentsPerFilm}. Add rows to {nameof(MovieLines)}.";
    }
}
