namespace LanternStreet.Engine.Interface;

/// <summary>A popup that says where toasts hide nothing of it.</summary>
public interface IToastPlace
{
    /// <summary>Where toasts appear while the popup is on top, in stage coordinates, or null for the top of the stage.</summary>
    SKRect? ToastArea { get; }
}
