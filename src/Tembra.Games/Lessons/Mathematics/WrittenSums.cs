namespace Tembra.Games.Lessons.Mathematics;

/// <summary>Adding whose sums the child writes down in numerals.</summary>
public sealed class WrittenSums(int level, Thing? subject = null) : Adding(level, subject)
{
    public override int Months => ByLevel(61, 63, 65, 67);
    public override IReadOnlyList<Lesson> After => [new Adding(level: 3)];
    public override Line Title => new($"Writing sums to {Most}", $"Escribir sumas hasta {Most}");
}
