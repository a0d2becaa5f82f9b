namespace Tembra.Games.Lessons;

/// <summary>
/// One question with its answers. It never says "tap" or "drag", nor where anything is: the scene decides how many
/// wrong answers to offer, where each lies and how it is given.
/// </summary>
public sealed record Round
{
    /// <summary>Stands for a letter that is missing in <see cref="Print"/>.</summary>
    public const char Gap = '_';

    /// <summary>"How many fish are there?"</summary>
    public required Line Question { get; init; }

    /// <summary>Helps a child who hesitates, without giving the answer away: "Count each fish."</summary>
    public required Line Hint { get; init; }

    /// <summary>
    /// Says why the right answer is right, without praise, which the host adds: "There are three fish."
    /// </summary>
    public required Line Explanation { get; init; }

    /// <summary>Whether the explanation is true only beside the wrong answers: "That is the biggest."</summary>
    public bool Compares { get; init; }

    /// <summary>
    /// Follows the name of a wrong answer and points the way back: "Look for three." It names whatever it speaks of,
    /// since "it" would be the wrong answer.
    /// </summary>
    public required Line Reminder { get; init; }

    /// <summary>What leads to each right answer by itself, where the question says more than that.</summary>
    public IReadOnlyList<Line> Clues { get; init; } = [];

    /// <summary>
    /// What the question is about, from left to right. Empty when the answers are all there is to see.
    /// </summary>
    public IReadOnlyList<Sprite> Shown { get; init; } = [];

    /// <summary>The groups that are shown, for a scene that lays out their things one by one.</summary>
    public IReadOnlyList<Quantity> Quantities { get; init; } = [];

    /// <summary>What the question tells of, for a scene that has room for it on its ground.</summary>
    public Sprite? Told { get; init; }

    /// <summary>What the first picture shown turns into once the answer is known: all that has been told.</summary>
    public Sprite? Answered { get; init; }

    /// <summary>What that picture looks like, time after time, as the explanation names its parts.</summary>
    public IReadOnlyList<Sprite> PartByPart { get; init; } = [];

    /// <summary>The words that the question is about, for a game that shows them on a page.</summary>
    public Line? Passage { get; init; }

    /// <summary>The letters that are shown with gaps to fill, such as "_at".</summary>
    public string Print { get; init; } = "";

    /// <summary>
    /// From 0 to 1: how far along the last thing shown its gap is, if that has one among other letters or pictures.
    /// </summary>
    public float? GapAt { get; init; }

    /// <summary>
    /// From 0 to 1: how far along the picture shown the answer itself stands, if a child may as well show it there.
    /// </summary>
    public float? AnswerAt { get; init; }

    /// <summary>Usually one. Where there are more, the child must find them all.</summary>
    public required IReadOnlyList<Choice> Right { get; init; }

    /// <summary>
    /// The right ones come one after the other, so that the question and the hint may speak of the first.
    /// </summary>
    public bool IsInOrder { get; init; }

    /// <summary>Three or more where the question allows it, the most instructive first.</summary>
    public required IReadOnlyList<Choice> Wrong { get; init; }

    /// <summary>
    /// From 0 to 1: how sure a child would be, asked the same of the same pictures, that the first answer was wrong. It
    /// is less so where the wrong ones are others.
    /// </summary>
    public double LikenessTo(Round other) =>
        Question != other.Question
        || Print != other.Print
        || !Quantities.SequenceEqual(other.Quantities)
        || !Names(Shown).SequenceEqual(Names(other.Shown))
        || !Names(Right).SequenceEqual(Names(other.Right))
            ? 0
        : Names(Wrong.Take(1)).SequenceEqual(Names(other.Wrong.Take(1))) ? 1
        : 0.5;

    /// <summary>
    /// Whether a thing is among the answers. A scene that shows it anyway passes over such a round, or it would look
    /// like one more answer, or give the right one away.
    /// </summary>
    public bool Offers(Thing thing) => Right.Concat(Wrong).Any(choice => choice.Value.Equals(thing));

    private static IEnumerable<string> Names(IEnumerable<Sprite> pictures) => pictures.Select(picture => picture.Name);

    private static IEnumerable<string> Names(IEnumerable<Choice> choices) =>
        Names(choices.Select(choice => choice.Picture)).Order();
}

/// <summary>So many of one thing.</summary>
public sealed record Quantity(Thing Thing, int Count);

/// <summary>Something a child can choose.</summary>
/// <param name="Value">What it stands for (a number, a letter, a thing), by which answers are compared.</param>
/// <param name="Picture">Bare, with no card behind it: the scene puts it on a holder of its own.</param>
/// <param name="Naming">What the host says when it is chosen wrongly: "That is four."</param>
public sealed record Choice(object Value, Sprite Picture, Line Naming)
{
    /// <summary>
    /// Set where the answer hangs on what a picture is called, as in rhyming. The host then says it for each choice
    /// offered, before the question: "Cat."
    /// </summary>
    public Line? Name { get; init; }

    /// <summary>How many things its picture shows to be counted, if any.</summary>
    public int Amount { get; init; }
}
