namespace LanternStreet.Engine.Interface;

/// <summary>An input control with a caption above it.</summary>
public sealed class LabeledField : Column
{
    public LabeledField(string name, Element input) : base(Gap.Tight)
    {
        Add(new Label(name, TextStyle.Note.Strong, Theme.Soft));
        Add(input);
    }
}
