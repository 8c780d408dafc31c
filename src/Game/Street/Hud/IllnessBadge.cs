using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Street.Hud;

/// <summary>
/// Names the player's illness below the portrait. A press says what it does, and offers the way to the hospital. It is hidden while
/// the player is well.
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
        if (game.DataManager.Hospital.Illness is not { } sick) return;
        var details = new Column(Gap.Inner)
        {
            new Flow(Gap.Tight).WithChildren(IllnessEffects.Of(game, sick).Select(effect => effect.ToChip())),
            new FareView(game, PlaceId.Hospital),
        };
        game.GlobalTip.ShowOffer(game.Text(Txt.SeeDoctor), details, () => MapNavigation.GoTo(game, PlaceId.Hospital));
    }

    void Refresh()
    {
        var hospital = game.DataManager.Hospital;
        Visible = hospital.Illness != null;
        if (hospital.Illness is not { } sick) return;
        label.Text = string.Format(game.Text(Txt.Ill), hospital.GetSickName(sick));
    }

    static class Txt
    {
        public const int Ill = 725003;
        public const int SeeDoctor = 15328;
    }
}
