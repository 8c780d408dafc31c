using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Events;

/// <summary>Narrates an event. The player stands in the middle, before a darkened background unless the line names one.</summary>
sealed class BlackScreenAsidePanel : Node, IEventPresenter
{
    const float FigureScale = 1.35f;
    const float GroundY = 1010;
    static readonly SKColor darkVeil = Theme.Shadow.Fade(.6f);

    readonly GameStage game;
    readonly SceneTalk talk = new();
    readonly PersonView player;

    public Presentation Presentation => Presentation.Narration;
    public IConversation Conversation => talk;
    public Node KeyTarget => talk;

    SKColor Veil { get; set => SetAndRedraw(ref field, value); }

    public BlackScreenAsidePanel(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        player = AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), FigureScale).StandAt(Width / 2, GroundY));
        Add(talk);
    }

    public void Show(EventPage page, bool showsPeople)
    {
        Veil = !showsPeople ? SKColors.Transparent
            : page.Place == "" ? darkVeil
            : Daylight.VeilOf(EventBackdrop.LightOf(game, page));
        player.Visible = page.Picture == "";
        player.Play(page.Line.Reaction == "" ? player.Figure.IdleAnimation : page.Line.Reaction);
        talk.ShowNarration(page.Line.Text);
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Veil);
}
