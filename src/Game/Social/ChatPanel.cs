using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Social;

/// <summary>A chat in the contact's room: the opening line, three topics to choose from, and the exchange that follows.</summary>
sealed class ChatPanel : MeetingScene
{
    /// <summary>A topic can appear under a pointer that still lies where the chat was chosen.</summary>
    const double SecondsToNotice = 2.5;

    const double TipSeconds = 2.5;

    const string DullIcon = "close";

    readonly Npc npc;
    readonly Button backButton;

    /// <summary>What came of the chat. Null until the contact has talked about a topic.</summary>
    public ChatResult? Result { get; private set; }

    public ChatPanel(GameStage game, string place, Npc npc, ChatOpening opening) : base(game, place, npc.id)
    {
        this.npc = npc;
        ShowLine(opening.Words);
        var topics = opening.Topics.Select(TopicButton).ToList();
        // Tab leads to what the contact is known to like, or else to the first topic that isn't known to be dull.
        if (!topics.Exists(topic => topic.IsDefaultFocus)) topics.Find(topic => topic.Icon != DullIcon)?.IsDefaultFocus = true;
        Talk.Choices = new Grid(topics.Count, Gap.Block).WithChildren(topics);
        backButton = AddChild(new Button(game.Text(SharedTxt.NotNow))
        {
            Name = "chat.back",
            Kind = ButtonKind.Secondary,
            Pressed = GoBack,
        }.Dock(Alignment.Start, Alignment.Start).Margin(Gap.Edge));
    }

    /// <summary>Proposes a topic, which uses up today's meeting.</summary>
    public void OptionBtn(int topic)
    {
        if (!backButton.Visible) return;
        backButton.Visible = false;
        Talk.Choices = null;
        if (Game.DataManager.Chats.StartChat(npc) is { Topics: [] } refusal)
        {
            Play([refusal.Words], () => ShowSummary(Game.Text(Txt.Interrupted), null, []));
            return;
        }
        var result = Game.DataManager.Chats.Choose(npc, topic);
        Result = result;
        Play(result.Lines, () => ShowResult(result));
        FriendView.Play(result.IsLiked ? "happy" : "think", 1);
        if (!result.IsLiked) return;
        Game.GlobalTip.showTips(Game.Text(Txt.RightTopic), TipSeconds);
        Game.Sound.Play(Sfx.Right);
        ShowHearts(FriendView);
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape || !backButton.Visible) return base.OnKey(key);
        GoBack();
        return true;
    }

    void GoBack()
    {
        backButton.Visible = false;
        Close();
    }

    Button TopicButton(int topic)
    {
        var likings = Game.DataManager.Likings;
        var liking = new Liking(LikingKind.Topic, topic);
        var isKnown = likings.IsKnown(npc, liking);
        var isDull = !isKnown && npc.dullTopics.Contains(topic);
        var name = LikingsView.Capitalize(likings.NameOf(liking));
        return new Button(isKnown ? $"{name} ♥" : name)
        {
            Name = $"chat.topic.{topic}",
            Icon = isDull ? DullIcon : Game.GameData.AllChatLikes.Find(topic)!.icon,
            Kind = isKnown ? ButtonKind.Main : ButtonKind.Secondary,
            SettleSeconds = SecondsToNotice,
            IsCostly = true,
            Pressed = () => OptionBtn(topic),
        };
    }

    void ShowResult(ChatResult result)
    {
        var text = Game.Text(result.IsLiked ? Txt.GoodChat : Txt.DullChat);
        ShowSummary(text, result.Change, result.Hours > 0 ? [DurationText.HoursChip(Game, result.Hours)] : []);
    }

    static class Txt
    {
        public const int DullChat = 741000;
        public const int GoodChat = 741011;
        public const int Interrupted = 744203;
        public const int RightTopic = 744742;
    }
}
