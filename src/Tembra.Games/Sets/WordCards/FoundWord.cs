namespace Tembra.Games.Sets.WordCards;

public static class FoundWord
{
    /// <summary>The picture that the child has found for a word, with that word written under it.</summary>
    public static Sprite WordCard(this Stage stage, StagedRound round)
    {
        var thing = (Thing)round.Right.Choice.Value;
        var word = stage.Language == Language.Spanish ? thing.Spanish.Name : thing.English.Name;
        return Cards.Labelled(thing, word, Hue.At(round.Index));
    }
}
