using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.DevTools;

/// <summary>The same talk twice: over the noodles, and on the telephone.</summary>
sealed class TalkPages : IGalleryPageSet
{
    const int Cook = 3;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("talk", FaceToFace),
        new("chat", SampleScenes.Room("bar"), Telephone),
    ];

    static Node FaceToFace(GameStage stage)
    {
        var room = new RoomView("cafe", stage.GameData, Light.Dusk, Season.Summer);
        var talk = new FaceToFace(Wardrobe.Shared.Who("player-f"), stage.Say("你", "你", "You"));
        talk.After(0, () => Play(stage, talk, ahead: 2));
        var page = new Node { Width = Stage.Width, Height = Stage.Height };
        page.Add(room);
        page.Add(talk);
        return page;
    }

    static Sheet Telephone(GameStage stage)
    {
        var cook = stage.GameData.AllContacts.Find(Cook)!;
        var chat = new PhoneChat(Wardrobe.Shared.Who("player-f"), stage.Say("嗯……", "嗯……", "Hm…"));
        chat.After(0, () => Play(stage, chat, ahead: 4));
        return new Phone("22:47", Name(stage, cook), Colors.Rgb(0xe0688e)) { chat };
    }

    static void Play(GameStage stage, IConversation talk, int ahead)
    {
        var cook = stage.GameData.AllContacts.Find(Cook)!;
        var who = Wardrobe.Shared.Who(Cook.ToString());
        Action[] lines =
        [
            () => talk.Tell(stage.Say("晚上十点四十七分。面还热着。", "晚上十點四十七分。麵還熱著。",
                "Thirteen minutes to eleven. The noodles are still hot.")),
            () => talk.Hear(who, Name(stage, cook), stage.Say(
                "又加班到现在？坐下坐下！今天的牛肉面我多放了<color=#cf5520>三块牛肉</color>，就当庆祝你终于比我的汤先下班。",
                "又加班到現在？坐下坐下！今天的牛肉麵我多放了<color=#cf5520>三塊牛肉</color>，就當慶祝你終於比我的湯先下班。",
                "Late again? Sit down! I put in <color=#cf5520>three more pieces of beef</color>: you finished before my soup.")),
            () => talk.Say(stage.Say("那汤知道了会难过的。", "那湯知道了會難過的。", "Better not tell the soup.")),
            () => talk.Hear(who, Name(stage, cook),
                stage.Say("它知道。它在哭，所以咸。", "它知道。它在哭，所以鹹。", "It knows. That is why it is salty.")),
        ];
        var next = 0;
        talk.Next = () =>
        {
            if (next < lines.Length) lines[next++]();
            if (next == lines.Length) Ask();
        };
        for (var i = 0; i < ahead; i++) talk.Next();

        void Ask() => talk.Ask([stage.Say("好，我请客！", "好，我請客！", "This one is on me!"),
            stage.Say("下次吧，伞还没干", "下次吧，傘還沒乾", "Next time. My umbrella is still wet.")], _ =>
        {
            next = 0;
            talk.Next?.Invoke();
        });
    }

    static string Name(GameStage stage, Contact contact) => stage.GameData.Pick(contact.name, contact.name_cht, contact.name_eng);
}
