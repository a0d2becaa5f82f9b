namespace Tembra.Games.Named.Train;

/// <summary>Puts wrong wagons in the shade, and gives them their own colours back.</summary>
internal sealed class WagonTints
{
    private const double FadeTime = 0.5;

    /// <summary>It leaves every colour what it is, since a child may know the wagons by theirs.</summary>
    private static readonly Color Shade = Color.FromBytes(165, 165, 165);

    /// <summary>Taken once for each picture, so that a tint during a fade cannot become its colour.</summary>
    private readonly Dictionary<SpriteRenderer, Color> AvatarColor = [];

    public void Tint(TrainInteraction wagon) => Fade(wagon, Shade);

    public void Restore(TrainInteraction wagon) => Fade(wagon, Color.White);

    private void Fade(TrainInteraction wagon, Color light)
    {
        foreach (var picture in wagon.colorSprites)
        {
            AvatarColor.TryAdd(picture, picture.Color);
            picture.TintTo(AvatarColor[picture] * light, FadeTime);
        }
    }
}
