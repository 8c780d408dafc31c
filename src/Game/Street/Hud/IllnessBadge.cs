using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Hud;

/// <summary>
/// Names the player's illness below the portrait, and says what to do about it when it is pressed. It is hidden while the player
/// is well.
/// </summary>
sealed class IllnessBadge : Pressable
{
    const double TipSeconds = 2;

    readonly GameStage game;
    readonly Label label = new("", TextStyle.Note.Strong, SKColors.White);

    public IllnessBadge(GameStage game) : base(Gap.Tight)
    {
        this.game = game;
        this.WithSurface(Surfaces.Pill(Theme.Bad), (Gap.Block, Gap.Tiny));
        FixedHeight = MinTargetSize;
        CornerRadius = MinTargetSize / 2;
        Pressed = () => game.GlobalTip.showTips(game.Text(Txt.SeeDoctor), TipSeconds);
        Add(new Icon("bandage", 24, SKColors.White));
        Add(label);
        Add(new StateSubscription(game, Refresh));
    }

    void Refresh()
    {
        var hospital = game.DataManager.Hospital;
        Visible = hospital.Illness != null;
        if (hospital.Illness is { } sick) label.Text = string.Format(game.Text(Txt.Ill), hospital.GetSickName(sick));
    }

    static class Txt
    {
        public const int Ill = 725003;
        public const int SeeDoctor = 15328;
    }
}
