namespace LanternStreet.Core.MiniGames.Reflex;

/// <summary>
/// A run of the colour reflex game: a ring of four colours turns under a pointer, and the player clicks when the wanted colour
/// is there. Each hit makes the ring faster and turns it around.
/// </summary>
public sealed class ZeroGameManager
{
    public const int ColorCount = 4;

    /// <summary>The number of areas on the ring. Their colours follow one another again and again.</summary>
    public const int AreaCount = 2 * ColorCount;

    /// <summary>The angle that each area takes of the ring, in degrees.</summary>
    public const float AreaAngle = 360f / AreaCount;

    const int StartSpeed = 150;
    const int SpeedPerHit = 7;

    readonly Random random;
    bool trueArea;

    /// <summary>The number of hits.</summary>
    public int CountDown { get; private set; }

    /// <summary>Whether a wrong click or a missed colour has ended the run.</summary>
    public bool IsOver { get; private set; }

    /// <summary>The speed of the ring in degrees a second.</summary>
    public int speed { get; private set; } = StartSpeed;

    /// <summary>1 if the ring turns clockwise, −1 if it turns back.</summary>
    public int direction { get; private set; } = 1;

    /// <summary>
    /// How far the ring has turned clockwise, in degrees from 0 to 360. It starts at the edge of an area, so that the first colour
    /// does not come at once.
    /// </summary>
    public float Angle { get; private set; } = 360 - AreaAngle / 2;

    /// <summary>The wanted colour.</summary>
    public int choosenID { get; private set; }

    /// <summary>The colour under the pointer. At angle 0 this is the middle of colour 0, and colour 1 follows.</summary>
    public int currentID => (int)((Angle + AreaAngle / 2) / AreaAngle) % ColorCount;

    /// <summary>How far the ring still turns until the middle of an area of the wanted colour is under the pointer.</summary>
    public float DegreesToTarget => Enumerable.Range(0, AreaCount / ColorCount)
        .Select(round => (choosenID + round * ColorCount) * AreaAngle)
        .Min(middle => (direction * (middle - Angle) + 360) % 360);

    public ZeroGameManager(Random random)
    {
        this.random = random;
        ChooseRandomID();
    }

    /// <summary>Turns the ring. The run ends if the wanted colour has passed the pointer.</summary>
    public void Step(float seconds)
    {
        if (IsOver) return;
        Angle = (Angle + direction * speed * seconds + 360) % 360;
        if (currentID == choosenID) trueArea = true;
        else if (trueArea) IsOver = true;
    }

    /// <summary>
    /// Whether the ring has not turned to a second colour yet. No click can hit until then, so the second half of a double click
    /// at the start does not end the run.
    /// </summary>
    bool IsStarting => CountDown == 0 && currentID == 0;

    /// <summary>Handles a click. Returns whether it hit the wanted colour. A click on another one ends the run.</summary>
    public bool Touch()
    {
        if (IsOver || IsStarting) return false;
        if (currentID != choosenID)
        {
            IsOver = true;
            return false;
        }
        CountDown++;
        speed += SpeedPerHit;
        direction = -direction;
        ChooseRandomID();
        return true;
    }

    /// <summary>Chooses another colour than the one under the pointer.</summary>
    void ChooseRandomID()
    {
        choosenID = (currentID + random.Next(1, ColorCount)) % ColorCount;
        trueArea = false;
    }
}
