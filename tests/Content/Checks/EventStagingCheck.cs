/*
 * Turns each row of the tables into a LineStaging, derives the art files which that staging names,
 * and reports the row once for each file that is absent from the content folder.
 */
namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the steps and lines of events that name a missing animation, background or picture.</summary>
sealed class EventStagingCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from table in content.Data.Tables
        from row in table.Rows
        from file in FilesOf(StagingOf(row.Value))
        where !File.Exists(Path.Combine(content.Folder, file))
        select row.Fault($"The row names {file}, which does not exist. Add it or name another.");

    /// <summary>
    /// Only a staged line can bring a gesture or a reaction; the three event types fill in just a
    /// place and a picture. Other rows get four empty strings, for which FilesOf yields nothing, so
    /// Run can pass over the tables without choosing among them.
    /// </summary>
    static LineStaging StagingOf(object row) => row switch
    {
        IStagedLine line => line.Staging,
        MainEvent step => new LineStaging("", "", step.place, step.picture),
        StoryEvent step => new LineStaging("", "", step.place, step.picture),
        BaseEvent step => new LineStaging("", "", step.place, step.picture),
        _ => new LineStaging("", "", "", ""),
    };

    static IEnumerable<string> FilesOf(LineStaging staging)
    {
        if (staging.Gesture != "") yield return $"art/people/anim/{staging.Gesture}.json";
        if (staging.Reaction != "") yield return $"art/people/anim/{staging.Reaction}.json";
        // An empty string and LineStaging.None both mean that there is no file to look for, here
        // and for the picture. The place is turned into a file name by ArtNameOf, while a picture
        // is used as it stands.
        if (staging.Place is not ("" or LineStaging.None)) yield return $"art/place/{LineStaging.ArtNameOf(staging.Place)}.svg";
        if (staging.Picture is not ("" or LineStaging.None)) yield return $"art/{staging.Picture}.svg";
    }
}
