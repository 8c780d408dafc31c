namespace LanternStreet.Game.Shopping.Lottery;

/// <summary>The paper ticket. A number that has been drawn gets a red ring and a tick.</summary>
sealed class TicketView : Column
{
    const float NumberSize = 70;
    const float HeaderHeight = 76;
    const float BarcodeHeight = 44;
    const float ToothWidth = 18;

    static readonly SKColor PaperColor = Colors.Rgb(0xfff3dc);

    readonly Dictionary<int, Row> numberViews = [];

    public TicketView(string title, IReadOnlyList<int> numbers) : base(Gap.Edge)
    {
        Surface = DrawPaper;
        Padding = new Padding(Gap.Block, 0, Gap.Block, BarcodeHeight + Gap.Huge);
        Add(new Row { new Label(title, TextStyle.Head, SKColors.White).Centered().Grow() }.FixedHeight(HeaderHeight));
        var row = AddChild(new Row(Gap.Tight) { Justify = Alignment.Center });
        foreach (var number in numbers)
        {
            var view = new Row { new Label($"{number:00}", TextStyle.Head).Centered().Grow() };
            numberViews[number] = row.AddChild(view.WithSurface(DrawNumber).FixedWidth(NumberSize).FixedHeight(NumberSize));
        }
    }

    /// <summary>Marks a drawn number. Returns false if it is not on the ticket.</summary>
    public bool TryMark(int number)
    {
        if (!numberViews.TryGetValue(number, out var view)) return false;
        view.Surface = DrawMarkedNumber;
        view.Redraw();
        view.Pop(.5f);
        view.Burst(ParticleStyle.Stars, 16);
        return true;
    }

    static void DrawNumber(SKCanvas canvas, Element view)
    {
        const float Radius = NumberSize / 2;
        canvas.Dot(Radius, Radius, Radius, Colors.Rgb(0xe6d0a8));
        canvas.Dot(Radius, Radius, Radius - 2, SKColors.White);
    }

    static void DrawMarkedNumber(SKCanvas canvas, Element view)
    {
        const float Radius = NumberSize / 2;
        canvas.Dot(Radius, Radius, Radius + 3, Theme.Bad);
        canvas.Dot(Radius, Radius, Radius - 3, Colors.Rgb(0xffe08a));
        canvas.Dot(NumberSize - 8, 4, 14, Theme.Bad);
        canvas.Icon("check", NumberSize - 8, 4, 20, SKColors.White);
    }

    static void DrawPaper(SKCanvas canvas, Element paper)
    {
        var width = paper.Width;
        var bottom = paper.Height - ToothWidth / 2;
        canvas.Box(0, Corner.Picture, width, bottom - Corner.Picture, PaperColor);
        canvas.Box(0, 0, width, HeaderHeight, Theme.Bad, Corner.Picture);
        canvas.Box(0, HeaderHeight / 2, width, HeaderHeight / 2, Theme.Bad);
        var tooth = width / MathF.Round(width / ToothWidth);
        for (var x = 0f; x < width - 1; x += tooth)
            canvas.Polygon(PaperColor, x, bottom - 1, x + tooth, bottom - 1, x + tooth / 2, paper.Height);
        var barX = Gap.Huge;
        for (var bar = 0; barX < width - Gap.Huge; bar++)
        {
            var barWidth = 2 + bar * bar % 7;
            canvas.Box(barX, bottom - Gap.Block - BarcodeHeight, barWidth, BarcodeHeight, Theme.Text);
            barX += barWidth + 3 + bar % 3;
        }
    }
}
