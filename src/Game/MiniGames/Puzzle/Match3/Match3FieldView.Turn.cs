using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

// Playing what the rules have decided.
public sealed partial class Match3FieldView
{
    const float SwapSeconds = .17f;
    const float PauseAfterEvents = .11f;
    const float FirstStepSeconds = .095f;
    const float FastestStepSeconds = .045f;
    const float StepAcceleration = .8f;
    const float PaceThroughTeleport = 1.9f;
    const float SpawnFadePart = .8f;
    const int ParticlesPerPiece = 5;
    const int MaxParticlesPerPass = 160;
    const float ShuffleSeconds = .3f;
    const int TicksPerScore = 8;
    const int MaxScoresPerPass = 4;
    const int LargeScore = 100;
    const float MaxRingRadius = 4;
    const float FirstScrollSeconds = .35f;
    const float ScrollSecondsPerRow = .12f;

    /// <summary>The pitch of each further pass in semitones. The notes fit the music.</summary>
    static readonly int[] PassSemitones = [0, 2, 7, 9, 12, 14, 19];

    int particlesLeft;

    /// <summary>Called when points are won.</summary>
    public Action<int>? Scored { get; init; }

    /// <summary>Called when a target has counted something, with the place from which it flies to the target's picture.</summary>
    public Action<TargetCollected, SKPoint>? TargetCollected { get; init; }

    /// <summary>Lets two pieces change places on the screen. If nothing matched, they change back.</summary>
    public IEnumerable<Wait> PlaySwap(Move move, bool isRefused)
    {
        var (first, second) = move;
        // After an accepted swap the rules already hold the pieces the other way round, or have destroyed them.
        var firstPiece = PieceAt(first);
        var secondPiece = PieceAt(second);
        if (firstPiece == null || secondPiece == null) yield break;
        firstPiece.BringToFront();
        var (from, to) = (PlaceOf(first), PlaceOf(second));
        Stage.Sound.Play(Sfx.Drop, volume: .8, pitch: 1.4);
        secondPiece.MoveTo(from.X, from.Y, SwapSeconds, Ease.InOutQuad);
        yield return firstPiece.MoveTo(to.X, to.Y, SwapSeconds, Ease.InOutQuad);
        if (!isRefused) yield break;
        Stage.Sound.Play(Sfx.WrongMatch);
        secondPiece.MoveTo(to.X, to.Y, SwapSeconds, Ease.InOutQuad);
        yield return firstPiece.MoveTo(from.X, from.Y, SwapSeconds, Ease.InOutQuad);
    }

    /// <summary>Plays the passes of a turn, from one index to another.</summary>
    public IEnumerable<Wait> Play(Turn turn, int first, int end)
    {
        for (var index = first; index < end; index++)
        {
            particlesLeft = MaxParticlesPerPass;
            var pass = turn.Passes[index];
            ShowScores(pass);
            foreach (var tick in pass.Events.GroupBy(boardEvent => boardEvent.Tick))
            {
                var events = tick.ToArray();
                if (tick.Key == 0) ShowEvents(events, pass, index);
                else After(tick.Key * Pass.SecondsPerTick, () => ShowEvents(events, pass, index));
            }
            yield return pass.Ticks * Pass.SecondsPerTick + PauseAfterEvents;
            if (pass.Falls.Count > 0) yield return ShowFalls(pass.Falls);
            if (pass.ScrolledRows > 0) yield return Scroll(pass.ScrolledRows);
        }
    }

    /// <summary>Shows a piece that a move that was left has striped.</summary>
    internal void ShowStriped(ItemChanged striped)
    {
        Stage.Sound.Play(Sfx.ColourSpark, volume: .7);
        Show(striped, new Pass(), []);
    }

    /// <summary>Lets the time bombs that ran down go off.</summary>
    public void BoilOver()
    {
        Stage.Sound.Play(Sfx.Explosion);
        this.Tremble(12, .4f);
        foreach (var square in board.Squares.Where(square => square.Item is { CurrentType: ItemsTypes.TimeBomb, Timer: <= 0 }))
        {
            effects.Add(new RingEffect(CenterOf(square), 2 * CellSize));
            EmitParticles(square, PieceDrawing.ColorOf(square.Item!.Color));
            pieces[square.Item].Vanish();
        }
    }

    /// <summary>Shows the pieces as the rules hold them now.</summary>
    public void Refresh()
    {
        foreach (var square in board.Squares)
        {
            if (square.Item != null && pieces.TryGetValue(square.Item, out var piece)) piece.Refresh();
        }
    }

