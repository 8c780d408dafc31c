using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.DevTools;

/// <summary>One conversation in both styles: face to face, and as a phone chat.</summary>
sealed class TalkPages : IGalleryPageSet
{
    const int Cook = 3;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("talk", FaceToFace),
        new("chat", SampleScenes.Room("bar"), Telephone),
    ];

    static Node FaceToFace(GameStage game)
    {
        var room = new RoomView("cafe", game, Light.Dusk, Season.Summer);
        var talk = new FaceToFaceTalk(Wardrobe.Shared.GetPerson("player-f"), game.Say("你", "你", "You"));
        talk.After(0, () => Play(game, talk, linesShown: 2));
        var page = new Node { Width = Stage.Width, Height = Stage.Height };
        page.Add(room);
        page.Add(talk);
        return page;
    }

    static Sheet Telephone(GameStage game)
    {
        var cook = game.GameData.AllContacts.Find(Cook)!;
        var chat = new PhoneChat(Wardrobe.Shared.GetPerson("player-f"), game.Say("嗯……", "嗯……", "Hm…"));
        chat.After(0, () => Play(game, chat, linesShown: 4));
        return new PhoneSheet("22:47", Name(game, cook), Colors.Rgb(0xe0688e)) { chat };
    }

    static void Play(GameStage game, IConversation talk, int linesShown)
    {
        var cook = game.GameData.AllContacts.Find(Cook)!;
        var cookLook = ContactAppearance.Of(Cook);
        Action[] lines =
        [
            () => talk.ShowNarration(game.Say("晚上十点四十七分。面还热着。", "晚上十點四十七分。麵還熱著。",
                "Thirteen minutes to eleven. The noodles are still hot.")),
            () => talk.ShowOtherLine(cookLook, Name(game, cook), game.Say(
                "又加班到现在？坐下坐下！今天的牛肉面我多放了<color=#cf5520>三块牛肉</color>，就当庆祝你终于比我的汤先下班。",
                "又加班到現在？坐下坐下！今天的牛肉麵我多放了<color=#cf5520>三塊牛肉</color>，就當慶祝你終於比我的湯先下班。",
                "Late again? Sit down! I put in <color=#cf5520>three more pieces of beef</color>: you finished before my soup.")),
            () => talk.ShowPlayerLine(game.Say("那汤知道了会难过的。", "那湯知道了會難過的。", "Better not tell the soup.")),
            () => talk.ShowOtherLine(cookLook, Name(game, cook),
                game.Say("它知道。它在哭，所以咸。", "它知道。它在哭，所以鹹。", "It knows. That is why it is salty.")),
        ];
        var next = 0;
        talk.NextRequested = () =>
        {
            if (next < lines.Length) lines[next++]();
            if (next == lines.Length) Ask();
        };
        for (var i = 0; i < linesShown; i++) talk.NextRequested();

        void Ask() => talk.ShowAnswers([game.Say("好，我请客！", "好，我請客！", "This one is on me!"),
            game.Say("下次吧，伞还没干", "下次吧，傘還沒乾", "Next time. My umbrella is still wet.")], _ =>
        {
            next = 0;
            talk.NextRequested?.Invoke();
        });
    }

    static string Name(GameStage game, Contact contact) => game.GameData.Pick(contact.name, contact.name_cht, contact.name_eng);
}
