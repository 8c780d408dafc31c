namespace LanternStreet.Game.Exam.Questions;

/// <summary>The words of a question in print, beside its picture if it has one.</summary>
public sealed class TopicView : Row
{
    const float PictureShape = 640f / 420;

    /// <param name="topic">The words.</param>
    /// <param name="picture">The path of its picture, or "0".</param>
    /// <param name="height">How high the picture is.</param>
    public TopicView(string topic, string picture, float height) : base(Gap.Wide)
    {
        var hasPicture = picture is not ("0" or "");
        if (hasPicture) Add(new Picture(picture, height * PictureShape, height) { CropsToFill = false });
        Add(Paper.PrintedLabel(topic, LetterSize(topic, hasPicture), bold: true).Grow());
    }

    /// <summary>Short questions are asked in large letters. A Chinese character is as wide as two others.</summary>
    static float LetterSize(string topic, bool besidePicture)
    {
        var length = topic.Sum(letter => letter > 0x2e80 ? 2 : 1) * (besidePicture ? 2 : 1);
        return length switch { < 70 => 46, < 160 => 40, _ => 34 };
    }
}
