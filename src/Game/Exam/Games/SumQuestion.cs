namespace LanternStreet.Game.Exam.Games;

/// <summary>An addition or multiplication of two digits, with a claimed result that may be wrong.</summary>
public readonly record struct SumQuestion(int num1, int num2, int method, int claimed)
{
    const int Addition = 0;

    /// <summary>The true result.</summary>
    public int resultNum => method == Addition ? num1 + num2 : num1 * num2;

    public bool IsTrue => claimed == resultNum;
    public string Sign => method == Addition ? "+" : "×";

    /// <summary>Creates a random sum. Its claimed result is wrong half of the time.</summary>
    public static SumQuestion CreateRandom(Random random)
    {
        var sum = new SumQuestion(random.Next(10), random.Next(10), random.Next(2), 0);
        var claimed = random.Next(2) == 0 ? sum.resultNum : mistake(sum.resultNum, random);
        return sum with { claimed = claimed };
    }

    /// <summary>Returns a wrong result that is off by 1 or 2.</summary>
    static int mistake(int result, Random random)
    {
        var offset = random.Next(1, 3);
        return random.Next(2) == 0 ? result + offset : result - offset;
    }
}
