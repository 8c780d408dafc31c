namespace LanternStreet.Game.Exam.Games;

/// <summary>Two digits, what is done with them, and what somebody says comes out.</summary>
public readonly record struct Sum(int num1, int num2, int method, int claimed)
{
    const int Addition = 0;

    public int resultNum => method == Addition ? num1 + num2 : num1 * num2;
    public bool IsTrue => claimed == resultNum;
    public string Sign => method == Addition ? "+" : "X";

    /// <summary>A new one; every other time it is wrong.</summary>
    public static Sum Next(Random dice)
    {
        var sum = new Sum(dice.Next(10), dice.Next(10), dice.Next(2), 0);
        var claimed = dice.Next(2) == 0 ? sum.resultNum : mistake(sum.resultNum, dice);
        return sum with { claimed = claimed };
    }

    /// <summary>Wrong, but near enough to be believed.</summary>
    static int mistake(int n, Random dice)
    {
        var offset = dice.Next(1, 3);
        return dice.Next(2) == 0 ? n + offset : n - offset;
    }
}
