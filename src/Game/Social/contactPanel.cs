using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Social;

/// <summary>The scene of a treat or a date: both people in its place, its lines, and then its effects.</summary>
sealed class contactPanel : MeetingScene
{
    const int OpeningRepeats = 3;
    const float TableSize = 380;

    /// <summary>The y at which a picture stands on the table.</summary>
    const float TableTopY = 700;

    // The people stand this far from the picture's edges, within limits.
    const float PictureClearance = 260;
    const float MinDistance = 420;
    const float MaxDistance = 760;

    readonly FinishedOuting outing;

    /// <param name="startLight">The time of day at which the outing began.</param>
    public contactPanel(GameStage game, Npc npc, FinishedOuting outing, Light startLight)
        : base(game, outing.Kind.place, npc.id, LightOf(outing.Kind, startLight), DistanceFor(outing.Kind))
    {
        this.outing = outing;
        AddPicture(outing.Kind);
        var title = new Label(game.DataManager.GetTreatDateAction(outing.Kind.id), TextStyle.Head, SKColors.White);
        var titlePlate = new Row { title }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner));
        Add(titlePlate.Dock(Alignment.Start, Alignment.Start).Margin(Gap.Edge));
        Play(outing.Lines, showAttr);
        PlayerView.Play(outing.Kind.animation, OpeningRepeats);
        FriendView.Play(outing.Kind.animation, OpeningRepeats);
    }

    /// <summary>Shows the time, the money and the other effects.</summary>
    public void showAttr()
    {
        var (effect, hours) = outing.Terms;
        var price = EffectCaption.ForChange(Game, SharedTxt.Money, effect.Money, "coin").Select(caption => caption.ToChip());
        ShowSummary(Game.Text(Txt.TimeWellSpent), outing.Change,
            [DurationText.HoursChip(Game, hours), .. price, .. interactiveBtn.EffectChips(Game, effect)]);
        Game.Sound.Play(Sfx.Star2);
        PlayerView.Play("happy", 2);
        FriendView.Play("happy", 2);
        ShowHearts(FriendView);
    }

    static Light LightOf(OutingKind kind, Light startLight) => kind.light == 0 ? startLight : (Light)(kind.light - 1);

    static float DistanceFor(OutingKind kind) =>
        Math.Clamp((kind is { size: > 0, bottom: 0 } ? TableSize : kind.size) + PictureClearance, MinDistance, MaxDistance);

    void AddPicture(OutingKind kind)
    {
        if (kind.size == 0) return;
        var isOnTable = kind.bottom == 0;
        if (isOnTable) Stand("table", TableSize, GroundY + Gap.Edge);
        Stand(kind.picture, kind.size, isOnTable ? TableTopY : kind.bottom);
        PlayerView.BringToFront();
        FriendView.BringToFront();

        void Stand(string name, float size, float bottom)
        {
            var picture = new SceneryPicture($"outing/{name}", ForegroundLight, Daylight.SeasonOf(Game.PlayerData));
            Room.Add(picture.StandAt(Width / 2, bottom, size / picture.Width));
        }
    }

    static class Txt
    {
        public const int TimeWellSpent = 741031;
    }
}
