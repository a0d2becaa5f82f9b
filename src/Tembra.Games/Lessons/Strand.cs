namespace Tembra.Games.Lessons;

/// <summary>
/// The parts of the curriculum, as teachers see them. The learning tracks of classes are stored with ids made from the
/// names of domains and strands, so a track silently stops when one is renamed. To rename one, also change its id in
/// <c>track_topics</c>, with a script like that of a new column.
/// </summary>
public enum Domain
{
    Literacy,
    Mathematics,
    WorldAndSelf,
}

/// <summary>A part of a domain, which several lessons teach. Its name is stored, as <see cref="Domain"/> tells.</summary>
public sealed record Strand(Domain Domain, string Name)
{
    public static readonly Strand Letters = new(Domain.Literacy, "Letters");
    public static readonly Strand SpeechSounds = new(Domain.Literacy, "Sounds in words");
    public static readonly Strand Phonics = new(Domain.Literacy, "Phonics and reading");
    public static readonly Strand Books = new(Domain.Literacy, "Books and stories");
    public static readonly Strand Vocabulary = new(Domain.Literacy, "Vocabulary");
    public static readonly Strand Writing = new(Domain.Literacy, "Writing and drawing");
    public static readonly Strand Counting = new(Domain.Mathematics, "Counting");
    public static readonly Strand Comparing = new(Domain.Mathematics, "Comparing and ordering");
    public static readonly Strand Operations = new(Domain.Mathematics, "Adding and taking away");
    public static readonly Strand Geometry = new(Domain.Mathematics, "Shapes");
    public static readonly Strand Classifying = new(Domain.Mathematics, "Patterns and sorting");
    public static readonly Strand Measurement = new(Domain.Mathematics, "Measurement and data");
    public static readonly Strand Life = new(Domain.WorldAndSelf, "Animals and plants");
    public static readonly Strand Earth = new(Domain.WorldAndSelf, "Weather and seasons");
    public static readonly Strand Wellbeing = new(Domain.WorldAndSelf, "Body, health and safety");
    public static readonly Strand Community = new(Domain.WorldAndSelf, "Feelings and community");
}
