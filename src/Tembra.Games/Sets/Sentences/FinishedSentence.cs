namespace Tembra.Games.Sets.Sentences;

/// <summary>For the ending, the whole sentence that the child has finished.</summary>
public static class FinishedSentence
{
    private const float TextSize = 42;
    private const float LineHeight = 0.56f;

    /// <summary>On a card of its own, with the word that was missing in the second line.</summary>
    public static Sprite Finished(this StagedRound round, Language language)
    {
        var sentence = round.Lesson.Explanation[language];
        var last = sentence.LastIndexOf(' ');
        var card = Cards.Blank(Hue.At(round.Number), 276, 160).Sprite;
        return Line(Line(card, sentence[..last], LineHeight / 2), sentence[(last + 1)..], -LineHeight / 2);
    }

    private static Sprite Line(Sprite card, string text, float height) =>
        Mounting.Compose(card, Lettering.Of(text, size: TextSize), scale: 1, Vector2.UnitY * height);
}