    /// <summary>Turns all pieces over, which then show their new colours.</summary>
    public IEnumerable<Wait> PlayReshuffle()
    {
        Stage.Sound.Play(Sfx.NoMore);
        foreach (var piece in pieces.Values)
            piece.Animate(ShuffleSeconds, t => piece.ScaleX = 1 - t, Ease.InQuad);
        yield return ShuffleSeconds;
        Refresh();
        foreach (var piece in pieces.Values)
            piece.Animate(ShuffleSeconds, t => piece.ScaleX = t, Ease.OutBack);
        yield return ShuffleSeconds;
    }

    PieceView? PieceAt(Square square)
    {
        var position = PlaceOf(square);
        return pieces.Values.FirstOrDefault(piece => Math.Abs(piece.X - position.X) < 1 && Math.Abs(piece.Y - position.Y) < 1);
    }

    void ShowEvents(IReadOnlyList<BoardEvent> events, Pass pass, int passIndex)
    {
        // Each sound once, however many pieces it stands for.
        foreach (var (sound, volume) in events.Select(boardEvent => SoundOf(boardEvent, pass)).Distinct())
        {
            var semitones = sound == Sfx.Pop ? PassSemitones[Math.Min(passIndex, PassSemitones.Length - 1)] : 0;
            if (sound != 0) Stage.Sound.Play(sound, volume, pitch: Math.Pow(2, semitones / 12.0));
        }
        var merges = events.OfType<ItemChanged>().Where(change => change.Sources.Count > 1).ToArray();
        foreach (var boardEvent in events) Show(boardEvent, pass, merges);
    }

    void Show(BoardEvent boardEvent, Pass pass, ItemChanged[] merges)
    {
        switch (boardEvent)
        {
            case ItemDestroyed destroyed:
                ShowDestroyed(destroyed, pass, Array.Find(merges, change => change.Sources.Contains(destroyed.Square)));
                break;
            case ItemChanged changed:
                if (!pieces.TryGetValue(changed.Item, out var changedPiece)) break;
                changedPiece.Show(changed.Type, changed.Color);
                changedPiece.BringToFront();
                changedPiece.Pop(.35f);
                break;
            case SquareChanged changed:
                groundViews[changed.Square].Show(changed.Look);
                blockViews[changed.Square].Show(changed.Look);
                EmitParticles(changed.Square, CrumbColorOf(changed.Before));
                break;
            case TargetCollected collected:
                TargetCollected?.Invoke(collected, ToStage(CenterOf(collected.Square)));
                break;
            case LineFired line:
                var lineColor = PieceDrawing.ColorOf(line.Color);
                effects.Add(new LineEffect(CenterOf(line.Square), line.IsHorizontal, lineColor, CellSize, Bounds.Size));
                break;
            case AreaFired area:
                effects.Add(new RingEffect(CenterOf(area.Square), Math.Min(area.Radius + .6f, MaxRingRadius) * CellSize));
                this.Tremble(Math.Min(14, 5 * area.Radius), .35f);
                break;
            case BoltFired bolt:
                effects.Add(new BoltEffect(CenterOf(bolt.From), CenterOf(bolt.To)));
                break;
            case BearFlew bear:
                FlyBear(bear);
                break;
        }
    }

    void ShowDestroyed(ItemDestroyed destroyed, Pass pass, ItemChanged? merge)
    {
        if (!pieces.Remove(destroyed.Item, out var piece)) return;
        if (merge != null && pieces.TryGetValue(merge.Item, out var bonus))
        {
            piece.Vanish(new SKPoint(bonus.X, bonus.Y));
            return;
        }
        EmitParticles(destroyed.Square, PieceDrawing.ColorOf(destroyed.Item.Color));
        // A piece that clears a colour stays until its last spark has jumped.
        if (pass.Events.FindLast(other => other is BoltFired bolt && bolt.From == destroyed.Square) is not { } lastBolt)
        {
            piece.Vanish();
            return;
        }
        piece.BringToFront();
        piece.Spin(.6f);
        piece.After((lastBolt.Tick - destroyed.Tick) * Pass.SecondsPerTick, () => piece.Vanish());
    }

