using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>Trying things on for fun: whoever leaves wears what they came in with.</summary>
public sealed class RoleSkinPanel : Node
{
    const int TryAnything = 67875;
    const int AsYouCame = 67876;

    readonly GameStage game;

    public RoleSkinPanel(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        Add(new DressingRoom(game, RoleLook.Of(game.PlayerData), TryAnything, AsYouCame,
            closer: new RoundButton("close", Close) { Focusable = false }));
    }

    public void Open() => game.Popups.Open(this);

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        Close();
        return true;
    }

    void Close() => game.Popups.Close(this);
}
