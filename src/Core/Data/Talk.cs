using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>What happens when the player does one thing with one person at one level of closeness.</summary>
public sealed record NpcActive
{
    public int id;
    [Required, Row<Contact>] public int NpcId;
    [Required, Kind(typeof(ActionName))] public int behavorID; // 10 is small talk
    [Range(1, ClosenessRules.MaxHearts + 1)] public int closeLevel; // the person's hearts + 1
    [Required, Range(0, 100)] public int[] SuccessRate = [];
    [Amount] public int gameMoney; // stake of the action's game

    // What the person says to a success.
    [Row<Chat>(When = nameof(behavorID), Is = ActionName.Chat)]
    [Row<NpcDialogue>(When = nameof(behavorID), IsNot = ActionName.Chat)]
    public int[] dialogueId = [];

    [Row<NpcDialogue>] public int[] failId = []; // to a failure
    [Change] public int changeClose;
    [Row<NpcDialogue>] public int eventId; // to a pledge
    [Row<CommentDialogue>] public string[] teaseDialogueId = []; // chains of lines, "id,id,id"
    [Row<NpcDialogue>] public int TreatDateFailId; // to an invitation that is refused
}

/// <summary>The line with which a person opens an action, and their replies to the options.</summary>
public sealed record ActivePre
{
    [Row<Contact>] public int npcId;
    [Required, Kind(typeof(ActionName))] public int type;
    public string content = "", content_cht = "", content_eng = "";
    [Text, Length(1, 2)] public int[] options = [];
    [Optional] public string option1True = "", option1True_cht = "", option1True_eng = "";
    public string option1False = "", option1False_cht = "", option1False_eng = "";
    public string option2 = "", option2_cht = "", option2_eng = "";

    // The opening line and the reply to a good answer, if this question was answered on another day.
    [Optional] public string again = "", again_cht = "", again_eng = "";
    [Optional] public string againTrue = "", againTrue_cht = "", againTrue_eng = "";
}

/// <summary>The confession and the wedding with one contact.</summary>
public sealed record Courtship
{
    [Row<Contact>] public int id;
    [Row<Letter>] public int letterId; // sent by a neglected partner
    [Picture("place")] public string place = ""; // of the confession
    [Row<CommentDialogue>] public int[] opening = []; // before the player shows the lantern
    [Row<CommentDialogue>] public int[] closing = []; // after the contact has said yes
    [Row<CommentDialogue>] public int[] vows = []; // at the wedding
    public string morning = "", morning_cht = "", morning_eng = ""; // what the contact says at home once married
    public string evening = "", evening_cht = "", evening_eng = "";
    [Row<NpcDialogue>] public int[] atHome = []; // what they say there at any hour
}

/// <summary>A line somebody says about an action.</summary>
public sealed record NpcDialogue
{
    public int id;
    public string dialogue = "", dialogue_cht = "", dialogue_eng = "";
}

/// <summary>A topic to chat about.</summary>
public sealed record Chat
{
    public int id;
    [Required, Row<ChatText>] public int startId; // the opening
    [Required, Row<ChatText>] public int[] interestId = []; // if the person likes the topic
    [Required, Row<ChatText>] public int[] uninterestId = []; // if not
    [Change] public int closeValue;
    [Range(0, 24)] public int costTime; // hours
}

/// <summary>A topic that people like, and what is said about it.</summary>
public sealed record ChatLike
{
    public int id;
    [Required, Text] public int likeId;
    [Required, Picture("icon")] public string icon = "";
    [Required, Row<ChatText>] public int[] openers = []; // the player's first words about it; they take turns
    public string bridge = "", bridge_cht = "", bridge_eng = ""; // leads over from it to the contact's story
    [Row<ChatText>] public int[] smallTalk = []; // what is said about it when there is no story to tell; they take turns
}

/// <summary>A line of a chat. In the reply to a topic, {0} is the topic's name.</summary>
public sealed record ChatText
{
    public int id;
    [Required, Row<Contact>] public int npcId; // the speaker: -1 narration, -2 the player
    [Animation] public string animation = ""; // of the speaker, or of both people during narration
    public string content = "", content_cht = "", content_eng = "";
}

/// <summary>A step of a phone call: its lines, then a choice.</summary>
public sealed record CallDia
{
    public int id;
    [Range(0, 2)] public int type; // 1 a chat, 2 about a loan
    [Row<Contact>] public int npcId;
    [Required, Row<CallDiaText>] public int[] diaId = []; // in order
    [Text, Length(0, 1, 2, 3)] public int[] options = [];
    [Required, Row<CallDia>] public int[] nextID = []; // next step for each option
    [Change] public int[] changClose = []; // change of closeness for each option
    [Row<Invest>] public int investID; // bought with the first option
    [Row<CallDia>] public int noMoneyID; // step for a player who cannot pay
    [Kind(typeof(LoanOutcome))] public int loanSuccess;
}

/// <summary>A line of a phone call; npcId 0 is the player, -1 the narrator, -2 the contact at the other end.</summary>
public sealed record CallDiaText
{
    public int id;
    [Row<Contact>] public int npcId;
    public string content = "", content_cht = "", content_eng = "";
}

/// <summary>A step of the greeting at a building's door.</summary>
public sealed record HelloDia
{
    [Required, Row<Contact>] public int npcId;
    public int diaId; // the step
    public string dia_chs = "", dia_cht = "", dia_eng = "";
    [Optional] public string known = "", known_cht = "", known_eng = ""; // said instead if the two have been in a story together
    [Text, Length(0, 1, 2)] public int[] options = [];
    [Required, Row<HelloDia>] public int[] nextID = []; // next step for each option
    [Change] public int closeValue;
    [OneOf(0, 1)] public int gymCard; // 1: sells the gym card
}

/// <summary>A line of a storyline or of a flirt.</summary>
public sealed record CommentDialogue : StagedLine
{
    public int id;
    [Row<Contact>] public int npcID;
    public string dialogue = "", dialogue_cht = "", dialogue_eng = "";
    [Text] public int[] options = []; // more than one is a choice
    [Change, Length(0, 9)] public int[] changePro = [];
    [Change, Unused(When = nameof(effectNpcId), Is = 0)] public int close; // closeness to effectNpcId
    [Row<Contact>] public int effectNpcId;
    [Row<Contact>] public int addNpcId; // whom the player meets
    [OneOf(0, MainEventController.GiftOfGoods, MainEventController.GiftOfBook)] public int itemType;

    // What the player is given.
    [Row<Shop>(When = nameof(itemType), Is = MainEventController.GiftOfGoods)]
    [Row<Book>(When = nameof(itemType), Is = MainEventController.GiftOfBook)]
    public int itemId;

    [Untranslated] public string image = "0"; // "0" none; any other without a gift is an envelope with money
    [Untranslated] public string bgSprite = "0"; // "0" keeps the background; any other is the café
    [Kind(typeof(MainEventController.LineTransition))] public int changeAnimation; // before the next line
    [Range(0, 23)] public int time; // the hour it becomes, 0 stays
    [Kind(typeof(PlaceholderKind))] public int textReplaceID;
    [Row<CommentDialogue>] public int[] alternatives = []; // their words take turns with these
}
