using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;

namespace LanternStreet.Game.Exam.Questions;

/// <summary>The words of a question in print, beside its picture if it has one.</summary>
public sealed class TopicView : Row
{
    const float Letters = 36, PictureWidth = 520, PictureHeight = 320;

    /// <param name="topic">The words.</param>
    /// <param name="picture">The path of its picture, or "0".</param>
    public TopicView(string topic, string picture) : base(Gap.Wide)
    {
        if (picture is not ("0" or "")) Add(new Picture(picture, PictureWidth, PictureHeight) { Fills = false });
        Add(Paper.Print(topic, Letters, bold: true).Wide());
    }
}
