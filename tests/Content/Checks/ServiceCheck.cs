namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the services that lack something that their venue shows.</summary>
sealed class ServiceCheck : IContentCheck
{
    /// <summary>The comments that fly past while a film runs. With fewer, some come twice.</summary>
    const int CommentsPerFilm = 12;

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
        if (service.serviceType != PlaceId.Cinema) yield break;

        var file = $"films/{service.sprite}.json";
        if (!File.Exists(Path.Combine(content.Folder, file)))
            yield return $"There is no {file}. Add it or name another film in \"sprite\".";
        var comments = content.Data.AllMovieLines.Count(line => line.movieId == service.id);
        if (comments < CommentsPerFilm)
            yield return $"The film has {comments} comments and needs {CommentsPerFilm}. Add rows to {nameof(MovieLines)}.";
    }
}
