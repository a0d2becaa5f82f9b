namespace Tembra.Tools.Shots;

/// <summary>A game, or a part of it, as the words that were heard and the pictures of some of those moments.</summary>
internal sealed class PictureStory(IReadOnlyList<SpokenMoment> heard, IReadOnlyList<SpokenMoment> pictured)
{
    /// <summary>Each sentence with its round, and the number of its picture if it has one.</summary>
    private string Words =>
        string.Join('\n', heard.Select(moment => $"{NumberOf(moment)}\t{RoundOf(moment)}\t{moment.Words}"));

    private string Things => string.Join('\n', heard.Select(moment => $"{moment.Words}\t{moment.Things}"));

    /// <param name="play">Null where the game has no such story.</param>
    public static Shot Shot(string name, Func<PictureStory?> play)
    {
        PictureStory? story = null;
        return new(name, () => (story = play()) is null ? null : StorySheet.Draw(story.pictures))
        {
            Words = () => story!.Words,
            Things = () => story!.Things,
            Singles = () => story!.pictures.Select(moment => moment.Draw()),
        };
    }

    private readonly IReadOnlyList<SpokenMoment> pictures = [.. pictured.Take(StorySheet.MostPictures)];

    private string NumberOf(SpokenMoment moment)
    {
        foreach (var (index, picture) in pictures.Index())
            if (ReferenceEquals(picture, moment))
                return $"{index + 1}";
        return "";
    }

    private static string RoundOf(SpokenMoment moment) => moment.IsEnding ? "end" : $"{moment.Round}";
}
