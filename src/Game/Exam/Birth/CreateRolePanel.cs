using LanternStreet.Game.Exam.Dressing;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>The scene in which the player chooses a look. It is the last birth station before the street.</summary>
public sealed class CreateRolePanel : Scene
{
    readonly DressingRoom room;

    public CreateRolePanel(GameStage game) : base(game, PlaceId.ExamHall)
    {
        var confirm = new Button(game.Text(Txt.Confirm)) { Icon = "check", IsCostly = true, Pressed = ReadyGame }.FixedWidth(300);
        room = AddChild(new DressingRoom(game, PlayerLook.UnderHood, Txt.ChooseFace, Txt.ChooseFaceHint, confirm, new SettingBtn(game)));
    }

    /// <summary>Keeps the chosen look and goes on to the choice of a save slot.</summary>
    void ReadyGame()
    {
        room.Look.SaveTo(Life);
        CreatePlayerUI.Show(Game);
    }

    public static class Txt
    {
        public const int ChooseFace = 14203;
        public const int ChooseFaceHint = 14204;
        public const int Confirm = 67868;
    }
}
