using LanternStreet.Game.Exam.Dressing;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>The last stop before the street: the player chooses the face to arrive with.</summary>
public sealed class CreateRolePanel : Scene
{
    const int ChooseAFace = 14203;
    const int DontFuss = 14204;
    const int ThatsMe = 67868;

    readonly DressingRoom room;

    public CreateRolePanel(GameStage game) : base(game, senceID: 24) =>
        room = AddChild(new DressingRoom(game, RoleLook.Of(game.PlayerData), ChooseAFace, DontFuss,
            new Button(game.Text(ThatsMe)) { Icon = "check", Pressed = ReadyGame }.FixedWidth(300)));

    void ReadyGame()
    {
        room.Look.SaveTo(Life);
        CreatePlayerUI.Show(Game);
    }
}