    static (int Sound, double Volume) SoundOf(BoardEvent boardEvent, Pass pass) => boardEvent switch
    {
        ItemDestroyed => (Sfx.Pop, 1),
        ItemChanged { Sources.Count: > 1 } => (Sfx.ColourSpark, .8),
        SquareChanged { Before: SquareTypes.JellyBlock or SquareTypes.Marshmello } => (Sfx.JellyGone, .6),
        SquareChanged { Before: SquareTypes.ThrivingBlock or SquareTypes.EmptySquare } => (Sfx.JellyGone, .6),
        SquareChanged => (Sfx.BlockGone, .6),
        LineFired => (Sfx.Stripes, 1),
        AreaFired => (Sfx.Explosion, 1),
        BoltFired bolt when IsFirstBolt(bolt, pass) => (Sfx.ColourBomb, .8),
        BoltFired => (Sfx.ColourSpark, .5),
        BearFlew => (Sfx.BallJump, 1),
        _ => (0, 0),
    };

    static bool IsFirstBolt(BoltFired bolt, Pass pass) =>
        pass.Events.Find(other => other is BoltFired { From: var from } && from == bolt.From) == bolt;

    static SKColor CrumbColorOf(SquareTypes block) => block switch
    {
        SquareTypes.SugarSquare => SKColors.White,
        SquareTypes.JellyBlock => Colors.Rgb(0xffcf5c),
        SquareTypes.ThrivingBlock or SquareTypes.EmptySquare => Colors.Rgb(0xb3582c),
        SquareTypes.Marshmello => Colors.Rgb(0xffdbe6),
        _ => Colors.Rgb(0xe0aa62),
    };

    void FlyBear(BearFlew flight)
    {
        var bear = effects.AddChild(new PieceView(sprites, new FieldItem(flight.Color, ItemsTypes.MARMALADE), CellSize));
        var (from, to) = (PositionOf(flight.From), PositionOf(flight.To));
        bear.Animate(flight.Ticks * Pass.SecondsPerTick, t =>
        {
            var arc = MathF.Sin(t * MathF.PI);
            bear.X = float.Lerp(from.X, to.X, t);
            bear.Y = float.Lerp(from.Y, to.Y, t) - arc * CellSize * 1.5f;
            bear.Scale = 1 + .4f * arc;
            bear.Rotation = t * 360;
        }, Ease.InOutSine).Then(bear.Remove);
    }

    void EmitParticles(Square square, SKColor color)
    {
        var count = Math.Min(ParticlesPerPiece, particlesLeft);
        if (count <= 0) return;
        particlesLeft -= count;
        var center = CenterOf(square);
        var crumbs = new ParticleEmitter(CrumbsOf(color)) { X = center.X, Y = center.Y, RemoveWhenEmpty = true };
        effects.Add(crumbs);
        crumbs.Burst(count);
    }

    static ParticleStyle CrumbsOf(SKColor color) => new(ParticleShapes.Dot, color, color.Lighten(.4f), SKColors.White)
    {
        Lifetime = (.3f, .6f),
        Size = (7, 18),
        Speed = (120, 420),
        Gravity = 1100,
        Damping = 1.5f,
    };

    /// <summary>Shows the points of each match in the middle of its squares, or those of a large blast together.</summary>
    void ShowScores(Pass pass)
    {
        var scores = pass.Events.OfType<Scored>().ToArray();
        var groups = scores.GroupBy(scored => (scored.Color, Slot: scored.Tick / TicksPerScore)).ToArray();
        if (groups.Length > MaxScoresPerPass) groups = scores.GroupBy(_ => (Color: FieldItem.NoColor, Slot: 0)).ToArray();
        foreach (var group in groups)
        {
            var points = group.Sum(scored => scored.Points);
            var x = group.Average(scored => CenterOf(scored.Square).X);
            var y = group.Average(scored => CenterOf(scored.Square).Y);
            var isLarge = points >= LargeScore;
            After((float)group.Average(scored => scored.Tick) * Pass.SecondsPerTick, () =>
            {
                var color = PieceDrawing.ColorOf(group.Key.Color).Lighten(.35f);
                effects.Add(new ScorePopup($"+{points}", color, isLarge) { X = x, Y = y });
                Scored?.Invoke(points);
            });
        }
    }

    Motion ShowFalls(IReadOnlyList<Fall> falls)
    {
        var lastStep = falls.Max(fall => fall.Steps[^1].Step);
        // The way through a teleport must be seen.
        var pace = falls.Any(fall => TeleportStepsOf(fall).Count > 0) ? PaceThroughTeleport : 1;
        var times = StepTimes(lastStep, pace);
        foreach (var fall in falls) ShowFall(fall, times);
        return After(times[lastStep], () =>
        {
            Stage.Sound.Play(Sfx.BlockPlace, volume: .6);
            foreach (var (_, _, exitView) in teleports) exitView.Scale = 1;
        });
    }

