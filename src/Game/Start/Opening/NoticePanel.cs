namespace LanternStreet.Game.Start.Opening;

/// <summary>What the street wants known: one sheet on the notice board, each line true.</summary>
public sealed class NoticePanel : Paper
{
    const int Heading = 67220;

    static readonly (int Text, string Icon)[] Notices = [(67221, "clock"), (67222, "save"), (67223, "film"), (67224, "sock")];

    public NoticePanel(GameStage game) : base(880)
    {
        Add(Divider(3));
        Add(PrintedLabel(game.Text(Heading), 48, bold: true).Centered());
        Add(Divider(3));
        foreach (var (text, icon) in Notices)
            Add(new Row(Gap.Edge) { new Icon(icon, 46, Theme.Price), PrintedLabel(game.Text(text), 23).Grow() });
    }
}
