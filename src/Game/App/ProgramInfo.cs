using System.Reflection;

namespace LanternStreet.Game.App;

/// <summary>The names and the version of the program.</summary>
static class ProgramInfo
{
    public const string WindowTitle = "Lantern Street 灯火街";
    public const string DataFolderName = "LanternStreet";

    /// <summary>The name, the version, and the commit that the program was built from.</summary>
    public static string NameAndVersion => $"Lantern Street {VersionAttribute?.InformationalVersion}";

    static AssemblyInformationalVersionAttribute? VersionAttribute =>
        typeof(ProgramInfo).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>();
}
