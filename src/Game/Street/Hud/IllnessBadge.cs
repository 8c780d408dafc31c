using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Street.Hud;

/// <summary>
/// Names the player's illness below the portrait, and offers the way to the hospital when it is pressed. It is hidden while the
/// player is well.
/// </summary>
sealed class IllnessBadge : Pressable
{
    readonly GameStage game;
    readonly Label label = new("", TextStyle.Note.Strong, SKColors.White);

    public IllnessBadge(GameStage game) : base(Gap.Tight)
    {
        this.game = game;
        Name = "hud.illness";
        this.WithSurface(Surfaces.Pill(Theme.Bad), (Gap.Block, Gap.Tiny));
        FixedHeight = MinTargetSize;
        CornerRadius = MinTargetSize / 2;
        Pressed = OfferWayToHospital;
        Add(new Icon("bandage", 24, SKColors.White));
        Add(label);
        Add(new StateSubscription(game, Refresh));
    }

    void OfferWayToHospital()
    {
        var fare = new FareView(game, PlaceId.Hospital);
        game.GlobalTip.ShowOffer(game.Text(Txt.SeeDoctor), fare, () => MapNavigation.GoTo(game, PlaceId.Hospital));
    }

    void Refresh()
    {
        var hospital = game.DataManager.Hospital;
        Visible = hospital.Illness != null;
        if (hospital.Illness is not { } sick) return;
        label.Text = string.Format(game.Text(Txt.Ill), hospital.GetSickName(sick));
        TooltipText = string.Join('\n', IllnessEffects.Of(game, sick).Select(effect => effect.Text));
    }

    static class Txt
    {
        public const int Ill = 725003;
        public const int SeeDoctor = 15328;
    }
}
