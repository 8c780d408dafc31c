namespace LanternStreet.Game.Life.Home;

/// <summary>
/// The tutorial step in which the player cleans the room. What is clicked or dragged flies into a box, and the box slides off the
/// screen at the end.
/// </summary>
sealed class RoomCleanupView : Node
{
    const string NextItemName = "home.clean";
    const float SecondsToSecondLine = 3.5f;
    const float BoxX = 250;
    const float BoxBottom = 985;
    const float BoxOpeningHeight = 130;

    /// <summary>The litter in groups that are tidied together, and the line that the player says on tidying each group.</summary>
    static readonly (int LineId, (string Art, float X, float Y)[] Items)[] Groups =
    [
        (CommentDialogueId.LastTenant, [("papers", 980, 965)]),
        (CommentDialogueId.ThreeSocks, [("sock1", 860, 756), ("sock2", 610, 935)]),
        (CommentDialogueId.ThreeFeet, [("sock3", 1420, 735)]),
        (CommentDialogueId.Sweeping, [("dust", 690, 1000), ("dust", 1640, 900)]),
        (CommentDialogueId.Spider, [("web", 1535, 190)]),
    ];

    readonly GameStage game;
    readonly HomePlayerView playerView;
    readonly Action finished;
    readonly Node box;
    readonly List<LitterItem[]> remaining = [];

    /// <summary>The litter, so that Enter tidies one piece after another and never goes on to the door.</summary>
    protected override Node KeyboardField => this;

    /// <param name="finished">Called when the last group has been tidied.</param>
    public RoomCleanupView(GameStage game, HomePlayerView playerView, HomeRoomView room, Action finished)
    {
        this.game = game;
        this.playerView = playerView;
        this.finished = finished;
        Width = Stage.Width;
        Height = Stage.Height;
        var boxBounds = SKRect.Create(BoxX - 120, BoxBottom - 190, 240, 200);
        box = AddChild(new FurniturePicture("place/home/leftovers", boxBounds, room.Light, room.Season));
        foreach (var (lineId, items) in Groups)
        {
            remaining.Add([.. items.Select(item => AddChild(
                new LitterItem($"place/home/{item.Art}", new SKPoint(item.X, item.Y), room.Light, litter => Tidy(litter, lineId))))]);
        }
        NameNextItem();
    }

    protected override void OnEnterStage() => After(.8f, () => Say(CommentDialogueId.Arrival));

    void Tidy(LitterItem litter, int lineId)
    {
        if (remaining.Find(items => items.Contains(litter)) is not { } group) return;
        remaining.Remove(group);
        foreach (var item in group)
        {
            item.Name = null;
            item.FlyTo(new SKPoint(BoxX, BoxBottom - BoxOpeningHeight));
            item.Burst(DustParticles, 10);
        }
        game.Sound.Play(Sfx.Drop);
        playerView.Play("stand", litter.X < box.X + Width / 4 ? -1 : 1);
        box.After(.5f, () => box.Pop(.1f));
        Say(lineId);
        if (remaining.Count > 0) NameNextItem();
        else Finish();
    }

    /// <summary>Gives the next item the node name that the tutorial's pointer looks for.</summary>
    void NameNextItem() => remaining[0][0].Name = NextItemName;

    void Finish()
    {
        finished();
        After(.9f, () =>
        {
            Say(CommentDialogueId.RoomIsClean);
            playerView.Play("happy", times: 1);
            playerView.After(SecondsToSecondLine, PromiseToWrite);
            game.Sound.Play(Sfx.WorkDone);
            box.MoveTo(-box.Width * 1.5f, box.Y, 1.2f, Ease.InBack).Then(Remove);
        });
    }

    /// <summary>Says that letters are to be written, unless the player has already begun.</summary>
    void PromiseToWrite()
    {
        if (game.PlayerData.sentLetter.Count > 0) Say(CommentDialogueId.PromisedToWrite);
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
