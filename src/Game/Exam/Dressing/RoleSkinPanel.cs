using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>A dressing room for previewing looks. Nothing that is chosen here is saved.</summary>
public sealed class RoleSkinPanel : Node
{
    readonly GameStage game;

    public RoleSkinPanel(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;
        Add(new DressingRoom(game, PlayerLook.Of(game.PlayerData), Txt.Title, Txt.NothingIsKept,
            corner: new RoundButton("close", Close) { Focusable = false }));
    }

    public void Open() => game.Popups.Open(this);

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        Close();
        return true;
    }

    void Close() => game.Popups.Close(this);

    static class Txt
    {
        public const int Title = 67875;
        public const int NothingIsKept = 67876;
    }
}
