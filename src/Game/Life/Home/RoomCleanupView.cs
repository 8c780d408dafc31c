namespace LanternStreet.Game.Life.Home;

/// <summary>
/// The tutorial step in which the player cleans the room. Each item that is clicked or dragged flies into a box, and the
/// box slides off the screen after the last one.
/// </summary>
sealed class RoomCleanupView : Node
{
    const string NextItemName = "home.clean";
    const float SecondsToSecondLine = 3.5f;
    const float BoxX = 250;
    const float BoxBottom = 985;
    const float BoxOpeningHeight = 130;

    /// <summary>The litter, and the line that the player says on tidying each item (0 for none).</summary>
    static readonly (string Art, float X, float Y, int LineId)[] Items =
    [
        ("papers", 980, 965, CommentDialogueId.LastTenant),
        ("sock1", 860, 756, CommentDialogueId.ThreeSocks),
        ("sock2", 610, 935, 0),
        ("sock3", 1420, 735, CommentDialogueId.ThreeFeet),
        ("dust", 690, 1000, CommentDialogueId.Sweeping),
        ("dust", 1640, 900, 0),
        ("web", 1535, 190, CommentDialogueId.Spider),
    ];

    readonly GameStage game;
    readonly HomePlayerView playerView;
    readonly Action finished;
    readonly Node box;
    readonly List<LitterItem> remaining = [];

    /// <param name="finished">Called when the last item has been tidied.</param>
    public RoomCleanupView(GameStage game, HomePlayerView playerView, HomeRoomView room, Action finished)
    {
        this.game = game;
        this.playerView = playerView;
        this.finished = finished;
        Width = Stage.Width;
        Height = Stage.Height;
        var boxBounds = SKRect.Create(BoxX - 120, BoxBottom - 190, 240, 200);
        box = AddChild(new FurniturePicture("place/home/leftovers", boxBounds, room.Light, room.Season));
        foreach (var (art, x, y, lineId) in Items)
        {
            var item = new LitterItem($"place/home/{art}", new SKPoint(x, y), room.Light, litter => Tidy(litter, lineId));
            remaining.Add(AddChild(item));
        }
        NameNextItem();
    }

    protected override void OnEnterStage() => After(.8f, () => Say(CommentDialogueId.Arrival));

    void Tidy(LitterItem litter, int lineId)
    {
        if (!remaining.Remove(litter)) return;
        litter.Name = null;
        litter.FlyTo(new SKPoint(BoxX, BoxBottom - BoxOpeningHeight));
        litter.Burst(DustParticles, 10);
        game.Sound.Play(Sfx.Drop);
        playerView.Play("stand", litter.X < box.X + Width / 4 ? -1 : 1);
        box.After(.5f, () => box.Pop(.1f));
        if (lineId != 0) Say(lineId);
        if (remaining.Count > 0) NameNextItem();
        else Finish();
    }

    /// <summary>Gives the next item the node name that the tutorial's pointer looks for.</summary>
    void NameNextItem() => remaining[0].Name = NextItemName;

    void Finish()
    {
        finished();
        After(.9f, () =>
        {
            Say(CommentDialogueId.RoomIsClean);
            playerView.Play("happy", times: 1);
            playerView.After(SecondsToSecondLine, () => Say(CommentDialogueId.PromisedToWrite));
            game.Sound.Play(Sfx.WorkDone);
            box.MoveTo(-box.Width * 1.5f, box.Y, 1.2f, Ease.InBack).Then(Remove);
        });
    }

    void Say(int lineId)
    {
        var row = game.GameData.AllCommentDialogues.Find(lineId)!;
        playerView.Say(game.GameData.Pick(row.dialogue, row.dialogue_cht, row.dialogue_eng));
    }

    static readonly ParticleStyle DustParticles = new(ParticleShapes.Spark, SKColors.White.WithAlpha(170))
    {
        Lifetime = (.4f, .8f),
        Size = (10, 22),
        Speed = (40, 180),
        Gravity = -60,
        Damping = 2,
    };
}
