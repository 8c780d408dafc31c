namespace LanternStreet.Engine.Interface;

/// <summary>A popup that says where toasts hide nothing that is read or pressed.</summary>
public interface IToastArea
{
    /// <summary>The area, in stage coordinates, while the popup is on top. Null for the usual place at the top of the stage.</summary>
    SKRect? ToastArea { get; }
}

/// <summary>A short notification that needs no answer and disappears by itself.</summary>
public sealed class Toast : Row
{
    /// <summary>The distance from the top of the stage. It leaves room for a status bar and one line below it.</summary>
    const float Top = 176;

    /// <summary>The distance from the top above a dialog, where only the status bar has to stay readable.</summary>
    const float TopAboveDialog = 112;

    const float MinToastHeight = 64;
    const float MaxTextWidth = 760;

    /// <summary>The width beside a sheet that is enough for a toast.</summary>
    const float MinRoom = 700;

    /// <summary>The part of that room which the text cannot have.</summary>
    const float FrameWidth = 160;

    const float DefaultSeconds = 2.6f;

    readonly Label label;

    /// <summary>The height of the newer toasts above it.</summary>
    float offset;

    /// <summary>The panel that was on top when its place was chosen.</summary>
    Node? avoidedPanel;

    /// <summary>How long it stays fully visible. It is at least the time that its text takes to read.</summary>
    public float Seconds { get; init => field = Math.Max(value, ReadingTime.Of(Text)); }

    public string Text { get; }

    bool EndsBelowStage => Margin.Top + PreferredSize(Stage.Width - Margin.Horizontal).Height > Stage.Height;

    /// <summary>Called when it has disappeared by itself.</summary>
    public Action? Ended { get; set; }

    /// <summary>Whether it is hidden for now. Its time does not run meanwhile.</summary>
    public bool IsHeldBack
    {
        get => !Visible;
        set
        {
            Visible = !value;
            TimeScale = value ? 0 : 1;
        }
    }

    public Toast(string icon, SKColor color, string text, Element? badge = null) : base(Gap.Inner)
    {
        Text = text;
        Seconds = DefaultSeconds;
        Padding = new Padding(Gap.Inner, Gap.Tight, Gap.Edge, Gap.Tight);
        MinHeight = MinToastHeight;
        Surface = Surfaces.Dark;
        Add(new IconTile(icon, 44, color, round: true));
        label = AddChild(new Label(text, TextStyle.Body, SKColors.White) { MaxWidth = MaxTextWidth });
        Add(badge);
    }

    /// <summary>
    /// Shows the toast at the top of the stage and moves older toasts down. A sheet at the left stays readable: the toast appears
    /// beside it.
    /// </summary>
    public void Show(Stage stage)
    {
        var older = stage.Popups.Children.Concat(stage.Notices.Children).OfType<Toast>().ToArray();
        ChoosePlace(stage);
        stage.Notices.Add(this);
        stage.UpdateLayout();
        foreach (var toast in older)
        {
            toast.offset += Height + Gap.Tight;
            toast.ChoosePlace(stage);
        }

        // The oldest have been read, and would end below the stage.
        foreach (var toast in older.Where(toast => toast.EndsBelowStage)) toast.Remove();
        Run(ShowThenFade());
    }

    /// <summary>Moves out of the way when a sheet opens later.</summary>
    protected override void Update(float seconds)
    {
        if (Stage.Popups.Top == avoidedPanel) return;
        ChoosePlace(Stage);
        if (EndsBelowStage) Remove();
    }

    void ChoosePlace(Stage stage)
    {
        stage.UpdateLayout();
        avoidedPanel = stage.Popups.Top;
        Dock = (Alignment.Center, Alignment.Start);
        var sheetEnd = stage.Popups.Top is Sheet sheet && sheet.X + sheet.Width <= Stage.Width - MinRoom ? sheet.X + sheet.Width : 0;
        var dialog = sheetEnd == 0 ? stage.Popups.Top as Sheet : null;
        var isRoomAbove = dialog?.Y >= TopAboveDialog + MinToastHeight;
        Margin = new Padding(sheetEnd, (isRoomAbove ? TopAboveDialog : Top) + offset, 0, 0);
        // A high dialog leaves no room between it and the status bar, but perhaps below it.
        if (!isRoomAbove && dialog?.Y + dialog?.Height <= Stage.Height - MinToastHeight - Gap.Edge)
        {
            Dock = (Alignment.Center, Alignment.End);
            Margin = new Padding(0, 0, 0, Gap.Edge + offset);
        }
        label.MaxWidth = Math.Min(MaxTextWidth, Stage.Width - sheetEnd - FrameWidth);
        // A popup that is yet to fade in, such as a visitor who knocks, leaves the whole room visible. A question in its middle can leave
        // the toasts' place free.
        var isRoomVisible = stage.Popups.Top is null or (not Sheet and { Opacity: 0 })
            || (stage.Popups.Top is ConfirmDialog question && stage.ToastArea is { } place && !question.StageBounds.IntersectsWith(place));
        var reservedArea = (isRoomVisible ? stage.ToastArea : null)
            ?? (sheetEnd > 0 ? stage.ToastAreaBesideSheet : (stage.Popups.Top as IToastArea)?.ToastArea);
        if (reservedArea is { } area)
        {
            Dock = (Alignment.Start, Alignment.Start);
            Margin = new Padding(area.Left, area.Top + offset, 0, 0);
            label.MaxWidth = area.Width - FrameWidth;
        }
    }

    IEnumerable<Wait> ShowThenFade()
    {
        Opacity = 0;
        Scale = .8f;
        FadeTo(1, .15f);
        yield return ScaleTo(1, .3f, Ease.OutBack);
        yield return Seconds;
        yield return FadeTo(0, .3f);
        Remove();
        Ended?.Invoke();
    }
}
