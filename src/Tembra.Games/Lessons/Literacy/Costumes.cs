namespace Tembra.Games.Lessons.Literacy;

/// <summary>Whoever has a part in a story looks the same on a card as in the book.</summary>
internal static class Costumes
{
    /// <summary>
    /// How one of several answers looks. If any of them plays no part, all are shown as usual, or the drawing would tell
    /// the right one.
    /// </summary>
    public static Sprite Of(Thing answer, IEnumerable<Thing> answers) =>
        answers.All(other => Actor.Playing(other) is not null) ? Actor.Playing(answer)!.Portrait : answer;
}
