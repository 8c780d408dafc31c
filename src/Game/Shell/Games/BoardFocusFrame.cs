namespace LanternStreet.Game.Shell.Games;

/// <summary>A frame around the board of a game, for a player who has come back to it with Tab. It goes when the mouse is used.</summary>
sealed class BoardFocusFrame : Node
{
    const float Thickness = 5;

    readonly GameStage game;

    public BoardFocusFrame(GameStage game) : base(MiniGameScreen.BoardArea)
    {
        this.game = game;
        Name = "game.board-focus";
        IsScenery = true;
        Visible = false;
    }

    protected override void OnEnterStage() => game.FocusMoved += ShowFocus;

    protected override void OnExitStage() => game.FocusMoved -= ShowFocus;

    protected override void Update(float seconds)
    {
        if (!Stage.IsUsingKeyboard) Visible = false;
    }

    protected override void Draw(SKCanvas canvas) => canvas.Frame(0, 0, Width, Height, Theme.Gold, Corner.Panel, Thickness);

    void ShowFocus() => Visible = Stage.Focus == null && Stage.IsHeld(Key.Tab);
}
