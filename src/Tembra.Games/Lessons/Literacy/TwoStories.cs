namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears two stories, and answers questions about one and the other by turns.</summary>
public sealed class TwoStories(int level) : Lesson(Strand.Books, level)
{
    public override int Months => ByLevel(57, 61, 63, 67);
    public override IReadOnlyList<Lesson> After => [new StoryBook(level: 3)];
    public override Line Title => new("Finding answers in two books", "Buscar respuestas en dos libros");
    public override Line Invitation => new("Listen to both stories.", "Escucha los dos cuentos.");

    public IReadOnlyList<StoryBook> Books { get; } = [new(level: 1), new(level: 3)];

    protected override Round MakeRound(Dealer dealer) =>
        Books[dealer.Index % Books.Count].Rounds(dealer.Language, dealer.Index + Level, seed: Level)[^1];
}
