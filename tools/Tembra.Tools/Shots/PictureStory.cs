using SkiaSharp;

namespace Tembra.Tools.Shots;

/// <summary>A game, or a part of it, as the words that were heard and the pictures of some of those moments.</summary>
internal sealed class PictureStory(IReadOnlyList<SpokenMoment> heard, IEnumerable<SpokenMoment> pictured)
{
    private readonly List<SpokenMoment> pictures = [.. pictured.Take(StorySheet.MostPictures)];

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
            Singles = () => story!.Singles(),
        };
    }

    private IEnumerable<SKImage> Singles()
    {
        foreach (var moment in pictures)
            yield return SKImage.FromPicture(moment.Stage, new SKSizeI(Screen.Width, Screen.Height))!;
        // A few hundred games would fill the memory before anybody else cleared them away.
        foreach (var moment in heard)
            moment.Stage.Dispose();
    }

    private string NumberOf(SpokenMoment moment)
    {
        var index = pictures.FindIndex(picture => ReferenceEquals(picture, moment));
        return index < 0 ? "" : $"{index + 1}";
    }

    private static string RoundOf(SpokenMoment moment) => moment.IsEnding ? "end" : $"{moment.Round}";
}
