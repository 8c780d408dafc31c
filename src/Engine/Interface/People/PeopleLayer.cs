namespace LanternStreet.Engine.Interface;

/// <summary>A node with people as children. Their speech bubbles are painted in front of all of them.</summary>
public abstract class PeopleLayer : Node
{
    protected override void DrawOver(SKCanvas canvas)
    {
        foreach (var person in Children.OfType<PersonView>().Where(person => person.Visible))
        {
            foreach (var bubble in person.Children.OfType<SpeechBubble>())
            {
                // The bubble fades with its speaker.
                if (person.Opacity < 1) canvas.SaveLayer(Ink.Fill(SKColors.White.Fade(person.Opacity)));
                else canvas.Save();
                canvas.Concat(person.Matrix);
                bubble.Paint(canvas);
                canvas.Restore();
            }
        }
    }
}
