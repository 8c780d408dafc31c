namespace LanternStreet.Game.GameCompany.Team;

/// <summary>The bubble above an employee who wants to talk. Its dots fill in while it waits.</summary>
sealed class StaffEventBtn : Pressable
{
    const float BubbleWidth = 104;
    const float BubbleHeight = 84;
    const float TailHeight = 16;
    const float SecondsPerDot = 1.2f;
    const int DotCount = 3;

    readonly bool isWarning;
    float time;

    public StaffEventBtn(StaffTalkKind kind)
    {
        isWarning = kind == StaffTalkKind.Resignation;
        Width = BubbleWidth;
        Height = BubbleHeight + TailHeight;
        Pivot = new SKPoint(.5f, 1);
        CornerRadius = Corner.Card;
        Surface = DrawBubble;
    }

    SKColor Color => isWarning ? Theme.Bad : Theme.Gold;

    /// <summary>Puts the tail above a person's head.</summary>
    public void PlaceAbove(PersonView person)
    {
        X = person.X + person.HeadTopPoint.X - Width / 2;
        Y = person.Y + person.HeadTop - Height;
    }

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
    }

    int ShownDots => (int)(time / SecondsPerDot) % (DotCount + 1);

    void DrawBubble(SKCanvas canvas, Element element)
    {
        canvas.Shadow(0, 0, Width, BubbleHeight, Corner.Card, 7, .25f, 4);
        canvas.Polygon(Color, Width / 2 - 15, BubbleHeight - 3, Width / 2 + 15, BubbleHeight - 3, Width / 2, Height);
        canvas.Box(0, 0, Width, BubbleHeight, Color, Corner.Card);
        canvas.Box(4, 4, Width - 8, BubbleHeight - 8, Hovered ? Theme.Paper : SKColors.White, Corner.Card - 4);
        canvas.Icon(isWarning ? "mail" : "idea", Width / 2, 32, 38, Color);
        for (var dot = 0; dot < DotCount; dot++)
            canvas.Dot(Width / 2 + (dot - 1) * 18, BubbleHeight - 18, 4.5f, Theme.Soft.Fade(dot < ShownDots ? 1 : .25f));
    }
}
