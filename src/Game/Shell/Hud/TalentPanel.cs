/*
 * Lists the talents with the free points and slides between a place inside the right edge and one
 * outside it. ShowTalentPanel and HideTalentPanel set whether it stays; Refresh brings it in for
 * 3.2 seconds when a row reports a change. Both ways go through SlideTo, which ends whatever slide
 * or wait came before.
 */
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Effects;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Game.Shell.Hud;

/// <summary>
/// The five attributes and the free points to spend on them. It slides in from the right when it is called, and for a moment
/// when an attribute has changed.
/// </summary>
sealed class TalentPanel : Column
{
    const int FreePoints = 81014;
    const float Widest = 264, Outside = -320, Slide = .3f, Looks = 3.2f;

    readonly GameStage game;
    readonly Label points = new("", TextStyle.Lead, Colors.Rgb(0xffd98a));
    readonly TalentRow[] rows;
    /// <summary>
    /// Stays false while the panel shows itself only for a change, so a press on the dock then
    /// keeps it open instead of hiding it.
    /// </summary>
    bool called;

    /// <summary>Whether the player has called it, so that it stays.</summary>
    public bool IsOpen => called;

    public TalentPanel(GameStage game) : base(Gap.Tight)
    {
        this.game = game;
        Padding = new Padding(Gap.Block, Gap.Inner, Gap.Block, Gap.Block);
        Surface = Surfaces.Night;
        Dock = (Place.End, Place.Middle);
        Margin = new Padding(0, 0, Outside, 0);
        FixedWidth = Widest;
        Touchable = true;
        Visible = false;
        Add(new Row(Gap.Tight)
        {
            new Icon("star", 22, Colors.Rgb(0xffd98a)),
            new Label(game.Text(FreePoints), TextStyle.Note.Strong, SKColors.White).Fitted().Wide(),
            points,
        });
        rows = [.. Talent.All.Select(talent => Put(new TalentRow(game, talent)))];
    }

    public void ShowTalentPanel()
    {
        called = true;
        SlideTo(Gap.Edge);
    }

    public void HideTalentPanel()
    {
        called = false;
        SlideTo(Outside);
    }

    protected override void Entered()
    {
        base.Entered();
        game.DataManager.changePlayerEvent += Refresh;
        Refresh();
    }

    protected override void Gone() => game.DataManager.changePlayerEvent -= Refresh;

    void Refresh()
    {
        points.Text = game.PlayerData.point.ToString();
        // Count refreshes every row; Any would stop at the first changed one and leave the others
        // old.
        var changed = rows.Count(row => row.Refresh());
        if (changed == 0 || called) return;
        SlideTo(Gap.Edge);
        // The wait must start after SlideTo, which stops motions of this name. A further change
        // therefore starts the 3.2 seconds anew.
        After(Looks, () =>
        {
            if (!called) SlideTo(Outside);
        }).Named(nameof(Looks));
    }

    void SlideTo(float right)
    {
        StopMotions(nameof(Looks));
        StopMotions(nameof(SlideTo));
        Visible = true;
        // Starting from the present margin lets a slide turn round halfway without a jump. The
        // panel is hidden only once it has arrived at the negative margin.
        var start = Margin.Right;
        Animate(Slide, at => Margin = Margin with { Right = float.Lerp(start, right, at) }, Ease.OutCubic)
            .Named(nameof(SlideTo)).Then(() => Visible = right > 0);
    }
}
