namespace LanternStreet.Game.Start.Opening;

/// <summary>
/// Takes the place of the title if files of the game are missing or damaged. The player can only quit: a life that is played on such
/// files would lose what belongs to the missing rows.
/// </summary>
public sealed class DamagedContentScreen(GameStage game) : Scene(game, PlaceId.Title)
{
    const string Background = "title/street";

    /// <summary>Says that the game must be installed again. The words are here because the tables of texts may be missing.</summary>
    public static string MessageIn(Language language) => GameData.Pick(
        (int)language,
        "《灯火街》的游戏文件缺失或损坏，请重新安装。",
        "《燈火街》的遊戲檔案遺失或損毀，請重新安裝。",
        "Lantern Street's files are missing or damaged. Please install it again.");

    static string QuitIn(Language language) => GameData.Pick((int)language, "退出", "離開", "Quit");

    // Without the base, which needs a row of the table of places.
    protected override void OnEnterStage()
    {
        if (Art.Has(Background)) Add(TitlePicture.EmptyStreet());
        var quit = new Button(QuitIn(Game.Language)) { Name = "damaged.quit", Pressed = Game.Quit };
        new ConfirmDialog("warn", Theme.Bad, "", MessageIn(Game.Language), quit).Open(Game);
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Game.Curtain.Color);
}
