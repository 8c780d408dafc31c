using LanternStreet.Engine.Interface;

namespace LanternStreet.Engine.Audit;

/// <summary>
/// Finds people who end in the air. A counter, a dialogue box or the frame of a picture may hide their lower part, but something
/// must be visible where they end. Also finds people whose legs go on below a card that hides their middle. It paints the stage with
/// and without them and compares the pixels at those edges.
/// </summary>
public static class FigureAudit
{
    /// <summary>How many pixels above and below the edge are compared.</summary>
    const int Distance = 4;

    /// <summary>The scenery goes on behind the edge if its colours differ by less than this.</summary>
    const int ColorTolerance = 6;

    /// <summary>Less of a body can be a hand beside a table.</summary>
    const int MinWidth = 12;

    static readonly SKSizeI PictureSize = new(1280, 720);

    static float Scale => PictureSize.Width / Stage.Width;

    /// <summary>Returns one message for each person found.</summary>
    public static IReadOnlyList<string> FindProblems(Stage stage)
    {
        stage.UpdateLayout();
        return [.. FindPeopleInAir(stage), .. FindPeopleBelowCards(stage)];
    }

    static IReadOnlyList<string> FindPeopleInAir(Stage stage)
    {
        var people = VisiblePeople(stage.Root).Where(person => EdgeOf(person) != null).ToArray();
        if (people.Length == 0) return [];
        using var picture = stage.Screenshot(PictureSize);
        using var scenery = PaintWithout(stage, people);
        return
        [
            .. from person in people
               where EndsInAir(person, picture, scenery, scenery) && IsItsOwnEdge(person)
               select $"{person} ends in the air at y = {EdgeOf(person):0} {StageAudit.DescribeLocation(person)}.",
        ];

        // What was seen there can also belong to somebody else who stands in front.
        bool IsItsOwnEdge(PersonView person)
        {
            using var withoutPerson = PaintWithout(stage, person);
            return EndsInAir(person, picture, withoutPerson, scenery);
        }
    }

    static IReadOnlyList<string> FindPeopleBelowCards(Stage stage)
    {
        var covers = VisiblePeople(stage.Root)
            .SelectMany(person => CardsAcross(person).Select(card => (Person: person, Bounds: card.StageBounds)))
            .ToList();
        if (covers.Count == 0) return [];
        using var picture = stage.Screenshot(PictureSize);
        return
        [
            .. from cover in covers
               where GoesOnBelow(cover.Person, cover.Bounds)
               select $"{cover.Person} goes on below the card at y = {cover.Bounds.Bottom:0} {StageAudit.DescribeLocation(cover.Person)}.",
        ];

        bool GoesOnBelow(PersonView person, SKRect card)
        {
            using var withoutPerson = PaintWithout(stage, person);
            return WidthAt(card.Top, -Distance) >= MinWidth
                && WidthAt(card.Bottom, -Distance) == 0
                && WidthAt(card.Bottom, Distance) >= MinWidth;

            int WidthAt(float y, int offset) => BodyAt((int)(y * Scale) + offset, person, picture, withoutPerson).Count;
        }
    }

    /// <summary>The cards with text that are as wide as a person and end between the head and the feet.</summary>
    static IEnumerable<LayoutGroup> CardsAcross(PersonView person)
    {
        var body = person.StageBounds;
        var feet = Math.Min(person.ToStage(new SKPoint(0, person.Pivot.Y * person.Height)).Y, Stage.Height);
        return StageAudit.VisibleNodes(person.Stage.Root).OfType<LayoutGroup>().Where(card => card.Surface != null
            && card.StageBounds is var bounds
            && bounds.Left < body.Left && bounds.Right > body.Right && bounds.Top > body.Top && bounds.Bottom < feet - Distance
            && !person.IsInSubtreeOf(card)
            && card.Subtree().OfType<Label>().Any());
    }

    static IEnumerable<PersonView> VisiblePeople(Node node)
    {
        if (!node.Visible || node.Opacity < .05f) return [];
        return node is PersonView person ? [person] : node.SelectMany(VisiblePeople);
    }

    /// <summary>The y on the stage at which a person is cut off above the feet and above the lower edge of the stage, or null.</summary>
    static float? EdgeOf(PersonView person)
    {
        var end = Math.Min(person.ToStage(new SKPoint(0, person.Pivot.Y * person.Height)).Y, Stage.Height);
        var edge = person.CounterY is { } counterY ? person.ToStage(new SKPoint(0, counterY)).Y : end;
        for (var node = person.Parent; node != null; node = node.Parent)
            if (node.ClipsChildren) edge = Math.Min(edge, node.StageBounds.Bottom);
        return edge < end - Distance ? edge : null;
    }

    static SKImage PaintWithout(Stage stage, params PersonView[] people)
    {
        foreach (var person in people) person.Visible = false;
        var picture = stage.Screenshot(PictureSize);
        foreach (var person in people) person.Visible = true;
        return picture;
    }

    /// <summary>Whether most of the body that is visible at the edge has nothing below it but the scenery behind it.</summary>
    static bool EndsInAir(PersonView person, SKImage picture, SKImage withoutPerson, SKImage scenery)
    {
        using var sceneryPixels = scenery.PeekPixels();
        var edge = (int)(EdgeOf(person)!.Value * Scale);
        var (above, below) = (edge - Distance, edge + Distance);
        if (above < 0 || below >= PictureSize.Height) return false;
        var body = BodyAt(above, person, picture, withoutPerson);
        var inAir = body.Count(x => AreAlike(sceneryPixels.GetPixelColor(x, above), sceneryPixels.GetPixelColor(x, below)));
        return body.Count >= MinWidth && inAir > body.Count / 2;
    }

    /// <summary>The pixels of a row in which a person can be seen.</summary>
    static List<int> BodyAt(int y, PersonView person, SKImage picture, SKImage withoutPerson)
    {
        if (y < 0 || y >= PictureSize.Height) return [];
        using var pixels = picture.PeekPixels();
        using var pixelsWithout = withoutPerson.PeekPixels();
        var left = Math.Max(0, (int)(person.StageBounds.Left * Scale));
        var right = Math.Min(PictureSize.Width, (int)(person.StageBounds.Right * Scale));
        return
        [
            .. Enumerable.Range(left, Math.Max(0, right - left))
                .Where(x => !AreAlike(pixels.GetPixelColor(x, y), pixelsWithout.GetPixelColor(x, y))),
        ];
    }

    static bool AreAlike(SKColor first, SKColor second) =>
        Math.Abs(first.Red - second.Red) <= ColorTolerance
        && Math.Abs(first.Green - second.Green) <= ColorTolerance
        && Math.Abs(first.Blue - second.Blue) <= ColorTolerance;
}
