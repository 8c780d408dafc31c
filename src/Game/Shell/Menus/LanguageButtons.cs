namespace LanternStreet.Game.Shell.Menus;

/// <summary>A row of buttons that switch the language. The current one has a tick.</summary>
public sealed class LanguageButtons : Row
{
    /// <summary>Each language with its name written in that language.</summary>
    public static readonly IReadOnlyList<(Language Language, string Name)> Languages =
        [(Language.Simplified, "简体中文"), (Language.Traditional, "繁體中文"), (Language.English, "English")];

    public LanguageButtons(GameStage game) : base(Gap.Tight)
    {
        foreach (var (language, name) in Languages)
        {
            Add(new Button(name, small: true)
            {
                Kind = ButtonKind.Secondary,
                Icon = language == game.Language ? "check" : null,
                Pressed = () => game.SetLanguage(language),
            });
        }
    }
}
