using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Social.Phone;

/// <summary>What the phone shows while it rings: the contact's portrait in widening rings, a status, and the handset.</summary>
sealed class CallingScreen : Column
{
    const float PortraitSize = 200;
    const float RingRoom = 64;
    const float RingSeconds = 1.6f;
    const float HandsetSize = 150;

    readonly Label status;
    readonly Column halo;
    readonly ItemPicture handset;
    float ringPhase;

    public CallingScreen(GameStage game, int contactId, string statusText) : base(Gap.Block)
    {
        Grow = 1;
        Justify = Alignment.Center;
        halo = new Column { new Portrait(ContactAppearance.Of(contactId), PortraitSize) }.WithSurface(DrawRings, RingRoom);
        status = new Label(statusText, TextStyle.Lead, Theme.Soft).Centered();
        handset = new ItemPicture(game.DataManager.GetGoodsDataById(game.DataManager.Calls.PhoneGoodsId)!, HandsetSize);
        Add(halo.AlignSelf(Alignment.Center));
        Add(status);
        Add(handset.AlignSelf(Alignment.Center));
    }

    /// <summary>Animates the rings until <see cref="Stop"/>. For an incoming call the handset also rattles.</summary>
    public void Ring(bool isIncoming)
    {
        Run(WidenRings()).Named(nameof(Ring));
        if (isIncoming) handset.Swing(12, .25f);
    }

    /// <summary>Ends the animation, and says why.</summary>
    public void Stop(string reason)
    {
        StopMotions(nameof(Ring));
        SetRingPhase(0);
        handset.ResetVisualOffset();
        status.Text = reason;
    }

    IEnumerable<Wait> WidenRings()
    {
        while (true) yield return Animate(RingSeconds, SetRingPhase, Ease.Linear).Named(nameof(Ring));
    }

    void SetRingPhase(float phase)
    {
        ringPhase = phase;
        halo.Redraw();
    }

    void DrawRings(SKCanvas canvas, Element element)
    {
        foreach (var phase in (ReadOnlySpan<float>)[ringPhase, (ringPhase + .5f) % 1])
        {
            var radius = PortraitSize / 2 + RingRoom * phase;
            canvas.Dot(element.Width / 2, element.Height / 2, radius, Theme.BrightGood.Fade(.4f * (1 - phase)));
        }
    }
}
