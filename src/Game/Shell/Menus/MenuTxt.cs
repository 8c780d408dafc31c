namespace LanternStreet.Game.Shell.Menus;

/// <summary>The names of the main menu commands, which serve as button captions and as panel titles.</summary>
public static class MenuTxt
{
    public const int Settings = 11021;
    public const int Quit = 11024;
    public const int Save = 11028;
    public const int Load = 11029;
    public const int BackToTitle = 11035;
    public const int StreetGuide = 67401;
}
