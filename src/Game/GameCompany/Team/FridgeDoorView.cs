namespace LanternStreet.Game.GameCompany.Team;

/// <summary>The office fridge in the room, which can be pressed. It pulses until it was opened for the first time.</summary>
sealed class FridgeDoorView : Pressable
{
    const float FrameWidth = 5;

    readonly GameStage game;

    public FridgeDoorView(GameStage game, SKRect bounds)
    {
        this.game = game;
        Name = "studio.fridge";
        FixedWidth = bounds.Width;
        FixedHeight = bounds.Height;
        Dock = (Alignment.Start, Alignment.Start);
        Margin = new Padding(bounds.Left, bounds.Top, 0, 0);
        CornerRadius = Corner.Picture;
        TooltipText = game.Text(Txt.Fridge);
        Surface = DrawHighlight;
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (!game.PlayerData.gameCompanyBase.clickIceBox) this.Pulse(.06f);
    }

    protected override void Press()
    {
        ResetVisualOffset();
        base.Press();
    }

    void DrawHighlight(SKCanvas canvas, Element element)
    {
        if (Hovered || !game.PlayerData.gameCompanyBase.clickIceBox)
            canvas.Frame(0, 0, Width, Height, Theme.Gold.Fade(.9f), CornerRadius, FrameWidth);
    }

    static class Txt
    {
        public const int Fridge = 766163;
    }
}