    /// <summary>When each step of a fall ends. All pieces keep the same, growing pace, so that none runs into another.</summary>
    static float[] StepTimes(int steps, float pace)
    {
        var times = new float[steps + 1];
        var seconds = FirstStepSeconds;
        for (var step = 1; step <= steps; step++)
        {
            times[step] = times[step - 1] + seconds * pace;
            seconds = Math.Max(FastestStepSeconds, seconds * StepAcceleration);
        }
        return times;
    }

    void ShowFall(Fall fall, float[] times)
    {
        var start = PlaceOf(fall.From);
        if (fall.IsNew)
        {
            var (rows, cols) = fall.From.Direction;
            start -= new SKSize(cols * CellSize, rows * CellSize);
        }
        var piece = pieces.TryGetValue(fall.Item, out var existing) ? existing : AddPiece(fall.Item, start);
        if (fall.IsNew)
        {
            // The rules may have changed the piece since.
            piece.Show(ItemsTypes.NONE, fall.Color);
            piece.Opacity = 0;
        }
        var seconds = times[fall.Steps[^1].Step];
        var index = 0;
        var teleportSteps = TeleportStepsOf(fall);
        piece.Animate(seconds, t =>
        {
            var time = t * seconds;
            while (index < fall.Steps.Count - 1 && time >= times[fall.Steps[index].Step]) index++;
            var (square, step) = fall.Steps[index];
            var from = index == 0 ? start : PlaceOf(fall.Steps[index - 1].Square);
            var to = PlaceOf(square);
            var progress = Math.Clamp((time - times[step - 1]) / (times[step] - times[step - 1]), 0, 1);
            piece.Scale = 1;
            if (teleportSteps.Contains(index))
            {
                PassTeleport(piece, index == 0 ? fall.From : fall.Steps[index - 1].Square, square, progress);
                return;
            }
            piece.X = float.Lerp(from.X, to.X, progress);
            piece.Y = float.Lerp(from.Y, to.Y, progress);
            if (fall.IsNew) piece.Opacity = index > 0 ? 1 : Math.Min(1, progress / SpawnFadePart);
        }, Ease.Linear).Then(piece.Squash);
    }

    /// <summary>The steps of a fall that lead through a teleport. Mostly none.</summary>
    HashSet<int> TeleportStepsOf(Fall fall)
    {
        var steps = new HashSet<int>();
        if (teleports.Count == 0 || fall.IsNew && fall.Steps.Count == 1) return steps;
        for (var index = fall.IsNew ? 1 : 0; index < fall.Steps.Count; index++)
        {
            var from = index == 0 ? fall.From : fall.Steps[index - 1].Square;
            if (from.NextSquare == fall.Steps[index].Square && !from.IsBeside(fall.Steps[index].Square)
                && teleports.Exists(teleport => teleport.Enter == from)) steps.Add(index);
        }
        return steps;
    }

    /// <summary>Shrinks a piece into the entrance, and lets it grow out of the other end.</summary>
    void PassTeleport(PieceView piece, Square enter, Square exit, float progress)
    {
        var isOut = progress >= .5f;
        var square = isOut ? exit : enter;
        var place = PlaceOf(square);
        var distance = isOut ? progress - 1 : progress;
        piece.X = place.X + distance * square.Direction.Cols * CellSize;
        piece.Y = place.Y + distance * square.Direction.Rows * CellSize;
        piece.Scale = 1 - 1.5f * Math.Abs(distance);
        var (_, enterView, exitView) = teleports.Find(teleport => teleport.Enter == enter);
        var scale = 1 + .3f * (1 - Math.Abs(2 * progress - 1));
        enterView.Scale = isOut ? 1 : scale;
        exitView.Scale = isOut ? scale : 1;
    }

    /// <summary>Moves the tray up by some rows, and drops what has left it.</summary>
    Motion Scroll(int rows)
    {
        var start = tray.Y;
        var end = start - rows * CellSize;
        Stage.Sound.Play(Sfx.Drop, volume: .7, pitch: .6);
        return tray.Animate(FirstScrollSeconds + rows * ScrollSecondsPerRow, t => tray.Y = float.Lerp(start, end, t), Ease.InOutSine)
            .Then(() =>
            {
                foreach (var piece in pieces.Values.Where(piece => piece.Y < -end - 1).ToArray())
                {
                    pieces.Remove(piece.Item);
                    piece.Remove();
                }
                rowsBelowSign.Show(board.AllSquares.Count / board.Cols - board.Rows - (int)MathF.Round(-end / CellSize));
            });
    }
}
