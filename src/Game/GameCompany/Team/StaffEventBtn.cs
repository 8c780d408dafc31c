namespace LanternStreet.Game.GameCompany.Team;

/// <summary>The bubble above an employee who wants to talk. Its dots fill in while it waits.</summary>
sealed class StaffEventBtn : Pressable
{
    const float BubbleWidth = 104;
    const float BubbleHeight = 84;
    const float TailHeight = 16;
    const float SecondsPerDot = 1.2f;
    const int DotCount = 3;

    const float HeadMovement = 8;

    readonly PersonView person;
    float time;

    public StaffTalkKind Kind { get; }

    public StaffEventBtn(PersonView person, StaffTalkKind kind)
    {
        this.person = person;
        Kind = kind;
        FixedWidth = BubbleWidth;
        FixedHeight = BubbleHeight + TailHeight;
        Dock = (Alignment.Start, Alignment.Start);
        Pivot = new SKPoint(.5f, 1);
        CornerRadius = Corner.Card;
        Surface = DrawBubble;
        PlaceAboveHead();
    }

    SKColor Color => Kind == StaffTalkKind.Resignation ? Theme.Bad : Theme.Gold;

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Scale = 0;
        ScaleTo(1, .35f, Ease.OutBack);
    }

    protected override void Update(float seconds)
    {
        var shownBefore = ShownDots;
        time += seconds;
        if (ShownDots != shownBefore) Redraw();
        PlaceAboveHead();
    }

    /// <summary>Follows the person into another pose, but not the small movements of the head.</summary>
    void PlaceAboveHead()
    {
        var left = person.X + person.HeadTopPoint.X - BubbleWidth / 2;
        var top = person.Y + person.HeadTop - BubbleHeight;
        if (MathF.Abs(left - Margin.Left) + MathF.Abs(top - Margin.Top) > HeadMovement) Margin = new Padding(left, top, 0, 0);
    }

    int ShownDots => (int)(time / SecondsPerDot) % (DotCount + 1);

    void DrawBubble(SKCanvas canvas, Element element)
    {
        canvas.Shadow(0, 0, Width, BubbleHeight, Corner.Card, 7, .25f, 4);
        canvas.Polygon(Color, Width / 2 - 15, BubbleHeight - 3, Width / 2 + 15, BubbleHeight - 3, Width / 2, Height);
        canvas.Box(0, 0, Width, BubbleHeight, Color, Corner.Card);
        canvas.Box(4, 4, Width - 8, BubbleHeight - 8, Hovered ? Theme.Paper : SKColors.White, Corner.Card - 4);
        canvas.Icon(Kind == StaffTalkKind.Resignation ? "mail" : "idea", Width / 2, 32, 38, Color);
        for (var dot = 0; dot < DotCount; dot++)
            canvas.Dot(Width / 2 + (dot - 1) * 18, BubbleHeight - 18, 4.5f, Theme.Soft.Fade(dot < ShownDots ? 1 : .25f));
    }
}
