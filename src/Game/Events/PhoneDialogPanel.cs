using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Events;

/// <summary>Shows an event as a chat on the phone, between the caller at the left and the player at the right.</summary>
sealed class PhoneDialogPanel : Node, IEventPresenter
{
    const string Speaks = "phone";
    const string Listens = "phone-listen";
    const float Turn = .45f;
    const float PlayerScale = 1.7f;

    static readonly SKPoint PlayerFeet = new(1560, 1180);

    readonly GameStage game;
    readonly PhoneChat chat;
    readonly PersonView player;
    readonly CallerFrame callerFrame = new();
    int contactId;
    bool awaitsAnswer;
    SKColor veil;

    public Presentation Presentation => Presentation.Phone;
    public IConversation Conversation => chat;
    public Node KeyTarget => this;

    /// <summary>Creates the chat with the lines of the step that came before <paramref name="page"/>.</summary>
    public PhoneDialogPanel(GameStage game, EventPage page)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        AllowsRapidPresses = true;

        var life = game.DataManager;
        var appearance = PlayerAppearance.Of(game.PlayerData);
        player = AddChild(new PersonView(appearance, PlayerScale).StandAt(PlayerFeet.X, PlayerFeet.Y));
        player.Figure.Turn = -Turn;
        Add(callerFrame);

        var callerId = page.Step.Lines.FirstOrDefault(line => line.ContactId > 0)?.ContactId ?? 0;
        var time = $"{game.PlayerData.hour}:{game.PlayerData.minute:00}";
        chat = new PhoneChat(appearance, game.Text(SharedTxt.Continue));
        var phone = AddChild(new PhoneSheet(time, life.GetContactNameById(callerId), Theme.Main, OwnedPhone.ModelOf(life)) { Closable = false });
        phone.Touchable = false;
        phone.Add(chat);
        ShowCaller(callerId);
        foreach (var line in page.Step.Lines.Take(page.LineIndex)) AddMessage(line);
    }

    public void Show(EventPage page, bool showsPeople)
    {
        var line = page.Line;
        AddMessage(line);
        game.Sound.Play(Sfx.Pop);
        awaitsAnswer = page.Prompt is AnswerPrompt;
        player.Visible = showsPeople;
        veil = Daylight.VeilOf(EventBackdrop.LightOf(game, page));
        Redraw();
        callerFrame.Visible = showsPeople && contactId != 0 && page.Picture == "";

        var playerSpeaks = line.Speaker == LineSpeaker.Player;
        player.Play(AnimationFor(playerSpeaks ? line.Gesture : line.Reaction));
        callerFrame.Caller?.Play(AnimationFor(playerSpeaks ? line.Reaction : line.Gesture));
    }

    protected override void OnClick() => RequestNext();

    protected override bool OnKey(KeyPress key)
    {
        if (key is not { Key: Key.Enter or Key.Space, Repeated: false } || awaitsAnswer) return false;
        RequestNext();
        return true;
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, veil);

    // The gestures of speech need both hands, so they become speaking into the phone.
    static string AnimationFor(string gesture) => gesture switch
    {
        "" => Listens,
        _ when SpeechGestures.IsSpeech(gesture) => Speaks,
        _ => gesture,
    };

    void RequestNext()
    {
        if (!awaitsAnswer) chat.NextRequested?.Invoke();
    }

    void AddMessage(EventLine line)
    {
        ShowCaller(line.ContactId);
        if (line.Speaker == LineSpeaker.Player) chat.ShowPlayerLine(line.Text);
        else if (line.Speaker == LineSpeaker.Narrator || callerFrame.Caller is not { } caller) chat.ShowNarration(line.Text);
        else chat.ShowOtherLine(caller.Figure.Person, game.DataManager.GetContactNameById(contactId), line.Text);
    }

    void ShowCaller(int id)
    {
        if (id <= 0 || id == contactId) return;
        contactId = id;
        callerFrame.Show(ContactAppearance.Of(id));
    }

    /// <summary>A window on the person at the other end of the line.</summary>
    sealed class CallerFrame : Node
    {
        const float Border = 10;

        // The place and the size of the head, so that tall and small people look out of the frame alike.
        const float FaceY = 270;
        const float HeadRadius = 150;

        readonly Node window;

        public PersonView? Caller { get; private set; }

        public CallerFrame()
        {
            X = 110;
            Y = 220;
            Width = 500;
            Height = 640;
            window = AddChild(new Node { X = Border, Y = Border, Width = Width - 2 * Border, Height = Height - 2 * Border });
            window.ClipsChildren = true;
            window.ClipRadius = Corner.Panel - Border;
        }

        public void Show(Person person)
        {
            window.Clear();
            var scale = HeadRadius / new Figure(person).HeadRadius;
            Caller = window.AddChild(new PersonView(person, scale));
            Caller.StandAt(window.Width / 2, FaceY - Caller.Figure.FaceCenter.Y * scale);
            Caller.Figure.Turn = Turn;
            Caller.Figure.HasShadow = false;
        }

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Box(0, 0, Width, Height, SKColors.White, Corner.Panel);
            canvas.GradientBox(
                Border, Border, window.Width, window.Height, Colors.Rgb(0xffe9c8), Colors.Rgb(0xf6b8a8), Corner.Panel - Border);
        }
    }
}
