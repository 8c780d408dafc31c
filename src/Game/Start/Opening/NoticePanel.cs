namespace LanternStreet.Game.Start.Opening;

/// <summary>The notice board of the title screen: a few facts about the game.</summary>
public sealed class NoticePanel : Paper
{
    static readonly (int Text, string Icon)[] Notices =
        [(Txt.Clock, "clock"), (Txt.Saving, "save"), (Txt.Clips, "film"), (Txt.LostSock, "sock")];

    public NoticePanel(GameStage game) : base(1080)
    {
        Add(Divider(3));
        Add(PrintedLabel(game.Text(Txt.Heading), 48, bold: true).Centered());
        Add(Divider(3));
        foreach (var (text, icon) in Notices)
            Add(new Row(Gap.Edge) { new Icon(icon, 46, Theme.Price), PrintedLabel(game.Text(text), 26).Grow() });
    }

    static class Txt
    {
        public const int Heading = 67220;
        public const int Clock = 67221;
        public const int Saving = 67222;
        public const int Clips = 67223;
        public const int LostSock = 67224;
    }
}
