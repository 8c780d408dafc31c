namespace LanternStreet.Engine.Interface;

/// <summary>One sector of a <see cref="Wheel"/>. With an empty text only the icon is drawn.</summary>
public sealed record WheelSector(string Icon, string Text, SKColor Color);

/// <summary>A wheel of fortune. The caller decides the result; the wheel only animates it.</summary>
public sealed class Wheel : Element
{
    const int PegSound = 49;
    const int StopSound = 48;
    const int BulbCount = 32;

    /// <summary>In seconds. Faster clicks would merge into one noise.</summary>
    const double MinPegSoundInterval = .045;

    const float RimRadiusShare = .468f;
    const float HighlightSeconds = 1;
    const int HighlightBlinks = 3;

    readonly float size;
    readonly int sectorCount;
    readonly int pegsPerSector;
    readonly WheelDisc disc;
    readonly WheelHighlight highlight;
    readonly WheelPointer pointer;
    double lastPegSoundTime;

    public bool IsSpinning { get; private set; }

    public Wheel(float size, IReadOnlyList<WheelSector> sectors)
    {
        this.size = size;
        sectorCount = sectors.Count;
        // Every wheel has about 20 pegs, so that all wheels sound alike.
        pegsPerSector = Math.Max(1, 20 / sectors.Count);
        CanShrink = false;
        Width = size;
        Height = size;
        var radius = size * .435f;
        var rimRadius = RimRadiusShare * size;
        Add(new WheelRim(rimRadius) { X = size / 2 - rimRadius, Y = CenterY - rimRadius });
        disc = AddChild(new WheelDisc(radius, sectors, pegsPerSector) { X = size / 2 - radius, Y = CenterY - radius });
        highlight = AddChild(new WheelHighlight(radius, 360f / sectors.Count) { X = disc.X, Y = disc.Y, Opacity = 0 });
        Add(new WheelHub(radius * .2f) { X = size / 2 - radius * .2f, Y = CenterY - radius * .2f });
        pointer = AddChild(new WheelPointer(size * .085f) { X = size / 2 - size * .0425f });
    }

    float CenterY => size * .53f;

    /// <summary>Puts a sector under the pointer without an animation.</summary>
    public void JumpToSector(int sector) => disc.Rotation = -sector * 360f / sectorCount;

    /// <summary>Spins several rounds and stops with the given sector under the pointer.</summary>
    public Tween Spin(int sector, float seconds = 4, int rounds = 5)
    {
        var from = disc.Rotation;
        var sectorAngle = 360f / sectorCount;
        // Stops between two random pegs of the sector, as a real wheel would.
        var pegGap = Stage.Random.Next(pegsPerSector) - (pegsPerSector - 1) / 2f;
        var jitter = (Stage.Random.NextSingle() - .5f) * .5f;
        var offset = (pegGap + jitter) * sectorAngle / pegsPerSector;
        var to = MathF.Floor(from / 360) * 360 + 360 * rounds - sector * sectorAngle + offset;
        IsSpinning = true;
        return Animate(seconds, progress => SetAngle(float.Lerp(from, to, progress)), Ease.OutCubic).Then(() =>
        {
            IsSpinning = false;
            Stage.Sound.Play(StopSound);
            highlight.Rotation = offset;
            highlight.Animate(HighlightSeconds, Blink, Ease.Linear);
        });

        void Blink(float progress) => highlight.Opacity = MathF.Pow(MathF.Sin(progress * HighlightBlinks * MathF.PI), 2);
    }

    void SetAngle(float angle)
    {
        var pegAngle = 360f / (sectorCount * pegsPerSector);
        // Positions are counted in pegs. Half a sector is added because there is a peg on each sector border.
        var before = disc.Rotation / pegAngle + pegsPerSector / 2f;
        var now = angle / pegAngle + pegsPerSector / 2f;
        var passedPeg = MathF.Floor(now) > MathF.Floor(before);
        disc.Rotation = angle;
        pointer.Push(now - MathF.Floor(now), passedPeg);
        if (!passedPeg || Stage.Time - lastPegSoundTime < MinPegSoundInterval) return;
        lastPegSoundTime = Stage.Time;
        Stage.Sound.Play(PegSound);
    }

    protected override SKSize Measure(float width) => new(size, size);

    /// <summary>Draws the bulbs on the rim. They blink in turn while the wheel spins.</summary>
    protected override void DrawOver(SKCanvas canvas)
    {
        var x = size / 2;
        var radius = size * RimRadiusShare;
        var blinkStep = (int)(IsSpinning ? Stage.Time * 14 : 0);
        for (var i = 0; i < BulbCount; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / BulbCount);
            var bulbX = x + cos * radius * .963f;
            var bulbY = CenterY + sin * radius * .963f;
            var bright = ((i - blinkStep) & 1) == 0;
            if (bright) canvas.Dot(bulbX, bulbY, size * .016f, Colors.Rgb(0xffd98a, .35f));
            canvas.Dot(bulbX, bulbY, size * .0085f, bright ? Colors.Rgb(0xfff3c8) : Colors.Rgb(0xff8c69));
        }
    }
}
