namespace LanternStreet.Core.Data;

/// <summary>What happens when the player does one thing with one person at one level of closeness.</summary>
public sealed record NpcActive
{
    public int id;
    public int NpcId;
    public int behavorID; // kind of action; 10 is small talk
    public int closeLevel; // the person's hearts + 1
    public int[] SuccessRate = [];
    public int gameMoney; // stake of the action's game
    public int[] dialogueId = []; // NpcDialogue of success
    public int[] failId = []; // NpcDialogue of failure
    public int changeClose;
    public int eventId; // NpcDialogue of a pledge
    public string[] teaseDialogueId = []; // chains of CommentDialogue, "id,id,id"
    public int TreatDateFailId; // NpcDialogue of a refused invitation
}

/// <summary>The line with which a person opens an action, and their replies to the options.</summary>
public sealed record ActivePre
{
    public int npcId;
    public int type; // kind of action
    public string content = "", content_cht = "", content_eng = "";
    public int[] options = []; // one or two texts
    public string option1True = "", option1True_cht = "", option1True_eng = "";
    public string option1False = "", option1False_cht = "", option1False_eng = "";
    public string option2 = "", option2_cht = "", option2_eng = "";
}

/// <summary>The confession and the wedding with one contact. The lines are rows of CommentDialogue.</summary>
public sealed record Courtship
{
    public int id; // the Contact
    public int letterId; // the Letter that a neglected partner sends
    public string place = ""; // of the confession, a picture in art/place
    public int[] opening = []; // before the player shows the lantern
    public int[] closing = []; // after the contact has said yes
    public int[] vows = []; // at the wedding
    public string morning = "", morning_cht = "", morning_eng = ""; // what the contact says at home once married
    public string evening = "", evening_cht = "", evening_eng = "";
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
    public int startId; // the opening ChatText
    public int[] interestId = []; // ChatText if the person likes the topic
    public int[] uninterestId = []; // ChatText if not
    public int closeValue;
    public int costTime; // hours
}

/// <summary>The name of a topic that people like.</summary>
public sealed record ChatLike
{
    public int id;
    public int likeId; // its text
    public string icon = "";
    public string bridge = "", bridge_cht = "", bridge_eng = ""; // leads over from it to the contact's story
}

/// <summary>A line of a chat. In the reply to a topic, {0} is the topic's name.</summary>
public sealed record ChatText
{
    public int id;
    public int npcId; // the speaker: a Contact, -1 narration, -2 the player
    public string animation = ""; // of the speaker, or of both people during narration
    public string content = "", content_cht = "", content_eng = "";
}

/// <summary>A step of a phone call: its lines, then a choice.</summary>
public sealed record CallDia
{
    public int id;
    public int type; // 1 a chat, 2 about a loan
    public int npcId;
    public int[] diaId = []; // CallDiaText in order
    public int[] options = []; // texts
    public int[] nextID = []; // next step for each option
    public int[] changClose = []; // change of closeness for each option
    public int investID; // Invest bought with the first option, 0 none
    public int noMoneyID; // step for a player who cannot pay
    public int loanSuccess; // a LoanOutcome
}

/// <summary>A line of a phone call; npcId 0 is the player, -1 the narrator, -2 the contact at the other end.</summary>
public sealed record CallDiaText
{
    public int id;
    public int npcId;
    public string content = "", content_cht = "", content_eng = "";
}

/// <summary>A step of the greeting at a building's door.</summary>
public sealed record HelloDia
{
    public int npcId;
    public int diaId; // the step
    public string dia_chs = "", dia_cht = "", dia_eng = "";
    public int[] options = []; // texts, at most two
    public int[] nextID = []; // next step for each option
    public int closeValue;
    public int gymCard; // above 0: sells the gym card
}

/// <summary>A line of a storyline or of a flirt.</summary>
public sealed record CommentDialogue : IStagedLine
{
    public int id;
    public int npcID;
    public string dialogue = "", dialogue_cht = "", dialogue_eng = "";
    public int[] options = []; // texts; more than one is a choice
    public int[] changePro = [];
    public int close; // closeness to the speaker
    public int effectNpcId; // whose relation changes, 0 nobody's
    public int addNpcId; // whom the player meets, 0 nobody
    public int itemType;
    public int itemId; // a good given, 0 none
    public string image = "0"; // "0" none
    public string bgSprite = "0"; // "0" keeps the background
    public int diaLOR; // the speaker stands 1 left, 2 right
    public int changeAnimation; // before the next line: 1 to a dark screen, 2 back from it, 3 a fade
    public int time; // the hour it becomes, 0 stays
    public int textReplaceID; // what its placeholders mean
    public int[] alternatives = []; // rows whose words take turns with these

    // How the line is acted: see LineStaging.
    public string gesture = "";
    public string reaction = "";
    public string place = "";
    public string picture = "";

    LineStaging IStagedLine.Staging => new(gesture, reaction, place, picture);
}
