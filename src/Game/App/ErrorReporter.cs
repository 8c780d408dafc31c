using LanternStreet.Engine.Window;
using LanternStreet.Game.Start.Opening;

namespace LanternStreet.Game.App;

/// <summary>Tells the player why the program ends: on the error stream, and in a message box if there is a screen.</summary>
sealed class ErrorReporter
{
    /// <summary>The second instance closes its message by itself, so that repeated starts do not pile up.</summary>
    const double SecondInstanceSeconds = 6;

    /// <summary>Used when the table of texts is missing or damaged.</summary>
    const string FallbackButton = "OK";

    /// <summary>The tables with the texts; null until they are loaded.</summary>
    public GameData? Tables { get; set; }

    public Language Language { get; set; } = SystemLanguage.Detect();

    public void ReportMissingContent(string path) => Show($"{DamagedContentScreen.MessageIn(Language)} ({path})");

    public void ReportLostContent(string path, bool isSaved) =>
        Show(Text(isSaved ? Txt.ContentLost : Txt.ContentLostUnsaved).Replace("XXX", path));

    public void ReportUnusableFolder(string path) => Show(Text(Txt.FolderIsUnusable).Replace("XXX", path));

    public void ReportSecondInstance() => Show(Text(Txt.AlreadyRunning), SecondInstanceSeconds);

    /// <param name="logPath">The crash log, or null if it could not be written.</param>
    public void ReportCrash(string? logPath) =>
        Show(logPath == null ? Text(Txt.Crashed) : Text(Txt.CrashedWithLog).Replace("XXX", logPath));

    void Show(string message, double timeoutSeconds = double.PositiveInfinity)
    {
        ErrorOutput.WriteLine(message);
        MessageWindow.Show(ProgramInfo.WindowTitle, message, Text(Txt.Close, FallbackButton), Language, timeoutSeconds);
    }

    string Text(int id, string? fallback = null) => Tables?.AllCommonContent.Find(id) is { } row
        ? GameData.Pick((int)Language, row.content_chs, row.content_cht, row.content_en)
        : fallback ?? DamagedContentScreen.MessageIn(Language);

    static class Txt
    {
        public const int Close = 717500;
        public const int Crashed = 717501;
        public const int CrashedWithLog = 717502;
        public const int AlreadyRunning = 717503;
        public const int FolderIsUnusable = 717504;
        public const int ContentLost = 717505;
        public const int ContentLostUnsaved = 717506;
    }
}
