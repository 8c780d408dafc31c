namespace LanternStreet.Game.Exam.Questions;

/// <summary>The text of a question, beside its picture if it has one.</summary>
public sealed class TopicView : Row
{
    const float PictureAspectRatio = 640f / 420;
    const float ShortTopicSize = 46;

    /// <param name="topic">The question's text.</param>
    /// <param name="picture">The path of its picture, or "0" for none.</param>
    /// <param name="height">The height of the picture.</param>
    public TopicView(string topic, string picture, float height) : base(Gap.Wide)
    {
        var hasPicture = picture is not ("0" or "");
        if (hasPicture) Add(new Picture(picture, height * PictureAspectRatio, height) { CropsToFill = false });
        Add(Paper.PrintedLabel(topic, FontSize(topic, hasPicture), bold: true).Grow());
    }

    /// <summary>Chooses a larger font for shorter texts. A Chinese character counts as two letters.</summary>
    static float FontSize(string topic, bool besidePicture)
    {
        var length = InputLimit.GetLength(topic) * (besidePicture ? 2 : 1);
        return length switch { < 70 => ShortTopicSize, < 160 => TextStyle.Title.Size, _ => TextStyle.Head.Size };
    }
}
