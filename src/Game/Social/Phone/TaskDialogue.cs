using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Social.Phone;

/// <summary>The messenger: plays call records as text messages. Its options can only buy an investment.</summary>
public sealed class TaskDialogue : PhoneSheet
{
    /// <summary>Creates the messenger. Show it with <c>new TaskDialogue(game).Open(game)</c>.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="callId">The first record, a row of the table CallDia that belongs to a contact.</param>
    public TaskDialogue(GameStage game, int callId = CallId.MonkeysMessage)
        : this(game, new CallPlayer(game.DataManager, CallChannel.Messenger, SenderOf(game, callId), callId)) { }

    TaskDialogue(GameStage game, CallPlayer messages) : base(
        $"{game.PlayerData.hour}:{game.PlayerData.minute:00}", game.DataManager.GetContactNameById(messages.npc.id), Theme.Info,
        OwnedPhone.ModelOf(game.DataManager))
    {
        var chat = new CallChatView(game);
        Add(chat);
        Add(new Button(game.Text(PhoneTxt.Close)) { Name = "messenger.close", Kind = ButtonKind.Secondary, Pressed = Close });
        After(0, () => chat.Play(messages));
    }

    static Npc SenderOf(GameStage game, int callId) =>
        game.DataManager.GetNpcById(game.GameData.AllCallDias.Find(callId)?.npcId ?? 0)
        ?? throw new ArgumentException($"The table CallDia has no row {callId} that belongs to a contact.", nameof(callId));
}
