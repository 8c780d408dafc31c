namespace LanternStreet.Tests.Life.Days;

/// <summary>What a day is made of, whoever lives it.</summary>
interface IDays
{
    /// <summary>Goes from home to work, stays until it closes, and turns its card. Always the first answer.</summary>
    void Work();

    void Train(int service);

    void Read(int hours);

    /// <summary>Buys the first thing on the first shelf, and uses it.</summary>
    void Shop();

    /// <summary>Goes home and to bed, and wakes up there.</summary>
    void Sleep();
}
