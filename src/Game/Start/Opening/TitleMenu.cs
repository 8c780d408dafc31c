using LanternStreet.Core.Save;
using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.Start.Opening;

/// <summary>The buttons of the title screen, the choice of language, and the version.</summary>
sealed class TitleMenu : Node
{
    const float MenuWidth = 480;
    const float LeftMargin = 120;
    const float BottomMargin = 56;

    readonly GameStage game;

    public TitleMenu(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Add(new Column(Gap.Edge)
        {
            new Column(Gap.Block)
            {
                AnythingSaved ? MainButton(Txt.Continue, "play", ButtonKind.Main, () => LoadPanel.Continue(game)) : null,
                MainButton(Txt.NewLife, "lantern", AnythingSaved ? ButtonKind.Secondary : ButtonKind.Main, AskAndBegin),
            },
            new Row(Gap.Tight)
            {
                SmallButton(MenuTxt.Settings, "gear", 0x8b7cf6, () => new Option(game).Open(game)),
                SmallButton(Txt.Notices, "news", 0x5aa9e6, () => new NoticePanel(game).Open(game)),
                SmallButton(Txt.Credits, "heart", 0xff8fb0, () => new CreditsPanel(game).Open(game)),
                SmallButton(MenuTxt.Quit, "exit", 0xf08a4b, game.Quit),
            }.AlignSelf(Alignment.Center),
        }.FixedWidth(MenuWidth)
            .Dock(Alignment.Start, Alignment.End)
            .Margin(new Padding(LeftMargin, 0, 0, BottomMargin)));
        Add(new Column(Gap.Tight)
        {
            new LanguageButtons(game),
            new Label(Version, TextStyle.Tiny, SKColors.White.Fade(.8f)).AlignSelf(Alignment.End),
        }.Dock(Alignment.End, Alignment.End).Margin(Gap.Edge));
    }

    public bool AnythingSaved => Enumerable.Range(SaveSlots.BirthSlot, SaveSlots.Count + 1).Any(IsTaken);

    string Version => $"Lantern Street {Option.VersionNumber}{(game.DataManager.testVersion ? " Test " : " ")}{DataManager.devDate}";

    Button MainButton(int text, string icon, ButtonKind kind, Action pressed) =>
        new(game.Text(text)) { Large = true, Icon = icon, Kind = kind, Pressed = pressed };

    TileButton SmallButton(int text, string icon, uint color, Action pressed) =>
        new(icon, Colors.Rgb(color), game.Text(text), pressed, ink: SKColors.White) { MinWidth = 110 };

    public void Begin() => game.Curtain.Transition(() => game.ShowScene(() => new IntroScene(game)));

    void AskAndBegin()
    {
        if (IsTaken(SaveSlots.BirthSlot)) game.GlobalTip.ConfirmOverwrite(AskAboutSlots, Txt.OverwriteBirth);
        else AskAboutSlots();
    }

    void AskAboutSlots()
    {
        if (Enumerable.Range(1, SaveSlots.Count).All(IsTaken)) game.GlobalTip.ShowTipsAddEvent(game.Text(Txt.AllSlotsTaken), Begin);
        else Begin();
    }

    bool IsTaken(int slot) => game.DataManager.Slots?.IsTaken(slot) == true;

    static class Txt
    {
        public const int Continue = 14001;
        public const int NewLife = 11019;
        public const int Notices = 14128;
        public const int Credits = 11023;
        public const int AllSlotsTaken = 715001;
        public const int OverwriteBirth = 715002;
    }
}
