namespace LanternStreet.Game.Shell.Wiring;

/// <summary>Shows black-outs: the screen goes dark and tells what happened. A call during a black-out is ignored.</summary>
public interface IDarkPanel
{
    /// <summary>Whether a black-out is in progress.</summary>
    bool isShow { get; }

    /// <summary>Shows a text on a black screen.</summary>
    /// <param name="type">What follows: the game ends (0), the player is at home (1), or sleeps until the morning (2).</param>
    void showDarkPanelNoTip(string text, int type);

    /// <summary>Shows the breakdown that follows too much pressure.</summary>
    void ShowPressDarkPanel();

    /// <summary>Shows the collapse that follows running out of energy at a place.</summary>
    void showEnergyOverPanel(int senceID);

    /// <summary>Shows a bad ending. The player can watch a clip to load the last save, or go to the title.</summary>
    void showDarkPanelWithVideo(string text);

    /// <summary>Tells the story of a company's opening, one text a page from this id on, and leads to the street.</summary>
    void showCompanyTip(int text);

    /// <summary>Says that the player's company has closed, and leads to the street.</summary>
    void ShowCompanyClosed();
}
