namespace LanternStreet.Core.Social;

/// <summary>The start of a chat.</summary>
/// <param name="Words">The contact's first line, or the refusal.</param>
/// <param name="Topics">The rows of ChatLike to choose from. Empty if the contact has refused.</param>
public sealed record ChatOpening(MeetingLine Words, int[] Topics);

/// <summary>What came of a chat.</summary>
/// <param name="Lines">The exchange that follows the choice of a topic.</param>
public sealed record ChatResult(bool IsLiked, MeetingLine[] Lines, int Hours, CloseChange? Change);

/// <summary>
/// Chats with a contact. The player picks one of three topics, of which the contact likes one. At each number of hearts the
/// contact has a story, which is told once, in order. All other chats are small talk.
/// </summary>
public sealed class ChatRules(DataManager life)
{
    const int ClosenessOfDullChat = 2;

    const int DecoyCount = 2;

    // Values of ChatText.npcId.
    const int NarratorId = -1;
    const int PlayerId = -2;

    /// <summary>Stands for the name of the topic in a ChatText.</summary>
    const string TopicGap = "{0}";

    /// <summary>
    /// The chat that a contact has now, or null. It is that of the current number of hearts, or an earlier one whose story is still to be told,
    /// because hearts can be won without a chat.
    /// </summary>
    public Chat? ChatOf(Npc npc)
    {
        if (life.NpcActions.GetNpcAcitve(npc, ActionName.Chat) is not { } current) return null;
        var untold = life.GameData.AllNpcActives.FirstOrDefault(row =>
            row.NpcId == npc.id && row.behavorID == current.behavorID && row.closeLevel < current.closeLevel
            && row.dialogueId is [var id, ..] && !npc.toldChats.Contains(id));
        return life.GameData.AllChats.Find((untold ?? current).dialogueId.FirstOrDefault());
    }

    /// <summary>The closeness that a chat brings at worst and at best. A contact who may refuse it may bring none.</summary>
    public (int Lowest, int Highest) GainsOf(Npc npc) => (
        life.NpcActions.ChanceOf(npc, ActionName.Chat) < 100 ? 0 : life.Closeness.GainOf(npc, ClosenessOfDullChat),
        life.Closeness.GainOf(npc, ChatOf(npc)?.closeValue ?? 0));

    /// <summary>Today's first line and topics, without using up the meeting. Null if the contact has no chat.</summary>
    public ChatOpening? Preview(Npc npc)
    {
        if (ChatOf(npc) is not { } chat) return null;
        if (npc.offeredTopics.Count == 0) npc.offeredTopics.AddRange(DrawTopics(npc));
        return new ChatOpening(OpeningOf(npc, chat), [.. npc.offeredTopics]);
    }

    /// <summary>Asks a contact for a chat, which uses up today's meeting. Continue with <see cref="Choose"/>.</summary>
    public ChatOpening StartChat(Npc npc)
    {
        npc.Interacted = true;
        if (ChatOf(npc) == null)
            return Refusal(life.GetCommonContentInTurn(Txt.SmallTalk.Ids, life.Random), MeetingSpeaker.Friend);

        life.SyncJobTask(TaskId.Promotion.Chats, 0);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.Chat, npc.id);
        var row = life.NpcActions.GetNpcAcitve(npc, ActionName.Chat)!;
        if (!life.NpcActions.RollSuccess(row))
        {
            var interruption = life.GetCommonContentInTurn(Txt.Interruptions.Ids, life.Random);
            return Refusal(string.Format(interruption, life.GetContactNameById(npc.id)), MeetingSpeaker.Narrator);
        }

        life.SyncMyWeekTaskById(TaskId.Week.Chat, 1);
        if (npc.id == ContactId.CafeOwner) life.SyncMyWeekTaskById(TaskId.Week.ChatWithCafeOwner, 1);
        foreach (var task in life.GameData.AllTaskDailies.Where(task => task.npcId == npc.id)) life.SyncMyTaskDailyById(task.id);
        return Preview(npc)!;

        static ChatOpening Refusal(string words, MeetingSpeaker speaker) => new(new MeetingLine(speaker, words), []);
    }

    /// <summary>
    /// Talks about a topic. A liked one takes time and brings the chat's closeness. Any other takes no time, brings little
    /// closeness, and is remembered.
    /// </summary>
    public ChatResult Choose(Npc npc, int topic)
    {
        var chat = ChatOf(npc)!;
        var isLiked = life.GetContactById(npc.id)!.likeId.Contains(topic);
        var topicName = life.Likings.NameOf(new Liking(LikingKind.Topic, topic));
        var opener = life.Random.DrawInTurn(life.GameData.AllChatLikes.Find(topic)!.openers, life.PlayerData.heardLines);
        var reply = !isLiked ? chat.uninterestId.Select(id => LineOf(id, topicName))
            : SmallTalkOf(npc, chat, topic) is { } smallTalk ? smallTalk.Select(id => LineOf(id, topicName))
            : StoryOf(chat, topic, topicName);
        MeetingLine[] lines = [LineOf(opener, topicName), .. reply];

        CloseChange? change = null;
        life.SaveAfter(() =>
        {
            if (isLiked)
            {
                life.Likings.Learn(npc, new Liking(LikingKind.Topic, topic));
                if (!npc.toldChats.Contains(chat.id)) npc.toldChats.Add(chat.id);
            }
            else if (!npc.dullTopics.Contains(topic))
            {
                npc.dullTopics.Add(topic);
            }
            change = life.Closeness.checkLock(npc, isLiked ? chat.closeValue : ClosenessOfDullChat, CloseSource.Meeting);
            if (isLiked) life.ChangeDate(0, 0, 0, chat.costTime, 0);
            else life.AutoSave();
        });
        return new ChatResult(isLiked, lines, isLiked ? chat.costTime : 0, change);
    }

    // The words that lead to the story are said once. Until it is told, they are only mentioned on later days.
    MeetingLine OpeningOf(Npc npc, Chat chat)
    {
        var isTold = npc.toldChats.Contains(chat.id);
        if (!isTold && !npc.heardChats.Contains(chat.id))
        {
            npc.offeredChat = chat.id;
            return LineOf(chat.startId, topicName: "");
        }

        var text = isTold ? life.GetCommonContentOfDay(Txt.SmallTalkOpenings, npc.id) : life.GetCommonContentById(HintOfStory(npc));
        return new MeetingLine(MeetingSpeaker.Narrator, string.Format(text, life.GetContactNameById(npc.id)));
    }

    // In turn, because there are few: two contacts would often give the same hint on one day.
    int HintOfStory(Npc npc)
    {
        if (npc.offeredHint == 0) npc.offeredHint = life.Random.DrawInTurn(Txt.StoryToTell.Ids, life.PlayerData.heardLines);
        return npc.offeredHint;
    }

    /// <summary>The lines about a liked topic when the chat's story has been told; otherwise null.</summary>
    int[]? SmallTalkOf(Npc npc, Chat chat, int topic)
    {
        var replies = life.GetContactById(npc.id)!.smallTalk;
        var remarks = life.GameData.AllChatLikes.Find(topic)!.smallTalk;
        if (!npc.toldChats.Contains(chat.id) || replies.Length == 0 || remarks.Length == 0) return null;
        var heard = life.PlayerData.heardLines;
        return [life.Random.DrawInTurn(replies, heard), life.Random.DrawInTurn(remarks, heard)];
    }

    // The first reply takes up the topic. The others tell the same story for every liked topic, so a line leads over to it.
    IEnumerable<MeetingLine> StoryOf(Chat chat, int topic, string topicName)
    {
        var lines = chat.interestId.Select(id => LineOf(id, topicName)).ToList();
        lines.Insert(1, BridgeOf(topic));
        return lines;
    }

    int[] DrawTopics(Npc npc)
    {
        var likedTopics = life.GetContactById(npc.id)!.likeId;
        var liked = likedTopics[life.Random.Next(likedTopics.Length)];

        // The decoys come from the half of the table that the liked topic is not in.
        var all = life.GameData.AllChatLikes.Select(topic => topic.id).ToArray();
        var middle = all.Length / 2;
        var decoys = Array.IndexOf(all, liked) < middle ? all[middle..] : all[..middle];
        var topics = life.getNumbersInRange(0, decoys.Length, DecoyCount).Select(index => decoys[index]).ToList();
        topics.Insert(life.Random.Next(DecoyCount + 1), liked);
        return [.. topics];
    }

    MeetingLine BridgeOf(int topicId)
    {
        var topic = life.GameData.AllChatLikes.Find(topicId)!;
        return new MeetingLine(MeetingSpeaker.Narrator, life.GameData.Pick(topic.bridge, topic.bridge_cht, topic.bridge_eng));
    }

    MeetingLine LineOf(int textId, string topicName)
    {
        var row = life.GameData.AllChatTexts.Find(textId)!;
        var speaker = row.npcId switch
        {
            NarratorId => MeetingSpeaker.Narrator,
            PlayerId => MeetingSpeaker.Player,
            _ => MeetingSpeaker.Friend,
        };
        var text = life.GameData.Pick(row.content, row.content_cht, row.content_eng);
        return new MeetingLine(speaker, text.Replace(TopicGap, topicName), row.animation);
    }

    static class Txt
    {
        public static readonly TextRange SmallTalk = new(190001, 5);
        public static readonly TextRange Interruptions = new(744200, 3);
        public static readonly TextRange StoryToTell = new(744308, 4);
        public static readonly int[] SmallTalkOpenings = [.. new TextRange(744323, 14).Ids, 744393];
    }
}
